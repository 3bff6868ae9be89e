import type { ReactNode } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { BottomEdge } from './BottomEdge';
import { BottomNavigationBar } from './BottomNavigationBar';
import { useDFSTabView } from './header/useDFSTabView';
import type { NavigationItem } from './navigationItem';
import { WebNavigation } from './WebNavigation';

const items: readonly NavigationItem[] = [
  { label: QVLocalisedString('app.tabs.home'), routeName: RouteNames.HOME, icon: 'home' },
  { label: QVLocalisedString('app.tabs.live'), routeName: RouteNames.LIVE, icon: 'liveNow' },
  { label: QVLocalisedString('app.tabs.allSports'), routeName: RouteNames.ALL_SPORTS, icon: 'allSportsSearch' },
  { label: QVLocalisedString('app.tabs.myBets'), routeName: RouteNames.MY_BETS, icon: 'myBets' },
];

/** The web site around the app's screens, which scroll in what header, bar and betslip leave of the window. */
export function WebFrame({ children }: { children: ReactNode }) {
  const { hideBottomNavigation } = useDFSTabView();
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  const hasBar = isSmall && !hideBottomNavigation;
  return (
    <WebNavigation items={items}>
      <Column fill>{children}</Column>
      {hasBar && <BottomNavigationBar items={items} />}
      {!isSmall && <BottomEdge />}
    </WebNavigation>
  );
}
