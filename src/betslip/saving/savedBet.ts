import { EventCategories, EventLabel, EventNames } from '#/analytics';
import { generateSavedBetId } from '#/my-bets/model/savedBetsSlice';
import { getBetLegs } from '#/services/betting/sibMethods';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';
import { getSingles, isNotNotPlacingBet } from '../model/selectors/betslipSelectors';

// What all saved bets have in common, whether the device keeps them or the service.

/** The customer sees the bookmark fill before the bet goes. */
const LEAVING_TIME_IN_MS = 500;

export const getSavedBetKeyOf = (singles: RootState['betslip']['selections']) =>
  generateSavedBetId(getBetLegs(Object.values(singles)));
/** The empty text while the betslip is empty. */
export const getSavedBetKey = (state: RootState) => getSavedBetKeyOf(getSingles(state));

/** The saved bet leaves the betslip, unless the customer has gone on with it meanwhile. */
export const clearSavedBet =
  (savedBetKey: string, isStillSaved: (state: RootState) => boolean): AppThunk =>
  (dispatch, getState) =>
    void setTimeout(() => {
      const state = getState();
      const isSameBet = getSavedBetKey(state) === savedBetKey;
      if (isSameBet && isStillSaved(state) && !isNotNotPlacingBet(state)) dispatch(betslipActions.clearBetslip());
    }, LEAVING_TIME_IN_MS);

export const logSave =
  (savedBetKey: string, module: string, timeBetWasSaved: number): AppThunk =>
  (_dispatch, _getState, { analytics }) =>
    analytics.log(EventNames.SAVED_BET_TO_SAVED_TAB, {
      savedBetKey,
      timeBetWasSaved,
      eventCategory: EventCategories.BETSLIP,
      eventLabel: EventLabel.SAVED_BETS,
      module,
    });
