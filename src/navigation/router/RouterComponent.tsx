import {
  DarkTheme,
  DefaultTheme,
  type LinkingOptions,
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import type { Analytics } from '#/analytics/analyticsTypes';
import { isWeb } from '#/config/platform/platformChecks';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useSportsbookTheme } from '#/config/theme/sportsbook/useSportsbookTheme';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { RouteParams } from './routerTypes';

interface RouterComponentInput {
  container: NavigationContainerRefWithCurrent<Record<string, RouteParams>>;
  createRootScreen: () => ReactElement;
  /** For the web site: a phone has no address bar. */
  browserHistory: LinkingOptions<Record<string, RouteParams>>;
  onStateChange: () => void;
  getAnalytics: () => Analytics;
}

function reportUnhandledAction({ payload }: NavigationAction) {
  const { name } = (payload ?? {}) as { name?: string };
  // The params stay out of the console: they may hold a customer's data.
  console.error(
    `The action 'NAVIGATE' with payload ${JSON.stringify({ name })} was not handled by any navigator.\n\nDo you have a screen named '${name}'?`,
  );
}

/** For the browser's tab: the container would show the names of routes there. */
const documentTitle = { formatter: (options?: { title?: string }) => options?.title || 'Sportsbook' };

/** The navigation container of one router. */
export function createRouterComponent({
  container,
  createRootScreen,
  browserHistory,
  onStateChange,
  getAnalytics,
}: RouterComponentInput) {
  return function RouterComponent({ onRouterReady }: { onRouterReady(ready: boolean): void }) {
    const { theme } = useSportsbookTheme();
    const [rootScreen] = useState(createRootScreen);
    const libraryTheme = theme.type === SportsbookThemeMode.DARK ? DarkTheme : DefaultTheme;
    // A screen that moves in must not show another ground before its content. One that lies over others has none.
    const colors = { ...libraryTheme.colors, background: theme.backgroundColors.screen };

    function onReady() {
      onStateChange();
      getAnalytics().registerNativeNavigationInstrumentation(container);
      errorReporting.sendAppStartSpan();
      onRouterReady(true);
    }

    return (
      <NavigationContainer
        ref={container}
        theme={{ ...libraryTheme, colors }}
        documentTitle={documentTitle}
        linking={isWeb ? browserHistory : undefined}
        onReady={onReady}
        onStateChange={onStateChange}
        onUnhandledAction={reportUnhandledAction}
      >
        {rootScreen}
      </NavigationContainer>
    );
  };
}
