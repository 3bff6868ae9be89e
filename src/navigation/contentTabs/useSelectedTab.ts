import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { type AnalyticsTabsModuleKey, EventNames, useLogScreenParam } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { afterPaint } from '#/config/rendering/afterPaint';
import { mapTabTitleToLiveIfInPlay, type TabRecord } from '#/store/content/tabbedContent';
import { getGlobalRouterState } from '../model/globalRouterState';
import { useRouterSelector } from '../router/useRouterSelector';

interface SelectedTabRequest {
  tabs: readonly TabRecord[];
  selectedTabId: string | undefined;
  selectTab(tabId: string): void;
  analyticsModuleKey: AnalyticsTabsModuleKey;
  /** A press tells the route its tab. */
  shouldUpdateRoute?: boolean;
}

export const getOpenedTabAnalytics = (eventLabel: string, module: string) => ({
  eventCategory: 'navigation',
  eventLabel,
  module,
  destinationScreenName: getGlobalRouterState()?.route.path.split('?')[0] ?? '',
});

/** Selects the pressed tab, and keeps route and analytics in step with the selection, wherever it comes from. */
export function useSelectedTab({
  tabs,
  selectedTabId,
  selectTab,
  analyticsModuleKey,
  shouldUpdateRoute = true,
}: SelectedTabRequest) {
  const { router, analytics, featureFlags } = useDependencies();
  const logScreenParam = useLogScreenParam();
  const { name } = useRoute();
  // The first page of a tab draws before the router knows of it: what it said then would go to the page before.
  const isRouteKnown = useRouterSelector((state) => state?.route.name === name);
  const isCurrent = useIsFocused() && isRouteKnown;
  const title = tabs.find(({ id }) => id === selectedTabId)?.title;

  const tellOthers = useEffectEvent((selectedTitle: string) => {
    const routeTitle = mapTabTitleToLiveIfInPlay(selectedTitle);
    logScreenParam('tabActive', routeTitle);
    router.updateTabParam(routeTitle);
  });
  useEffect(() => {
    if (!isCurrent || !title) return undefined;
    // All navigators draw their screens anew for it: the page comes first.
    return afterPaint(() => tellOthers(title));
  }, [isCurrent, title]);

  return (pressedTitle: string, id: string) => {
    selectTab(id);
    const routeTitle = mapTabTitleToLiveIfInPlay(pressedTitle);
    if (shouldUpdateRoute) router.updateTabParam(routeTitle);
    logScreenParam('tabActive', routeTitle);
    analytics.log(EventNames.NAVIGATED_TO, () => getOpenedTabAnalytics(pressedTitle, analyticsModuleKey));
    if (!featureFlags.get(Flag.FERNOS_PREVENT_SCREEN_LOAD_EVENT_1_82_0)) analytics.log(EventNames.SCREEN_LOAD, {});
  };
}
