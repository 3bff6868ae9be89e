import { BetModule } from '#/analytics';
import { useStateSelector } from '#/store/useStateSelector';
import { getShouldShowSavedBetsBar } from './getShouldShowSavedBetsBar';
import { SavedBetsBar } from './SavedBetsBar';
import { useToggleSaveBetForBetslip } from './useToggleSaveBetForBetslip';

/** Of the main betslip: the way to keep its bet for later, where there is one. */
export function SaveBetslip() {
  const isShown = useStateSelector(getShouldShowSavedBetsBar);
  const { onToggleSavedBet, selectionIsSaved, isSaving } = useToggleSaveBetForBetslip(BetModule.BETSLIP);
  if (!isShown) return null;
  return (
    <SavedBetsBar
      module={BetModule.BETSLIP}
      selectionIsSaved={selectionIsSaved}
      isSaving={isSaving}
      onToggle={() => void onToggleSavedBet()}
    />
  );
}
