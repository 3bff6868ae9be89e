import type { ReactNode } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { navigationZIndex } from '#/design-system/sportsbook/constants/layers';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useRouterSelector } from '../router/useRouterSelector';
import { QuickActionContainer } from '../tabs/QuickActionContainer';

/** They have the betslip's controls on the page itself. */
const routesWithoutQuickAction: readonly (string | undefined)[] = [
  RouteNames.BETSLIP,
  RouteNames.ROUND_ROBIN,
  RouteNames.TEASERS,
  RouteNames.COMBINED_RR_TEASERS,
];

/** What stays at the foot of the web site's window: the way to the betslip, and what the window has below it. */
export function BottomEdge({ children }: { children?: ReactNode }) {
  const currentRoute = useRouterSelector((state) => state?.route.name);
  return (
    <>
      <Column grow />
      <Column flexShrink={0} sticky bottom={0} zIndex={navigationZIndex}>
        {!routesWithoutQuickAction.includes(currentRoute) && <QuickActionContainer />}
        {children}
      </Column>
    </>
  );
}
