import '#/testing/withPages';
import { Pressable, Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import type { Dependencies } from '#/app/dependencies';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { createTestStorage } from '#/config/storage/testStorage';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook/SportsbookThemeContextProvider';
import { renderInApp } from '#/testing/renderInApp';
import { idForCurrentRoute } from '../model/routeId';
import { createRouter } from '../router/createRouter';
import { useWayBack } from '../router/useWayBack';
import { useWhenLeft } from '../router/useWhenLeft';
import { getRoutes } from '../routes/pageTable';
import { createAppRouting } from '../stacks/appRouting';
import { MainStackNavigator } from '../stacks/MainStackNavigator';
import { findTab } from '../tabs/tabRoutes';
import { getTabStacks } from '../tabs/tabStacks';
import { WebFrame } from './WebFrame';

const sizes = {
  bottomTabBarHeight: 49,
  smartAppBannerHeight: 60,
  topNavBarHeight: 72,
  xSellHeight: 40,
  alertBannerHeight: 40,
};
const tabs = [RouteNames.HOME_TAB, RouteNames.MY_BETS_TAB].flatMap((name) => findTab(name) ?? []);

async function openSite(width: number) {
  await page.viewport(width, 800);
  const nativeAppRouting = createAppRouting();
  const left: string[] = [];
  nativeAppRouting.addRouteComponentHandler(
    ({ name }) =>
      function Page() {
        const goBack = useWayBack();
        useWhenLeft(() => left.push(name));
        return (
          <>
            <Text>page {name}</Text>
            {goBack && <Pressable role="button" aria-label={`close ${name}`} onPress={goBack} />}
          </>
        );
      },
  );
  nativeAppRouting.addRouteConfigHandler(() => ({ headerShown: false, animation: 'none' }));
  const analytics = { log: vi.fn(), setScreenParams: vi.fn(), registerNativeNavigationInstrumentation: vi.fn() };
  const router = createRouter({
    createRootScreen: () => (
      <WebFrame>
        <MainStackNavigator />
      </WebFrame>
    ),
    routes: getRoutes(),
    interceptNavigation: () => undefined,
    idForCurrentRoute,
    urlToInternalNavigation: () => () => null,
    getDependencies: () => ({ analytics }) as unknown as Dependencies,
    getTabStacks: () => getTabStacks(tabs),
  });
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
        featureFlags: createTestFlags({}),
        smallScreenStaticSizes: sizes,
        largeScreenStaticSizes: sizes,
      },
    },
  );
  const panel = screen.getByRole('complementary', { name: 'Betslip' });
  return {
    router,
    panel,
    /** The screens that the customer has left. */
    left,
    open: (name: string) => router.router.navigate(name),
    shows: (name: string) => expect.element(screen.getByText(`page ${name}`, { exact: true })).toBeVisible(),
    panelShows: (name: string) => expect.element(panel.getByText(`page ${name}`, { exact: true })).toBeVisible(),
  };
}
afterEach(() => page.viewport(390, 844));

test('in a wide window the betslip opens beside the page, and both go their own ways', async () => {
  const { router, panel, open, shows, panelShows } = await openSite(1024);
  await shows('home');
  await panelShows('betslip');
  expect(panel.element().getBoundingClientRect()).toMatchObject({ left: 1024 - 375, top: 112, bottom: 800 });
  await expect.element(panel.getByRole('button')).not.toBeInTheDocument();

  open(RouteNames.ROUND_ROBIN);
  open(RouteNames.BET_PLACEMENT);
  await panelShows('bet-placement');
  expect(router.router.isActive(RouteNames.BET_PLACEMENT)).toBe(true);
  open(RouteNames.MY_BETS);
  await shows('my-bets');
  await panelShows('bet-placement');
  router.leaveBetslip();
  await panelShows('betslip');
  await shows('my-bets');
  expect(router.router.getState()?.name).toBe(RouteNames.MY_BETS);
});

test('a window that is resized takes what is open of the betslip along, and the way back from it', async () => {
  const { router, panel, left, open, shows, panelShows } = await openSite(800);
  await shows('home');
  open(RouteNames.BETSLIP);
  await shows('betslip');
  open(RouteNames.ROUND_ROBIN);
  await shows('round-robin');
  await page.viewport(1200, 800);
  await panelShows('round-robin');
  await shows('home');
  await page.viewport(800, 800);
  await expect.element(panel).not.toBeInTheDocument();
  await shows('round-robin');
  expect(left).not.toContain(RouteNames.ROUND_ROBIN);
  router.goBackWithinSite();
  await shows('betslip');
  expect(left).toContain(RouteNames.ROUND_ROBIN);
  router.goBackWithinSite();
  await shows('home');
});

test('the browser’s history brings nothing of the betslip back over the page beside it', async () => {
  const { open, shows, panelShows } = await openSite(800);
  await shows('home');
  open(RouteNames.BETSLIP);
  await shows('betslip');
  history.back();
  await shows('home');
  await page.viewport(1200, 800);
  await panelShows('betslip');
  history.forward();
  await expect.poll(() => location.pathname).toBe('/');
  await shows('home');
});
