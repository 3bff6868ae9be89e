import { type ReactElement, Suspense } from 'react';
import { type ScreenNavigation, standsOverTabs } from '../routes/screenConfig';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenLoading } from './ScreenLoading';

interface FramedScreen {
  route: { params?: object };
  navigation: ScreenNavigation & { canGoBack(): boolean; goBack(): void };
  options: { headerShown?: boolean };
  children: ReactElement;
}

/** For navigators: what stands around each screen. */
export function screenLayout({ route, navigation, options, children }: FramedScreen) {
  const needsWayBack = options.headerShown === false && standsOverTabs(navigation) && navigation.canGoBack();
  return (
    <ScreenBoundary params={route.params} onGoBack={needsWayBack ? () => navigation.goBack() : undefined}>
      <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
    </ScreenBoundary>
  );
}
