import { type ReactElement, Suspense } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { type ScreenNavigation, standsOverTabs } from '../routes/screenConfig';
import { OpenedScreenFocus } from './OpenedScreenFocus';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenLoading } from './ScreenLoading';

interface FramedScreen {
  route: { name: string; params?: object };
  navigation: ScreenNavigation & { canGoBack(): boolean; goBack(): void };
  options: { headerShown?: boolean };
  children: ReactElement;
}

/** For navigators: what stands around each screen. */
export function screenLayout({ route, navigation, options, children }: FramedScreen) {
  const needsWayBack = options.headerShown === false && standsOverTabs(navigation) && navigation.canGoBack();
  const opensOverTabs = route.name !== RouteNames.MAIN && standsOverTabs(navigation);
  return (
    <ScreenBoundary params={route.params} onGoBack={needsWayBack ? () => navigation.goBack() : undefined}>
      <Suspense fallback={<ScreenLoading />}>
        {children}
        {opensOverTabs && <OpenedScreenFocus />}
      </Suspense>
    </ScreenBoundary>
  );
}
