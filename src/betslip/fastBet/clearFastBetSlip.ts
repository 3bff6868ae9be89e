import { BetModule, EventCategories, EventNames } from '#/analytics';
import { announce } from '#/design-system/accessibility/announce';
import type { AppThunk } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';

/** The customer has swiped the bar of the closed betslip away. */
export const clearFastBetSlip =
  (): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { analytics }) => {
    const details = { module: BetModule.FAST_BET, eventCategory: EventCategories.BET };
    analytics.log(EventNames.REMOVED_ALL_SELECTIONS, details);
    dispatch(betslipActions.clearBetslip());
    announce(QVLocalisedString('betSlipContainer.fastBet.deletedAllAnnouncement'));
  };
