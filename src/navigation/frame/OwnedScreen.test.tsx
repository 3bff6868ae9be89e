import '#/testing/withPages';
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import type { Dependencies } from '#/app/dependencies';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { RouteNames } from '#/config/routes/routeNames';
import { createTestStorage } from '#/config/storage/testStorage';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook/SportsbookThemeContextProvider';
import { renderInApp } from '#/testing/renderInApp';
import { createRouter } from '../router/createRouter';
import { OwnedScreen } from './OwnedScreen';
import { screenLayout } from './screenLayout';

const { HOME, VERIFICATION, SHARE_BET, SUPPORT, PROMOTIONS_QUORVEL_PRO_CHECKOUT: SHOP } = RouteNames;
const Stack = createNativeStackNavigator();

const logIn = (userId: string) =>
  [
    accountActions.setSessionDetails({ token: userId, created: null }),
    accountActions.setUserDetails({ userId }),
  ] as const;

/** Screens that open one over the other, as a customer does it. Those that are there are listed with their number. */
async function openPages(names: readonly string[]) {
  let count = 0;
  const there = new Set<string>();
  function Page({ route: { name }, navigation }: NativeStackScreenProps<ParamListBase>) {
    const [entry] = useState(() => `${name} ${(count += 1)}`);
    useLayoutEffect(() => navigation.setOptions({ title: entry }), [navigation, entry]);
    useEffect(() => {
      there.add(entry);
      return () => void there.delete(entry);
    }, [entry]);
    return <Text>{name}</Text>;
  }
  const analytics = { log: vi.fn(), registerNativeNavigationInstrumentation: vi.fn() };
  const router = createRouter({
    createRootScreen: () => (
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name={HOME}>{() => null}</Stack.Screen>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    ),
    routes: [],
    interceptNavigation: () => undefined,
    idForCurrentRoute: () => () => '',
    urlToInternalNavigation: () => () => null,
    getDependencies: () => ({ analytics }) as unknown as Dependencies,
    getTabStacks: () => new Map(),
  });
  const { store } = await renderInApp(
    <SportsbookThemeContextProvider cookies={{ set: () => undefined }} storage={createTestStorage()}>
      <router.RouterComponent onRouterReady={() => undefined} />
    </SportsbookThemeContextProvider>,
    { dependencies: { router, analytics } },
  );
  for (const action of logIn('ann')) store.dispatch(action);
  for (const [index, name] of names.entries()) {
    router.router.navigate(name);
    await expect.poll(() => there.size).toBe(index + 1);
  }
  return { store, router, list: () => [...there].sort().join(', ') };
}

test('of a customer’s screens some end with the session, some wait for them, and all others start anew for the next one', async () => {
  const { store, router, list } = await openPages([VERIFICATION, SHARE_BET, SUPPORT, SHOP]);
  store.dispatch(accountActions.logout());
  await expect.poll(list).toBe(`${SHOP} 4, ${SUPPORT} 3`);

  const [session, customer] = logIn('ann');
  store.dispatch(session);
  // It may be anybody.
  await expect.poll(list).toBe(`${SUPPORT} 3`);
  store.dispatch(customer);
  await expect.poll(list).toBe(`${SHOP} 5, ${SUPPORT} 3`);

  store.dispatch(accountActions.logout());
  for (const action of logIn('bob')) store.dispatch(action);
  await expect.poll(list).toBe(`${SUPPORT} 6`);
  expect(router.router.getState()?.name).toBe(SUPPORT);
  await expect.poll(() => document.title).toBe(`${SUPPORT} 6`);
});

test('a page that needs a session leads to the log-in, but not while its customer is looked for', async () => {
  const { screen, store, navigate } = await renderInApp(
    <OwnedScreen route={{ key: 'only', name: VERIFICATION }}>
      <Text>Your documents</Text>
    </OwnedScreen>,
  );
  store.dispatch(accountActions.setLoggedOut({ isCustomerAwaited: true }));
  await expect.element(screen.getByText('Your documents')).toBeVisible();
  expect(navigate).not.toHaveBeenCalled();
  store.dispatch(accountActions.setLoggedOut({ isCustomerAwaited: false }));
  await expect.poll(() => navigate.mock.lastCall).toEqual([RouteNames.LOGIN]);
});

test('a screen that a browser’s history brings back is still its first customer’s, however often', async () => {
  async function isThereFor(userId: string) {
    const { screen } = await renderInApp(
      <OwnedScreen route={{ key: 'order', name: SHOP }}>
        <Text>Your order</Text>
      </OwnedScreen>,
      {
        state: logIn(userId).reduce<RootState | undefined>(rootReducer, undefined),
        dependencies: { router: { closeScreen: vi.fn() } },
      },
    );
    const isThere = screen.getByText('Your order').elements().length > 0;
    await screen.unmount();
    return isThere;
  }
  expect(await isThereFor('ann')).toBe(true);
  expect(await isThereFor('bob')).toBe(false);
  expect(await isThereFor('bob')).toBe(false);
  expect(await isThereFor('ann')).toBe(true);
});

test('who comes back to a page that needs a session is asked to log in', async () => {
  const router = { closeScreen: vi.fn(), router: { navigate: vi.fn() } };
  const open = (state?: RootState) =>
    renderInApp(
      <OwnedScreen route={{ key: 'documents', name: VERIFICATION }}>
        <Text>Your documents</Text>
      </OwnedScreen>,
      { state, dependencies: { router } },
    );
  const { screen } = await open(logIn('ann').reduce<RootState | undefined>(rootReducer, undefined));
  await screen.unmount();

  const { store } = await open();
  store.dispatch(accountActions.setLoggedOut({ isCustomerAwaited: false }));
  await expect.poll(() => router.router.navigate.mock.lastCall).toEqual([RouteNames.LOGIN]);
  expect(router.closeScreen).not.toHaveBeenCalled();
  for (const action of logIn('bob')) store.dispatch(action);
  await expect.poll(() => router.closeScreen.mock.lastCall).toEqual(['documents']);
});
