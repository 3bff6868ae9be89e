/*
 * Opens account pages on a real navigation stack, ends the session and checks which of them are
 * still there. Every page in the stack but the home one runs `useWebviewAuthCheck`. The router and
 * the rendered app share one set of fake analytics, and the store that comes back from rendering
 * is where the logout is dispatched. What is left of the stack is then read from the top down, by
 * going back page by page until home is reached.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { createTestStorage } from '#/config/storage/testStorage';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook/SportsbookThemeContextProvider';
import { renderInApp } from '#/testing/renderInApp';
import { createRouter } from '#/navigation/router/createRouter';
import { accountActions } from '../../model/accountSlice';
import { useWebviewAuthCheck } from './useWebviewAuthCheck';

const { HOME, VERIFICATION, SUPPORT, ACCEPT_TERMS } = RouteNames;
const Stack = createNativeStackNavigator();

function AccountPage() {
  useWebviewAuthCheck();
  return <Text>A page</Text>;
}

/**
 * Home renders a bare `Text`, so it adds nothing to the count of "A page" below.
 */
const createScreens = () => (
  <Stack.Navigator screenOptions={{ animation: 'none' }}>
    <Stack.Screen name={HOME} component={Text} />
    {[VERIFICATION, SUPPORT, ACCEPT_TERMS].map((name) => (
      <Stack.Screen key={name} name={name} component={AccountPage} />
    ))}
  </Stack.Navigator>
);

// The first list is the order of opening, the second what remains, bottom first. With support
// opened and verification on top of it, logging out must uncover support, and one step back from
// there must reach home.
test.each<[RouteName[], RouteName[]]>([
  [[VERIFICATION, SUPPORT], [SUPPORT]],
  [[SUPPORT, VERIFICATION], [SUPPORT]],
  [[VERIFICATION, ACCEPT_TERMS], []],
])('of the pages %j those that need no session stay when it ends: %j', async (opened, left) => {
  const analytics = { log: vi.fn(), registerNativeNavigationInstrumentation: vi.fn() };
  const router = createRouter({
    createRootScreen: createScreens,
    routes: [],
    interceptNavigation: () => undefined,
    idForCurrentRoute: () => () => '',
    urlToInternalNavigation: () => () => null,
    // Only analytics is supplied; the cast hides that every other dependency would be undefined
    // here.
    getDependencies: () => ({ analytics }) as unknown as Dependencies,
    getTabStacks: () => new Map(),
  });
  const { store, screen } = await renderInApp(
    <SportsbookThemeContextProvider cookies={{ set: () => undefined }} storage={createTestStorage()}>
      <router.RouterComponent onRouterReady={() => undefined} />
    </SportsbookThemeContextProvider>,
    { dependencies: { router, analytics } },
  );
  for (const [index, name] of opened.entries()) {
    router.router.navigate(name);
    await expect.poll(() => router.router.getState()?.name).toBe(name);
    // Pages further down the stack stay mounted, so the second page makes the count 2. Waiting for
    // it ensures that the page has rendered, and its hook has run, before the logout.
    await expect.poll(() => screen.getByText('A page', { exact: true }).elements().length).toBe(index + 1);
  }

  store.dispatch(accountActions.logout());
  // The top of the stack is met first, hence the reverse order. The copy keeps `reverse` from
  // changing the table's own row.
  for (const name of [...left].reverse()) {
    // A poll would pass too early where the expected page is on top already, as support is in the
    // first row; the pause leaves time for a wrong closing to show.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(router.router.getState()?.name).toBe(name);
    router.goBackWithinSite();
  }
  // This also proves that pages underneath are gone: in the first row, a verification page still
  // lying below support would be the current one now.
  await expect.poll(() => router.router.getState()?.name).toBe(HOME);
});
