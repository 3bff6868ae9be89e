/*
 * Keeps the ids of removed selections in React state and shares them through a context, so that a
 * removal in one component hides the selection in others. Rows add an id with markAsDeleted and
 * ask isOptimisticallyDeleted while rendering. The set is emptied when a request for bets ends.
 * With the feature flag off nothing is marked and nothing counts as deleted.
 */
import { createContext, type ReactNode, use, useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStateSelector } from '#/store/useStateSelector';
import { getRequestingBets } from '../model/selectors/betslipSelectors';

/**
 * One shared empty set: resetting to the same object lets React see that nothing has changed if no
 * id was marked.
 */
const none: ReadonlySet<string> = new Set();

/** Selections that the customer has removed are gone from the screen at once, until the next prices have come. */
function useOptimisticDelete() {
  const isEnabled = useFeatureFlag(Flag.ZEP_ENABLE_OPTIMISTIC_DELETION) === true;
  const isRequesting = useStateSelector(getRequestingBets);
  const [deleted, setDeleted] = useState(none);
  const [wasRequesting, setWasRequesting] = useState(isRequesting);
  // Compares with the previous render and sets state while rendering, so React renders again
  // before the children see outdated ids. Recording the new value first ends the loop. From true
  // to false the set is emptied; from false to true only the change is recorded.
  if (wasRequesting !== isRequesting) {
    setWasRequesting(isRequesting);
    if (isEnabled && !isRequesting) setDeleted(none);
  }
  return {
    markAsDeleted(id: string) {
      // Copies the set, since React would not notice a change inside the old one. The updater form
      // keeps both ids when two removals come before the next render.
      if (isEnabled) setDeleted((ids) => new Set(ids).add(id));
    },
    isOptimisticallyDeleted: (id: string) => isEnabled && deleted.has(id),
  };
}
type OptimisticDelete = ReturnType<typeof useOptimisticDelete>;

const OptimisticDeleteContext = createContext<OptimisticDelete | undefined>(undefined);

export function useOptimisticDeleteContext(): OptimisticDelete {
  const value = use(OptimisticDeleteContext);
  if (!value) throw new Error('useOptimisticDeleteContext must be used within OptimisticDeleteProvider');
  return value;
}

/** Around everything of a betslip's screen that shows selections. */
export const OptimisticDeleteProvider = (props: { children: ReactNode }) => (
  <OptimisticDeleteContext value={useOptimisticDelete()}>{props.children}</OptimisticDeleteContext>
);
