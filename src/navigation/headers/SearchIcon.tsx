import { useState } from 'react';
import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { productTokenSets } from '#/config/theme/tokens/themes';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { AnalyticsSearchTypes } from '#/search/model/searchConstants';
import { getGlobalRouterState } from '../model/globalRouterState';
import type { RouteParams } from '../router/routerTypes';
import { useRouterSelector } from '../router/useRouterSelector';

const searchOpenedLogger = (
  analytics: Pick<Analytics, 'log'>,
  searchType: AnalyticsSearchTypes = AnalyticsSearchTypes.SEARCH,
) => analytics.log(EventNames.SEARCH_OPENED, { searchType });

const ICON_FILL = colorRGB(productTokenSets.quorvel.colors.coreWhite);
const LARGE_SCREEN_ICON_DIMENSIONS = 32;
const HIT_SLOP = { top: 20, left: 10, right: 20, bottom: 20 };

/** The params that name what a page is about. */
const contextKeys = ['eventId', 'eventTypeName', 'competitionName', 'customPageId'];

export function icon(isLargeScreen: boolean, isOnSearchRoute: boolean, isHovered: boolean): IconName {
  if (!isLargeScreen) return 'search';
  return isOnSearchRoute || isHovered ? 'invertedSearchCircle' : 'searchCircle';
}

interface SearchIconProps {
  size?: number;
  isLargeScreen?: boolean;
  /** What the search is to be about. */
  routeParams?: RouteParams;
  /** Set on a light ground. */
  source?: string;
}

/** Opens the search. */
export function SearchIcon({ size = 17, isLargeScreen = false, routeParams, source }: SearchIconProps) {
  const { analytics, router } = useDependencies();
  const [isHovered, setIsHovered] = useState(false);
  const isOnSearchRoute = useRouterSelector((state) => state?.route.name === RouteNames.SEARCH);
  const isLargeDisplay = useDisplaySize() === DisplaySize.LARGE;

  function openSearch() {
    const params = getGlobalRouterState()?.route.params;
    const isContextual = contextKeys.some((key) => params?.[key]);
    searchOpenedLogger(analytics, isContextual ? AnalyticsSearchTypes.CONTEXTUAL_SEARCH : undefined);
    if (router.router.getState()?.name !== RouteNames.SEARCH) router.router.navigate(RouteNames.SEARCH, routeParams);
  }

  return (
    <Touchable
      effect="opacity"
      accessibilityRole="link"
      accessibilityLabel={QVLocalisedString('search.searchBar.searchIconLabel')}
      alignChildren="center"
      contentPosition="center"
      hitSlop={HIT_SLOP}
      {...(!isLargeDisplay && { padding: 'smaller', marginRight: -4 })}
      onInteraction={openSearch}
      onMouseOver={() => setIsHovered(true)}
      onMouseOut={() => setIsHovered(false)}
    >
      <Icon
        name={icon(isLargeScreen, isOnSearchRoute, isHovered)}
        size={isLargeScreen ? LARGE_SCREEN_ICON_DIMENSIONS : size}
        fill={source ? 'copy' : ICON_FILL}
      />
    </Touchable>
  );
}
