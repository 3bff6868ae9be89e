import '#/shell/testAndroidShell';
import '#/testing/withPages';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { AnalyticsTabsModuleKey } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { createTestStorage } from '#/config/storage/testStorage';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook/SportsbookThemeContextProvider';
import { renderInApp } from '#/testing/renderInApp';
import { NativeTabBar } from '../contentTabs/NativeTabBar';
import { idForCurrentRoute } from '../model/routeId';
import { getRoutes } from '../routes/pageTable';
import { createAppRouting } from '../stacks/appRouting';
import { MainStackNavigator } from '../stacks/MainStackNavigator';
import { findTab } from '../tabs/tabRoutes';
import { getTabStacks } from '../tabs/tabStacks';
import { createRouter } from './createRouter';
import type { GlobalRouterState } from './routerTypes';
import { useScreenRouteKey, useScreenRouteParams } from './screenRoute';

const { HOME_TAB, ALL_SPORTS_TAB, MY_BETS_TAB, PROMOS_TAB } = RouteNames;
const tabNames: RouteName[] = [HOME_TAB, ALL_SPORTS_TAB, MY_BETS_TAB, PROMOS_TAB];
const tabs = tabNames.flatMap((name) => findTab(name) ?? []);

async function openApp({
  isTabDrawnWhenOpened = false,
  below,
}: { isTabDrawnWhenOpened?: boolean; below?: ReactNode } = {}) {
  const nativeAppRouting = createAppRouting();
  const removed: string[] = [];
  const keys = new Map<string, string>();
  nativeAppRouting.addRouteComponentHandler(
    ({ name }) =>
      function Page() {
        const { eventName, customPageId } = useScreenRouteParams();
        const navigation = useNavigation();
        keys.set(name, useScreenRouteKey());
        useEffect(() => navigation.addListener('beforeRemove', () => removed.push(name)), [navigation]);
        return (
          <>
            <Text>{['page', name, eventName, customPageId].filter(Boolean).join(' ')}</Text>
            {name === RouteNames.MY_BETS && below}
          </>
        );
      },
  );
  nativeAppRouting.addRouteConfigHandler(({ name }) => ({ tabBarLabel: name, headerShown: false, animation: 'none' }));
  const analytics = { log: vi.fn(), setScreenParams: vi.fn(), registerNativeNavigationInstrumentation: vi.fn() };
  const router = createRouter({
    createRootScreen: () => <MainStackNavigator />,
    routes: getRoutes(),
    interceptNavigation: () => undefined,
    idForCurrentRoute,
    urlToInternalNavigation: () => () => null,
    getDependencies: () => ({ analytics }) as unknown as Dependencies,
    getTabStacks: () => getTabStacks(tabs),
  });
  const published: string[] = [];
  router.router.subscribe(({ route }: GlobalRouterState) => published.push(route.name));
  const { screen } = await renderInApp(
    <SportsbookThemeContextProvider cookies={{ set: () => undefined }} storage={createTestStorage()}>
      <router.RouterComponent onRouterReady={() => undefined} />
    </SportsbookThemeContextProvider>,
    {
      dependencies: {
        router,
        analytics,
        nativeAppRouting,
        nativeBottomTabs: tabs,
        featureFlags: { get: () => isTabDrawnWhenOpened },
      },
    },
  );
  return {
    router,
    analytics,
    published,
    /** The screens that were told that they go. */
    removed,
    closeScreen: (name: RouteName) => router.closeScreen(keys.get(name) ?? ''),
    press: (tab: string) => screen.getByRole('tab', { name: tab }).click(),
    sees: (text: string) => expect.element(screen.getByText(text, { exact: true })).toBeVisible(),
  };
}

test('a page that a link opened in a tab and that the customer has left stays away', async () => {
  const { router, press, sees, published, removed } = await openApp();
  await sees('page home');
  router.router.navigate(RouteNames.BETSLIP);
  await sees('page betslip');
  router.router.navigate(RouteNames.EVENT, { eventName: 'a-v-b-1' });
  await sees('page event a-v-b-1');
  expect(removed).toEqual([RouteNames.BETSLIP]);
  router.goBackWithinSite();
  await sees('page home');
  await press(RouteNames.MY_BETS_TAB);
  await sees('page my-bets');
  await press(RouteNames.HOME_TAB);
  await sees('page home');
  expect(published).toEqual(['home', 'betslip', 'event', 'home', 'my-bets', 'home']);
});

test('a screen can be closed while the customer is in another tab', async () => {
  const { router, press, sees, closeScreen } = await openApp();
  router.router.navigate(RouteNames.EVENT, { eventName: 'a-v-b-1' });
  await sees('page event a-v-b-1');
  await press(RouteNames.MY_BETS_TAB);
  await sees('page my-bets');
  closeScreen(RouteNames.EVENT);
  await press(RouteNames.HOME_TAB);
  await sees('page home');
});

test('a swap for a screen over the tabs leaves the tabs in place', async () => {
  const { router, sees } = await openApp();
  await sees('page home');
  router.router.navigate(RouteNames.CUSTOM_CMS_PAGE, { customPageId: 'nba' });
  router.router.navigate(RouteNames.CUSTOM_CMS_PAGE, { customPageId: 'nfl' });
  await sees('page navigation nfl');
  router.router.navigate(RouteNames.SEARCH, {}, { replace: true });
  await sees('page search');
  router.goBackWithinSite();
  await sees('page navigation nba');
});

test('a promotion opens over a tab that has no place for it, and closes back to it', async () => {
  const { router, press, sees, published } = await openApp();
  await press(RouteNames.MY_BETS_TAB);
  await sees('page my-bets');
  router.router.navigate(RouteNames.PROMOTION_DETAILS, { promoCode: 'KICKOFF' });
  await sees('page promotion-details');
  router.goBackWithinSite();
  await sees('page my-bets');
  router.router.navigate(RouteNames.PROMOTIONS);
  router.router.navigate(RouteNames.PROMOTION_DETAILS, { promoCode: 'KICKOFF' });
  await sees('page promotion-details');
  router.goBackWithinSite();
  await sees('page promotions');
  expect(published.slice(1)).not.toContain('home');
});

test('the tab of promotions opens them over all tabs, also from one that can show them', async () => {
  const { router, press, sees, removed } = await openApp();
  await press(RouteNames.PROMOS_TAB);
  await sees('page promotions');
  router.router.navigate(RouteNames.EVENT, { eventName: 'a-v-b-1' });
  await sees('page event a-v-b-1');
  expect(removed).toEqual([RouteNames.PROMOTIONS]);
});

test('what a listener asks for comes after the move that it was told of', async () => {
  const { router, sees, published } = await openApp();
  await sees('page home');
  router.router.subscribe(({ route }) => {
    if (route.name === RouteNames.BETSLIP) router.router.navigate(RouteNames.BETSLIP);
    if (route.name === RouteNames.TEASERS) router.router.navigate(RouteNames.ROUND_ROBIN, {}, { replace: true });
  });
  router.router.navigate(RouteNames.SEARCH);
  router.router.navigate(RouteNames.BETSLIP, {}, { replace: true });
  router.router.navigate(RouteNames.TEASERS);
  await sees('page round-robin');
  router.goBackWithinSite();
  await sees('page betslip');
  router.goBackWithinSite();
  await sees('page home');
  expect(published).toEqual(['home', 'search', 'betslip', 'teasers', 'round-robin', 'betslip', 'home']);
});

test('who leaves the betslip is back where they were before it, from whichever of its screens', async () => {
  const { router, sees } = await openApp();
  await sees('page home');
  router.router.navigate(RouteNames.SEARCH);
  for (const name of [RouteNames.BETSLIP, RouteNames.ROUND_ROBIN, RouteNames.BET_PLACEMENT])
    router.router.navigate(name);
  await sees('page bet-placement');
  router.leaveBetslip();
  await sees('page search');
  router.leaveBetslip();
  await sees('page search');
});

test('two moves in a row end where the second one leads, with the first behind it', async () => {
  const { router, press, sees } = await openApp();
  await press(RouteNames.MY_BETS_TAB);
  await sees('page my-bets');
  router.router.navigate(RouteNames.HOME);
  router.router.navigate(RouteNames.EVENT, { eventName: 'a-v-b-1' });
  await sees('page event a-v-b-1');
  router.goBackWithinSite();
  await sees('page home');
});

test('the current path tells which page is on screen, down to its tab', async () => {
  const { router, sees } = await openApp();
  await sees('page home');
  router.router.navigate(RouteNames.SPORT, { eventTypeName: 'ice-hockey' });
  await expect.poll(() => router.router.getState()?.path).toBe('/sports/ice-hockey');
  router.router.navigate(RouteNames.LIVE);
  router.updateTabParam('The Pulse');
  await expect.poll(() => router.router.getState()?.path).toBe('/live?tab=the-pulse');
});

test('the first page of a tab speaks for itself as soon as it is drawn, not for the page before', async () => {
  const tabBar = (
    <NativeTabBar contentKey="parlayHub.screenState" analyticsModuleKey={AnalyticsTabsModuleKey.PARLAY_HUB_TAB} />
  );
  const { analytics, press, sees, published } = await openApp({ isTabDrawnWhenOpened: true, below: tabBar });
  await sees('page home');
  await press(RouteNames.MY_BETS_TAB);
  await expect.poll(() => published).toEqual(['home', 'my-bets', 'my-bets']);
  expect(analytics.setScreenParams.mock.calls).toEqual([['tabActive', 'Next to start', RouteNames.MY_BETS]]);
});
