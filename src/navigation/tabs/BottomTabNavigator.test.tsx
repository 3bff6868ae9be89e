/*
 * Runs the tab navigator against a routing that answers any name with a page of text, so that the
 * tests can see which page shows, which scroll requests go out and which screens load ahead.
 * `openTabs` builds a new routing and app from the store's initial state each time. `preloaded`
 * and the scroll service are shared by the tests, which therefore empty the list before reading it
 * and end their subscriptions.
 */
import '#/shell/testAndroidShell';
import '#/testing/withPages';
import { NavigationContainer } from '@react-navigation/native';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { appStateActions } from '../model/appStateSlice';
import { createAppRouting } from '../stacks/appRouting';
import { BottomTabNavigator } from './BottomTabNavigator';
import { scrollToTopService } from './scrollToTopService';
import { findTab } from './tabRoutes';

/**
 * The order counts: the first tab is the one the app opens with, and the preload test expects the
 * pages in this order.
 */
const names = [RouteNames.HOME_TAB, RouteNames.ALL_SPORTS_TAB, RouteNames.MY_BETS_TAB, RouteNames.CASINO_TAB];
const start = rootReducer(undefined, { type: 'start' });

const preloaded: string[] = [];

async function openTabs(selectionCount = 0, tabs: string[] = names) {
  const nativeAppRouting = createAppRouting();
  // `preload` loads nothing and only notes the name, which makes the order of loading readable.
  nativeAppRouting.addRouteComponentHandler(({ name }) =>
    Object.assign(() => <Text>{`page of ${name}`}</Text>, { preload: async () => preloaded.push(name) }),
  );
  // The label equals the tab's route name, by which `press` finds it. Other names fall back to the
  // default options.
  nativeAppRouting.addRouteConfigHandler(({ name }) => (name.endsWith('-tab') ? { tabBarLabel: name } : undefined));
  const app = await renderInApp(
    <NavigationContainer>
      <BottomTabNavigator />
    </NavigationContainer>,
    {
      state: { ...start, betslip: { ...start.betslip, selectionCount } },
      dependencies: {
        nativeAppRouting,
        nativeBottomTabs: tabs.flatMap((name) => findTab(name) ?? []),
        featureFlags: { get: () => true },
      },
    },
  );
  return {
    ...app,
    press: (tab: string) => app.screen.getByRole('tab', { name: tab }).click(),
  };
}

test('each tab keeps its own pages; a second press asks the list for its top', async () => {
  const requests: string[] = [];
  const subscription = scrollToTopService.getScrollRequests().subscribe((name) => requests.push(name));
  const { screen, press, navigate, log } = await openTabs();
  await expect.element(screen.getByText('page of home', { exact: true })).toBeVisible();

  // The navigator counts the first tab as pressed from the start, so this one press already asks
  // for the top. The request names the page, not the tab.
  await press(RouteNames.HOME_TAB);
  await press(RouteNames.MY_BETS_TAB);
  await expect.element(screen.getByText('page of my-bets')).toBeVisible();
  expect(requests).toEqual([RouteNames.HOME]);

  // This tab brings its own press handler, which goes to the router in place of switching tabs.
  // The press is logged before that.
  await press(RouteNames.CASINO_TAB);
  expect(navigate).toHaveBeenCalledExactlyOnceWith(RouteNames.CASINO, {}, { overTabs: true });
  await expect.element(screen.getByText('page of my-bets')).toBeVisible();
  expect(log).toHaveBeenLastCalledWith(
    expect.anything(),
    expect.objectContaining({ destinationScreenName: RouteNames.CASINO, module: 'mobile_bottom_nav' }),
  );

  // The casino press left the last pressed tab as it was, so My Bets counts as pressed twice in a
  // row.
  await press(RouteNames.MY_BETS_TAB);
  expect(requests).toEqual([RouteNames.HOME, RouteNames.MY_BETS]);
  subscription.unsubscribe();
});

test('the home page is asked for its top in a tab of another name, too', async () => {
  const requests: string[] = [];
  const subscription = scrollToTopService.getScrollRequests().subscribe((name) => requests.push(name));
  const { press } = await openTabs(0, [RouteNames.EXPLORE_TAB, RouteNames.MY_BETS_TAB]);
  await press(RouteNames.EXPLORE_TAB);
  expect(requests).toEqual([RouteNames.HOME]);
  subscription.unsubscribe();
});

test('the code of a game, its bets and the tabs loads before anybody presses them', async () => {
  // Emptied in place, since earlier tests have pushed to the same array.
  preloaded.length = 0;
  await openTabs();
  const { EVENT, BETSLIP, BET_PLACEMENT, OBP_BET_PLACEMENT, SHARE_BET, HOME, ALL_SPORTS, MY_BETS, CASINO } = RouteNames;
  const bets = [BETSLIP, BET_PLACEMENT, OBP_BET_PLACEMENT, SHARE_BET];
  await expect.poll(() => preloaded, { timeout: 5000 }).toEqual([EVENT, ...bets, HOME, ALL_SPORTS, MY_BETS, CASINO]);
});

test('the quick-action panel stands above the tab bar while the betslip holds a selection', async () => {
  handInParts({ QuickActionContainer: () => <Text style={{ height: 80, backgroundColor: 'gold' }}>Place bet</Text> });
  const { screen, store } = await openTabs(1);
  const panel = screen.getByText('Place bet');
  // The panel's place depends on the measured height of the bar and on its slide, so it settles
  // some time after the first render.
  await vi.waitFor(() => {
    const bar = screen.getByText(RouteNames.HOME_TAB, { exact: true }).element().getBoundingClientRect();
    expect(panel.element().getBoundingClientRect().bottom).toBeLessThan(bar.top);
  });
  store.dispatch(appStateActions.setUIConfig({ hideTabBar: true }));
  await expect.element(screen.getByText(RouteNames.HOME_TAB, { exact: true })).not.toBeVisible();
});
