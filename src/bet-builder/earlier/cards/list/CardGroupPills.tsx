/*
 * Connects the plain PillBar to the store: it marks the pill it is given as selected and turns a
 * press into a thunk. The selected pill comes in from the caller, so the bar changes only when the
 * caller passes another id.
 */
import type { GraphCard } from '#/services/betBuilder/graphExperience';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { PillBar } from '../../../cards/list/PillBar';
import { handleSelectPillThunk } from '../../choices/requestChoices';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { useQuoteBatchedChoices } from '../../useQuoteBatchedChoices';

interface CardGroupPillsProps {
  pills: readonly GraphCard[];
  /** A card's id. */
  selectedPill: string;
  cardGroupId: string;
}

/** The pills of a group whose choices the app itself puts together. */
export function CardGroupPills({ pills, selectedPill, cardGroupId }: CardGroupPillsProps) {
  const dispatch = useStoreDispatch();
  const { experience, experienceKey, storeKey } = useExperienceContext();
  const { quoteChoices } = useQuoteBatchedChoices();
  return (
    <PillBar
      pills={pills}
      selectedId={selectedPill}
      onSelect={(pillId) => {
        // The pressed pill's id is the id of a card in the group.
        const pill = { cardGroupId, pillId, experienceKey, storeKey };
        // The experience and the quoting function travel with the ids, because the thunk can't
        // read them from React context itself.
        dispatch(handleSelectPillThunk({ ...pill, experience, quoteChoices }));
      }}
    />
  );
}
