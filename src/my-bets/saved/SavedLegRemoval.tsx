import { createContext, type ReactNode, useState } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { removeSavedLeg } from './savedBetChanges';

interface SavedLegRemovalState {
  isDeleting: boolean;
  removeSavedLeg(betId: string, legId: string): void;
}

/** Absent around placed bets: nothing can be taken out of them. */
export const SavedLegRemovalContext = createContext<SavedLegRemovalState | undefined>(undefined);

function useDeleteSavedBetLeg(): SavedLegRemovalState {
  const dispatch = useStoreDispatch();
  const [isDeleting, setIsDeleting] = useState(false);

  async function remove(betId: string, legId: string) {
    if (isDeleting) return;
    setIsDeleting(true);
    await dispatch(removeSavedLeg(betId, legId));
    setIsDeleting(false);
  }
  return { isDeleting, removeSavedLeg: (betId, legId) => void remove(betId, legId) };
}

/** One removal at a time for a saved bet, however its legs are grouped. */
export const SavedLegRemoval = ({ children }: { children: ReactNode }) => (
  <SavedLegRemovalContext value={useDeleteSavedBetLeg()}>{children}</SavedLegRemovalContext>
);
