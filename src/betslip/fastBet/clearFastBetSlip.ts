import { AccessibilityInfo } from 'react-native';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { setPersistedState } from '#/store/preload/persistedState';
import type { AppThunk } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';

/** The customer has swiped the bar of the closed betslip away. */
export const clearFastBetSlip =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { analytics, storage }) => {
    const details = { module: BetModule.FAST_BET, eventCategory: EventCategories.BET };
    analytics.log(EventNames.REMOVED_ALL_SELECTIONS, details);
    dispatch(betslipActions.clearBetslip());
    // The stored betslip still has the selections: should the app die now, they would be back at its next start.
    setPersistedState(storage, getState());
    AccessibilityInfo.announceForAccessibility(QVLocalisedString('betSlipContainer.fastBet.deletedAllAnnouncement'));
  };
