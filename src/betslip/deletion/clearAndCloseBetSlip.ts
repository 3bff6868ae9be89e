/*
 * Offers a thunk that optionally logs the removal of all selections, clears them from the store
 * and then leaves the betslip by the router.
 */
import { EventCategories, EventNames } from '#/analytics';
import { checkBetComponentType } from '#/markets/selections/analytics/selectionSource';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { AppThunk } from '#/store/storeTypes';
import { clearPlacedSelections } from '../model/betslipSlice';

/**
 * A function, not a constant, because the module depends on the router state at the moment of
 * logging.
 */
export const analyticsPayloadClearSelections = () => ({
  eventCategory: EventCategories.BET,
  module: checkBetComponentType(getGlobalRouterState()),
});

/** Empties the betslip and returns to where the customer was before it. */
export const clearAndCloseBetSlip =
  (shouldLog: boolean): AppThunk =>
  (dispatch, getState, { analytics, router }) => {
    // Comes before leaving the betslip, as the payload reads the route on which the customer still
    // is.
    if (shouldLog) analytics.log(EventNames.REMOVED_ALL_SELECTIONS, analyticsPayloadClearSelections());
    dispatch(clearPlacedSelections(getState().betslip));
    router.leaveBetslip();
  };
