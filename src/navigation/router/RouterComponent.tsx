import {
  DarkTheme,
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import type { Analytics } from '#/analytics/analyticsTypes';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useSportsbookTheme } from '#/config/theme/sportsbook/useSportsbookTheme';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { BrowserHistory } from './browserHistory';
import type { RouteParams } from './routerTypes';

interface RouterComponentInput {
  container: NavigationContainerRefWithCurrent<Record<string, RouteParams>>;
  createRootScreen: () => ReactElement;
  /** For the web site: a phone has no address bar. */
  browserHistory: BrowserHistory | undefined;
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

/** The site keeps the browser's history itself. */
const withoutLinking = { prefixes: [], enabled: false };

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
    const [initialState] = useState(() => browserHistory?.getStateOfAddress());
    useEffect(() => browserHistory?.listen(), []);
    const libraryTheme = theme.type === SportsbookThemeMode.DARK ? DarkTheme : DefaultTheme;
    // A screen that moves in must not show another ground before its content. One that lies over others has none.
    const colors = { ...libraryTheme.colors, background: theme.backgroundColors.screen };

    function followChange() {
      browserHistory?.follow();
      onStateChange();
    }

    function onReady() {
      followChange();
      getAnalytics().registerNativeNavigationInstrumentation(container);
      errorReporting.sendAppStartSpan();
      onRouterReady(true);
    }

    return (
      <NavigationContainer
        ref={container}
        theme={{ ...libraryTheme, colors }}
        documentTitle={documentTitle}
        linking={browserHistory && withoutLinking}
        initialState={initialState}
        onReady={onReady}
        onStateChange={followChange}
        onUnhandledAction={reportUnhandledAction}
      >
        {rootScreen}
      </NavigationContainer>
    );
  };
}
