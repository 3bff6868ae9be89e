import type { ReactNode } from 'react';
import type { RouteName } from '#/config/routes/routeNames';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';

/** A way through the web site, in its header and in the bar at the bottom of a phone's window. */
export interface NavigationItem {
  /** Also what tells the items apart. */
  label: string;
  routeName: RouteName;
  icon?: IconName | ((isActive: boolean) => ReactNode);
  title?: string;
  accessibilityLabel?: string;
}
