import { EventCategories, EventNames } from '#/analytics';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { checkBetComponentType } from '#/markets/selections/analytics/selectionSource';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { setPersistedState } from '#/store/preload/persistedState';
import type { AppThunk } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';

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

/** A receipt that came late leaves what the customer has added since the press. */
export const clearPlacedSelections = (): AppThunk => (dispatch, getState) => {
  const status = getPlacingBetStatus(getState());
  const marketSelectionIds = status.type === 'Success' ? status.placedSelections : undefined;
  dispatch(
    marketSelectionIds
      ? betslipActions.removeMultipleSelections({ marketSelectionIds })
      : betslipActions.clearBetslip(),
  );
};

/**
 * Empties the betslip and returns to where the customer was before it. A receipt has counted its screens when it opened:
 * whoever has shared the bet comes from another page by now.
 */
export const clearAndCloseBetSlip =
  (shouldLog: boolean, countAtOpening = 0): AppThunk =>
  (dispatch, getState, { analytics, router, storage }) => {
    const count = Math.max(countBetslipScreens(), countAtOpening);
    if (shouldLog) analytics.log(EventNames.REMOVED_ALL_SELECTIONS, analyticsPayloadClearSelections());
    dispatch(clearPlacedSelections());
    if (count > 0) router.pop(count);
    // The stored betslip still has the selections: should the app die now, they would be back at its next start.
    setPersistedState(storage, getState());
  };
