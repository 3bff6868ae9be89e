import { createContext, type ReactNode, useState } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { removeSavedLeg } from './savedBetChanges';

interface SavedLegRemovalState {
  /** The bets that are losing a leg. */
  changingBetIds: readonly string[];
  removeSavedLeg(betId: string, legId: string): void;
}

/** Absent around placed bets: nothing can be taken out of them. */
export const SavedLegRemovalContext = createContext<SavedLegRemovalState | undefined>(undefined);

/** One removal at a time for a saved bet, however its legs are grouped. */
export function SavedLegRemoval({ children }: { children: ReactNode }) {
  const dispatch = useStoreDispatch();
  const [changingBetIds, setChangingBetIds] = useState<readonly string[]>([]);

  async function remove(betId: string, legId: string) {
    if (changingBetIds.includes(betId)) return;
    setChangingBetIds((betIds) => [...betIds, betId]);
    await dispatch(removeSavedLeg(betId, legId));
    setChangingBetIds((betIds) => betIds.filter((other) => other !== betId));
  }
  return (
    <SavedLegRemovalContext value={{ changingBetIds, removeSavedLeg: (betId, legId) => void remove(betId, legId) }}>
      {children}
    </SavedLegRemovalContext>
  );
}
