/*
 * Turns the popular links of the store into buttons and sorts them into two rows under one
 * heading. Each item is first paired with the quick link made from it, since the row is chosen by
 * the quick link's route but the icon, score counter and key come from the item. Items for which
 * no quick link can be made are dropped before the sorting, and with none left the whole section
 * disappears.
 */
import { useStore } from 'react-redux';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Box } from '#/design-system/talvora';
import { isLinkComponentProps } from '#/navigation/links/isLinkComponentProps';
import { QuickLinkAsButton } from '#/navigation/quickLinks/QuickLinkAsButton';
import { quickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import type { QuickLinkRecord } from '#/navigation/quickLinks/quickLinkRecord';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import { ZIB_POP_NAV_KEY } from '#/search/model/assistantConstants';
import type { LinkDetails } from '#/store/static/linkTypes';
import { getZibOpenedPopNavAnalyticParams } from '#/store/static/sidebarLinks';

interface PopularLink {
  item: LinkDetails;
  quickLink: QuickLinkRecord;
}

/**
 * Typed as unknown so that includes accepts a route of whatever type the link's details carry.
 */
const topRoutes: readonly unknown[] = [RouteNames.SPORT, RouteNames.CUSTOM_CMS_PAGE];

/** Sports and the pages of editors stand above all other links. */
export const isLinkTopItem = ({ details }: QuickLinkRecord): boolean =>
  isLinkComponentProps(details) && topRoutes.includes(details.route);

/**
 * Both rows use this button. The first in a row starts at the screen's edge, and the others rely
 * on the right margin of the one before.
 */
function PopularSportButton({ item, quickLink, isFirst }: PopularLink & { isFirst: boolean }) {
  const { analytics } = useDependencies();
  const logNavigation = useNavigationLogger(QVLocalisedString('sidebar.popularBetting.title'));
  return (
    <QuickLinkAsButton
      type="tertiary"
      quickLink={quickLink}
      text={quickLink.details.title}
      fontSize="default"
      textColorOverride="link"
      icon={toIconName(item.iconId)}
      iconSize={17}
      isPopularIcon
      liveScoreCounter={item.liveScoreCounter}
      marginTop={0}
      marginBottom={0}
      marginRight="siblingSpace"
      marginLeft={isFirst ? 'screenEdge' : 0}
      paddingX="small"
      analyticsHandler={(destination, title) => {
        logNavigation(destination, title);
        // Comes in addition to the navigation event above, so opening the assistant from here is
        // logged twice under different names.
        if (item.key === ZIB_POP_NAV_KEY) analytics.log(EventNames.ZIB_OPENED, getZibOpenedPopNavAnalyticParams());
      }}
    />
  );
}

/**
 * The index counts within one row and not across both, so each row's first button gets the edge
 * margin.
 */
const renderLink = (link: PopularLink, index: number) => (
  <PopularSportButton key={`pop-sports-${link.item.id}`} {...link} isFirst={index === 0} />
);

/** What customers look for most, in two rows that scroll sideways. */
export function PopularSportsList({ popularSports }: { popularSports: readonly LinkDetails[] }) {
  const { router } = useDependencies();
  // Takes the store itself without subscribing to it: links are worked out when this component
  // renders, and a change in the store alone doesn't renew them.
  const store = useStore();
  const links = popularSports.flatMap((item) => {
    // A plain function that is given store and router, and so may run in a loop, where a hook may
    // not.
    const quickLink = quickLinkCreator(store as never, router, item);
    // An empty array makes flatMap leave the item out, while the others keep their order.
    return quickLink ? [{ item, quickLink }] : [];
  });
  // Of a sport, a referral and another sport, the upper row gets the two sports and the lower one
  // the referral, in their original order.
  const isTop = ({ quickLink }: PopularLink) => isLinkTopItem(quickLink);
  // Looks at the links and not at popularSports, so the heading doesn't stand alone when no item
  // yields a link.
  if (links.length === 0) return null;
  return (
    <Box bg="backgroundSurface" pb="space4">
      <Text fontSize="subheading" fontVariation="bold" textAlign="left" marginY="small" marginLeft="screenEdge">
        {QVLocalisedString('sidebar.popularBetting.title')}
      </Text>
      <Box width="100%" mb="space3">
        <ScrollList data={links.filter(isTop)} dataRenderer={renderLink} />
      </Box>
      <Box width="100%">
        <ScrollList data={links.filter((link) => !isTop(link))} dataRenderer={renderLink} />
      </Box>
    </Box>
  );
}
