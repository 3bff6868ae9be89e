import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { requiredSetting } from '#/config/settings/settings';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { useRouterSelector } from '../../router/useRouterSelector';
import { getQueryParamsFromUrl } from '../../urls/queryParams';

interface DFSTabView {
  isDFSTabViewEnabled: boolean;
  hideBottomNavigation: boolean;
  hideAuthButtons: boolean;
  /** Where the customer gets the sportsbook's own app. */
  redirectUrl?: string;
}

const defaults = {
  hideBottomNavigation: true,
  hideAuthButtons: true,
  redirectUrl: `https://${requiredSetting('APP_STORE_HOST')}/quorvel-sportsbook?campaign=dfs-tab`,
};

/** The web site as a tab of the daily-fantasy app, which has a frame of its own. */
export function useDFSTabView(): DFSTabView {
  const isAllowed = useFeatureFlag(Flag.ZEP_ENABLE_DFS_TAB_VIEW);
  const isConfigurable = useFeatureFlag(Flag.ZEP_ENABLE_DFS_TAB_VIEW_CONFIG_SERVICE);
  const { config } = useConfig();
  const { launchUrl = '' } = useDependencies().config.runtimeConfig;
  const isFantasyPage = useRouterSelector((state) => state?.route.params.xsell === 'dfs');
  // Only the first page of a visit says where it comes from.
  const isFantasyVisit = isFantasyPage || getQueryParamsFromUrl(launchUrl).xsell === 'dfs';

  if (!isAllowed || !isMobileWeb || !isFantasyVisit) {
    return { isDFSTabViewEnabled: false, hideBottomNavigation: false, hideAuthButtons: false };
  }
  return { isDFSTabViewEnabled: true, ...defaults, ...(isConfigurable && config.static?.dfsTabView) };
}
