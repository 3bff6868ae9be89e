import { useState } from 'react';
import { BetModule } from '#/analytics';
import { Flag } from '#/config/flags/flag';
import { hasSavedBets } from '#/config/flags/hasSavedBets';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useIsRoomShort } from '#/design-system/sheets/useKeyboardHeight';
import { getSavedBetsIconIsFilled } from '#/my-bets/model/savedBetsRevampSlice';
import { isSelectionSaved } from '#/my-bets/model/savedBetsSlice';
import { getIsMarketInPlay } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getSingles } from '../model/selectors/betslipSelectors';
import { hasSGPError } from '../model/selectors/sgpSelectors';
import { SavedBetsBar } from './SavedBetsBar';
import { getSavedBetKey } from './savedBet';
import { toggleBetOnDevice } from './saveOnDevice';
import { saveBetslip } from './saveWithService';

/** Only a bet on all selections can be kept for later, and none on a game that has begun. */
function getShouldShowSavedBetsBar(state: RootState): boolean {
  if (!isLoggedIn(state) || !hasSavedBets()) return false;
  const singles = Object.values(getSingles(state));
  const isInPlay = singles.some(({ legs }) => legs.some(({ marketId }) => getIsMarketInPlay(state, marketId)));
  if (isInPlay || hasSGPError(state)) return false;
  const { parlay, sameGameMultiples, sameGameParlay } = state.betslip;
  return (
    singles.length === 1 ||
    (parlay.betWithOdds?.bet.legs.length ?? 0) > 0 ||
    sameGameMultiples.betCombination !== undefined ||
    Object.keys(sameGameParlay).length > 0
  );
}

/** Keeps the bet of the betslip for later: with the service, or on the device where the service has no part in it. */
function useToggleSaveBetForBetslip(module: string) {
  const dispatch = useStoreDispatch();
  const isKeptByService = useFeatureFlag(Flag.PLIM_ENABLE_SAVED_BETS_REVAMP) === true;
  const [isSaving, setIsSaving] = useState(false);
  const selectionIsSaved = useStateSelector((state) =>
    isKeptByService ? getSavedBetsIconIsFilled(state) : isSelectionSaved(state, getSavedBetKey(state)),
  );
  async function onToggleSavedBet() {
    if (!isKeptByService) return dispatch(toggleBetOnDevice(module));
    if (isSaving || selectionIsSaved) return;
    setIsSaving(true);
    await dispatch(saveBetslip(module));
    setIsSaving(false);
  }
  return { onToggleSavedBet, selectionIsSaved, isSaving };
}

/** Of the main betslip: the way to keep its bet for later, where there is one. */
export function SaveBetslip() {
  const isShown = useStateSelector(getShouldShowSavedBetsBar);
  const { onToggleSavedBet, selectionIsSaved, isSaving } = useToggleSaveBetForBetslip(BetModule.BETSLIP);
  const isRoomShort = useIsRoomShort();
  if (!isShown || isRoomShort) return null;
  return (
    <SavedBetsBar
      module={BetModule.BETSLIP}
      selectionIsSaved={selectionIsSaved}
      isSaving={isSaving}
      onToggle={() => void onToggleSavedBet()}
    />
  );
}
