/*
 * Draws the foot of a small window: the quick action that leads to the betslip and, below it, a
 * row of links to the main pages. Both depend on the current route's name, which decides whether
 * the quick action shows and which entry is marked as active. Either part can be missing while the
 * other stays.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { navigationZIndex } from '#/design-system/sportsbook/constants/layers';
import { useIsLowDisplay } from '#/design-system/sportsbook/display/displaySize';
import { useListColumnWidth } from '#/design-system/sportsbook/display/listColumn';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '../links/Link';
import { findPage } from '../routes/pageTable';
import { useNavigationLogger } from '../router/useNavigationLogger';
import { useRouterSelector } from '../router/useRouterSelector';
import { QuickActionContainer } from '../tabs/QuickActionContainer';
import { scrollToTopService } from '../tabs/scrollToTopService';
import type { NavigationItem } from './navigationItem';

/** They have the closed betslip on the page itself. */
const pagesWithFastBet: readonly (string | undefined)[] = [
  RouteNames.SEARCH,
  RouteNames.ZIB_AI,
  RouteNames.EXPLORE,
  RouteNames.EXPLORE_MODAL,
  RouteNames.PLAYER_PROPS,
  RouteNames.BOX_SCORE,
  RouteNames.PLAY_BY_PLAY,
  RouteNames.QUICK_BETS,
  RouteNames.EVENT_MODAL,
  RouteNames.KELVORA,
  RouteNames.EXPANDABLE_OBP_PLAYER_MODAL,
];
/**
 * Pages that belong to the betslip are known from the page table, the others from the list above.
 * While there is no route yet the name is '', which isn't in that list.
 */
const leadsToBetslip = (name = '') => !findPage(name)?.isOfBetslip && !pagesWithFastBet.includes(name);

/** Just what its icons and labels need, or it would take a turned phone's page. */
const HEIGHT_ON_LOW_DISPLAY = 48;

/** On the web site, what the tab bar is in the app, with the way to the betslip above it. */
export function BottomNavigationBar({ items = [] }: { items?: readonly NavigationItem[] }) {
  const { smallScreenStaticSizes } = useDependencies();
  const isLow = useIsLowDisplay();
  const currentRoute = useRouterSelector((state) => state?.route.name);
  // As wide as the rows above it.
  const columnWidth = useListColumnWidth();
  // Without a column width the quick action isn't centred and takes its width from the layout.
  // Entries are keyed by label, so two items mustn't share one. An entry is active only on exactly
  // its own route, not on pages opened from there.
  return (
    <Column flexShrink={0} sticky bottom={0} zIndex={navigationZIndex}>
      {leadsToBetslip(currentRoute) && (
        <Column width={columnWidth} alignSelf={columnWidth ? 'center' : undefined}>
          <QuickActionContainer />
        </Column>
      )}
      {items.length > 0 && (
        <Row
          height={isLow ? HEIGHT_ON_LOW_DISPLAY : smallScreenStaticSizes.bottomTabBarHeight}
          backgroundColor="content"
          alignChildren="center"
          contentDistribution="space-evenly"
          borderTopWidth={1}
          borderTopColor="internal"
        >
          {items.map((item) => (
            <BarEntry key={item.label} item={item} isActive={item.routeName === currentRoute} />
          ))}
        </Row>
      )}
    </Column>
  );
}

/**
 * A component of its own because the logger is a hook: called inside the `map` above, the number
 * of hooks would change with the number of items.
 */
function BarEntry({ item, isActive }: { item: NavigationItem; isActive: boolean }) {
  const { icon, label, routeName } = item;
  // Reaches the label and icons given by name; an icon given as a function gets `isActive` and
  // picks its own look.
  const color = isActive ? 'primary' : 'copy';
  // Logged in lower case, so an entry labelled 'Home' is recorded as 'home'.
  const logNavigation = useNavigationLogger('mobile_bottom_nav', label.toLowerCase());

  // Besides navigating, a press sends a scroll request for the entry's route.
  return (
    <Link
      fill
      route={routeName}
      alignChildren="center"
      accessibilityCurrent={isActive ? 'page' : undefined}
      analyticsHandler={logNavigation}
      onInteraction={() => scrollToTopService.sendScrollRequest(routeName)}
    >
      {typeof icon === 'function' ? icon(isActive) : icon && <Icon name={icon} size={17} fill={color} />}
      <Text fontSize="tinycopy" marginTop="smaller" color={color}>
        {label}
      </Text>
    </Link>
  );
}
