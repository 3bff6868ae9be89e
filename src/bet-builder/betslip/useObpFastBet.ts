import { useEffect } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { createGetSupportedObpRouteMappingForRoute } from '#/config/staticConfig/siteDataSelectors';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** "bears-at-lions-33891" names event 33891. */
function getEventKey({ eventName, eventId }: Record<string, unknown>): string {
  return (
    String(eventName ?? '')
      .split('-')
      .at(-1) || String(eventId ?? '')
  );
}

/** While its own bet is placed, or a dialog lies over the page, the panel can be seen below. */
const screensOverPanel: readonly string[] = [RouteNames.OBP_BET_PLACEMENT, RouteNames.NATIVE_MODAL];

/** Where a page offers the bet builder, the bar above the tabs shows the bet builder's bet. */
export function useObpFastBet() {
  const dispatch = useStoreDispatch();
  const isEnabled = useFeatureFlag(Flag.ZEP_ENABLE_KELVORA_TAB);
  const name = useRouterSelector((state) => state?.route.name ?? '');
  const params = useRouterSelector((state) => state?.route.params) ?? {};
  const experiencesByTab = useStateSelector((state) => createGetSupportedObpRouteMappingForRoute(state, name));

  // A press on a tab names it by its title, an address by a part of it.
  const tab = formatStringToSafePathComponent(String(params.tab ?? ''));
  const eventKey = getEventKey(params);
  const isSupported = name === RouteNames.KELVORA || Boolean(experiencesByTab[tab] ?? params.obpExperience);
  const isObpFastBet = isEnabled && isSupported && eventKey !== '';

  useEffect(() => {
    if (isObpFastBet) dispatch(betslipActions.setQuickActionMode(QuickActionMode.OBP_FAST_BET));
  }, [isObpFastBet, eventKey, dispatch]);

  // Elsewhere it ends, also when a screen that closes brings it back. Any other mode is its own screen's to end.
  const isStillSeen = isObpFastBet || screensOverPanel.includes(name);
  const isLeftOver = useStateSelector(getQuickActionMode) === QuickActionMode.OBP_FAST_BET && !isStillSeen;
  useEffect(() => {
    if (isLeftOver) dispatch(betslipActions.setQuickActionMode(QuickActionMode.FAST_BET));
  }, [isLeftOver, dispatch]);
}
