import { EventCategories, EventNames } from '#/analytics';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { checkBetComponentType } from '#/markets/selections/analytics/selectionSource';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { AppThunk } from '#/store/storeTypes';
import { clearPlacedSelections } from '../model/betslipSlice';

export const analyticsPayloadClearSelections = () => ({
  eventCategory: EventCategories.BET,
  module: checkBetComponentType(getGlobalRouterState()),
});

const overBetslip: readonly (string | undefined)[] = [
  RouteNames.ROUND_ROBIN,
  RouteNames.TEASERS,
  RouteNames.COMBINED_RR_TEASERS,
] satisfies RouteName[];

/** The screens of the betslip on top of the stack, right after the one on top has opened. */
export function countBetslipScreens(): number {
  const { route, previousRoute } = getGlobalRouterState() ?? {};
  if (route?.name === RouteNames.BETSLIP) return 1;
  if (route?.name !== RouteNames.BET_PLACEMENT) return 0;
  if (overBetslip.includes(previousRoute?.name)) return 3;
  return previousRoute?.name === RouteNames.BETSLIP ? 2 : 1;
}

/**
 * Empties the betslip and returns to where the customer was before it. A receipt has counted its screens when it opened:
 * whoever has shared the bet comes from another page by now.
 */
export const clearAndCloseBetSlip =
  (shouldLog: boolean, countAtOpening = 0): AppThunk =>
  (dispatch, getState, { analytics, router }) => {
    const count = Math.max(countBetslipScreens(), countAtOpening);
    if (shouldLog) analytics.log(EventNames.REMOVED_ALL_SELECTIONS, analyticsPayloadClearSelections());
    dispatch(clearPlacedSelections(getState().betslip));
    if (count > 0) router.pop(count);
  };
