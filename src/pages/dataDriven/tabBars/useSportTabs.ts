import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { ContentRoutes } from '../screenState/pageVocabulary';
import type { TabBarResponse, TabRecord } from '../screenState/screenStateTypes';
import { getTabDetails, tabBarNeeds } from './tabBarRequests';

/** A sport's page has groups of tabs, and the tabs of the selected group as filters below them. */
export function useSportTabs() {
  const { getDataDrivenContent } = useDependencies().methods[HostType.GATEWAY_BASE_URL];
  return {
    getTabs: (tabBarId: string) =>
      getDataDrivenContent.fetch<TabBarResponse>(
        ContentRoutes.SPORT_PAGE_TOP_LEVEL_TAB_BAR,
        undefined,
        { tabBarId },
        tabBarNeeds,
      ).promise,
    getTab: (tab: TabRecord) =>
      getTabDetails({ getDataDrivenContent, endpoint: ContentRoutes.SPORT_PAGE_TOP_LEVEL_TAB_BAR }, tab, true),
  };
}
