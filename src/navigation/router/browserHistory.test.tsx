import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import { browserHistory } from './browserHistory';
import type { RouteParams } from './routerTypes';

handInParts({ pages: { [RouteNames.SPORT]: { path: '/sports/:eventTypeName' } } });
const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<Record<string, RouteParams>>();

test("the browser's address names the page and nothing else, and its back button leads to the one before", async () => {
  const screen = await render(
    <NavigationContainer ref={container} linking={browserHistory}>
      <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        {[RouteNames.MAIN, RouteNames.SPORT].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => <Text>page {name}</Text>}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  container.navigate(RouteNames.SPORT, { eventTypeName: 'ice hockey', betKey: 'secret' });
  await expect.poll(() => location.pathname + location.search).toBe('/sports/ice%20hockey');
  history.back();
  await expect.element(screen.getByText(`page ${RouteNames.MAIN}`)).toBeVisible();
  await expect.element(screen.getByText(`page ${RouteNames.SPORT}`)).not.toBeInTheDocument();
});
