import { type ReactElement, Suspense } from 'react';
import { type ScreenNavigation, standsOverTabs } from '../routes/screenConfig';
import { ScreenBoundary } from './ScreenBoundary';
import { OpenedScreenFocus, OpenerFocus } from './screenFocus';
import { ScreenLoading } from './ScreenLoading';

interface FramedScreen {
  route: { key: string; params?: object };
  navigation: ScreenNavigation & { canGoBack(): boolean; goBack(): void };
  options: { headerShown?: boolean };
  children: ReactElement;
}

/** For navigators: what stands around each screen. */
export function screenLayout({ route, navigation, options, children }: FramedScreen) {
  const needsWayBack = options.headerShown === false && standsOverTabs(navigation) && navigation.canGoBack();
  const isOpened = navigation.getState().routes[0]?.key !== route.key;
  return (
    <ScreenBoundary params={route.params} onGoBack={needsWayBack ? () => navigation.goBack() : undefined}>
      {isOpened && <OpenerFocus />}
      <Suspense fallback={<ScreenLoading />}>
        {children}
        {isOpened && <OpenedScreenFocus />}
      </Suspense>
    </ScreenBoundary>
  );
}
