/*
 * Lays out the bar above the menu: a wide link to the search, with example searches rolling inside
 * it, and a round link to the assistant beside it. The examples are numbered from 1 without gaps,
 * because ScrollingCarousel gives its extra copy of the first line the number after the last, here
 * 5 for four examples. The tag is drawn over the assistant's link and has no part in the press.
 */
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { modalOverlayZIndex } from '#/design-system/sportsbook/constants/layers';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Tag } from '#/design-system/talvora';
import { Link } from '#/navigation/links/Link';
import { ZIB_MODULE } from '#/search/model/assistantConstants';
import { ScrollingCarousel } from './ScrollingCarousel';

/** What a customer could look for. */
export const SCROLLING_DATA = ['football', 'Cyrus Dalgarth', 'Kansas City Chiefs', 'Anytime Touchdown'].map(
  (term, index) => ({ id: index + 1, title: `Search "${term}"` }),
);

/**
 * Placed absolutely, so it takes no room and the bar keeps its layout with the flag on or off.
 * With pointerEvents off, a press on the tag reaches the link beneath instead of being swallowed.
 */
function SearchBarNewTag() {
  if (!useFeatureFlag(Flag.SOLVA_ENABLE_ZIB_ENTRY_NEW_TAG)) return null;
  return (
    <Box absolute right="siblingSpace" top={0} zIndex={modalOverlayZIndex} pointerEvents="none">
      <Tag intent="positive" size="condensed">
        NEW
      </Tag>
    </Box>
  );
}

function SearchZibIconLink() {
  const { analytics } = useDependencies();
  // The circle takes another background in the dark theme, while the icon keeps the same fill in
  // both.
  const isDark = useStyleTheme().type === SportsbookThemeMode.DARK;
  // The event is logged from the link's own handler with the module "search", which tells this
  // entry from the one among the popular links. Link and Row have the same radius, so the
  // pressable area has the same round shape as the background.
  return (
    <Link
      route={RouteNames.ZIB_AI}
      accessibilityLabel={QVLocalisedString('search.searchBar.ZibAccessibleLabel')}
      marginRight="siblingSpace"
      borderRadius={50}
      dismissKeyboardBeforeNavigateOnAndroid
      analyticsHandler={() => analytics.log(EventNames.ZIB_OPENED, { Module: 'search', EventLabel: ZIB_MODULE })}
    >
      <Row
        borderRadius={50}
        padding="base"
        contentPosition="center"
        backgroundColor={isDark ? 'cardHighlight' : 'screen'}
      >
        <Icon name="wennaIcon" size={17} fill="primary" />
      </Row>
    </Link>
  );
}

/** The way into the search, with ideas of what to look for, and to the betting assistant. */
export const AllSportsSearchBar = () => (
  <Row backgroundColor="content" alignChildren="center" paddingTop="base" paddingBottom="small" gap="small">
    <Link
      route={RouteNames.SEARCH}
      accessibilityLabel={QVLocalisedString('search.searchBar.accessibleLabel')}
      direction="row"
      fill
      height={44}
      marginLeft="screenEdge"
      paddingX="base"
      gap="small"
      alignChildren="center"
      borderRadius={22}
      backgroundColor="screen"
    >
      <Icon name="search" size={17} fill="copy" />
      <Box fill>
        <ScrollingCarousel items={SCROLLING_DATA} height={24} />
      </Box>
    </Link>
    <Box>
      <SearchZibIconLink />
      <SearchBarNewTag />
    </Box>
  </Row>
);
