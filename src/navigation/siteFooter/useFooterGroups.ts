import { Flag } from '#/config/flags';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { getFooterLinks } from '#/config/staticConfig/siteDataSelectors';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { useStateSelector } from '#/store/useStateSelector';
import { type FooterColumns, footerLinkGroupsSelector } from './footerLinkGroups';

/** On a narrow page the menu of all sports stands below the footer. */
const getExcludeRoutes = (size: DisplaySize) => (size === DisplaySize.SMALL ? [RouteNames.ALL_SPORTS] : []);

/** The footer's columns of links: those of the configuration, or those that the site tells of the region. */
export function useFooterGroups(): FooterColumns {
  const links = useStateSelector((state) => state.static.links);
  const siteGroups = useStateSelector(getFooterLinks);
  const configuredGroups = useConfig().config.static?.footerLinks;
  const isConfigured = useFeatureFlag(Flag.ZEP_ENABLE_FOOTER_LINKS_WITH_CONFIG);
  const excludedRoutes = getExcludeRoutes(useDisplaySize());
  return footerLinkGroupsSelector(links, isConfigured ? configuredGroups : siteGroups, excludedRoutes);
}
