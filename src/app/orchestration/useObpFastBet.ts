/*
 * Switches the betslip's quick action mode to OBP_FAST_BET while the current route supports it,
 * and back to the previous mode afterwards. Route name and parameters, the route's supported tabs
 * and a flag are reduced to one boolean, and an effect turns that boolean into store actions.
 */
import { useEffect } from 'react';
import { betslipActions } from '#/betslip/betslipSlice';
import { QuickActionMode } from '#/betslip/betslipTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { createGetSupportedObpRouteMappingForRoute } from '#/config/staticConfig/siteDataSelectors';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';

/** "bears-at-lions-33891" names event 33891. */
function getEventKey({ eventName, eventId }: Record<string, unknown>): string {
  // Splitting an empty name gives one empty piece, so the fallback needs || where ?? would keep
  // the empty string. Without an eventName, an eventId of 33891 gives "33891"; with neither the
  // key is empty, which rules the mode out.
  return (
    String(eventName ?? '')
      .split('-')
      .at(-1) || String(eventId ?? '')
  );
}

/** Where a page offers the bet builder, the bar above the tabs shows the bet builder's bet. */
export function useObpFastBet() {
  const { store } = useDependencies();
  const isEnabled = useFeatureFlag(Flag.ZEP_ENABLE_KELVORA_TAB);
  const name = useRouterSelector((state) => state?.route.name ?? '');
  const params = useRouterSelector((state) => state?.route.params) ?? {};
  const experiencesByTab = useStateSelector((state) => createGetSupportedObpRouteMappingForRoute(state, name));

  const eventKey = getEventKey(params);
  // An entry for the current tab decides alone, even a falsy one such as an empty string;
  // obpExperience counts only where the tab has no entry.
  const isSupported =
    name === RouteNames.KELVORA || Boolean(experiencesByTab[String(params.tab)] ?? params.obpExperience);
  const isObpFastBet = isEnabled && isSupported && eventKey !== '';

  // The event key is a dependency so that going straight from one supported event to another sets
  // the mode again.
  useEffect(() => {
    const { quickActionMode, previousQuickActionMode } = store.getState().betslip;
    if (isObpFastBet) store.dispatch(betslipActions.setQuickActionMode(QuickActionMode.OBP_FAST_BET));
    // Another mode is another screen's: that one ends it.
    else if (quickActionMode === QuickActionMode.OBP_FAST_BET) {
      store.dispatch(betslipActions.setQuickActionMode(previousQuickActionMode));
    }
  }, [isObpFastBet, eventKey, store]);
}

export function ObpOrchestration() {
  useObpFastBet();
  return null;
}
