import { EventNames, ModuleNames } from '#/analytics';
import type { AppThunk } from '#/store/storeTypes';
import { promotionsActions } from './promotionsSlice';

/** Leads from one tab of the promotions hub to another. */
export const selectPromotionsTab =
  (tabId: string): AppThunk =>
  (dispatch, getState, { analytics }) => {
    const { tabRecords } = getState().promotions.promotionHubScreen.tabs;
    const tab = tabRecords.find(({ id }) => id === tabId)?.title;
    analytics.log(EventNames.REWARDS_HUB_TAB_CLICKED, { module: ModuleNames.REWARDS_HUB, tab });
    dispatch(promotionsActions.selectTab(tabId));
  };
