import { useState } from 'react';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { getPendingSavedBetDeletions } from '../model/savedBetsRevampSlice';
import { BetButton } from '../rows/BetButton';
import { addSavedToBetslip, deleteSavedBet } from './savedBetChanges';
import { SavedBetFooter } from './SavedBetFooter';

/** What can be done with a saved bet: bet on it, or let it go. */
export function SavedBetDetailsCellRevamp({ row }: { row: BetDetailsRow }) {
  const { betId, marketAndSelectionIds, result } = row;
  const dispatch = useStoreDispatch();
  const isDeleting = useStateSelector((state) => getPendingSavedBetDeletions(state).includes(betId));
  const [isAdding, setIsAdding] = useState(false);

  async function add() {
    setIsAdding(true);
    await dispatch(addSavedToBetslip(betId, marketAndSelectionIds));
    setIsAdding(false);
  }
  return (
    <SavedBetFooter>
      <BetButton
        icon="Delete"
        disabled={isDeleting}
        text={QVLocalisedString('myBets.betDetails.deleteFromSaved')}
        onInteraction={() => void dispatch(deleteSavedBet(betId))}
      />
      <BetButton
        icon="addCircle"
        disabled={isAdding || isDeleting || result === MyBetResult.UNAVAILABLE}
        text={QVLocalisedString('myBets.betDetails.addToBetSlip')}
        onInteraction={() => void add()}
      />
    </SavedBetFooter>
  );
}
