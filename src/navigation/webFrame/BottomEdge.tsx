import type { ReactNode } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { navigationZIndex } from '#/design-system/sportsbook/constants/layers';
import { useListColumnWidth } from '#/design-system/sportsbook/display/listColumn';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useRouterSelector } from '../router/useRouterSelector';
import { QuickActionContainer } from '../tabs/QuickActionContainer';

/** They have the betslip's controls, or those of the bet builder's bet, on the page itself. */
const routesWithoutQuickAction: readonly (string | undefined)[] = [
  RouteNames.BETSLIP,
  RouteNames.ROUND_ROBIN,
  RouteNames.TEASERS,
  RouteNames.COMBINED_RR_TEASERS,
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
  RouteNames.OBP_BETSLIP,
  RouteNames.EXPANDABLE_OBP_PLAYER_MODAL,
];

/** What stays at the foot of the web site's window: the way to the betslip, and what the window has below it. */
export function BottomEdge({ children }: { children?: ReactNode }) {
  const currentRoute = useRouterSelector((state) => state?.route.name);
  // As wide as the rows above it.
  const columnWidth = useListColumnWidth();
  return (
    <Column flexShrink={0} sticky bottom={0} zIndex={navigationZIndex}>
      {!routesWithoutQuickAction.includes(currentRoute) && (
        <Column width={columnWidth} alignSelf={columnWidth ? 'center' : undefined}>
          <QuickActionContainer />
        </Column>
      )}
      {children}
    </Column>
  );
}
