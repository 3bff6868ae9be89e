import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { rootReducer } from '#/app/store/rootReducer';
import { endStart } from '#/navigation/model/appStateSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider, useDduiScreenContext } from '../screenState/DduiScreenContext';
import type { DataDrivenUiItem } from '../screenState/screenStateTypes';
import { DduiController } from './DduiController';

const page = (items: readonly DataDrivenUiItem[]) => (
  <OnlyScreen>
    <DduiScreenProvider routeName={RouteNames.HOME}>
      <DduiController items={items} routeName={RouteNames.HOME} dataDrivenUiKey="home" />
    </DduiScreenProvider>
  </OnlyScreen>
);

const market = { component: 'MarketLayout', marketGrid: [] };
const brokenMarket = { component: 'MarketLayout', marketGrid: 'none' };
const link = { component: 'LinkRow', label: 'See all games' };

test('an item that can’t be drawn leaves the others on the page', async () => {
  const dependencies = { featureFlags: createTestFlags() };
  const { screen } = await renderInApp(page([brokenMarket, link]), { dependencies });
  await expect.element(screen.getByText('See all games')).toBeVisible();
});

test('what stands below the first market follows when the app has started', async () => {
  const { appState } = rootReducer(undefined, { type: 'start' });
  const { screen, store } = await renderInApp(page([{ ...link, label: 'Live' }, market, link]), {
    state: { appState },
    dependencies: { featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText('Live')).toBeVisible();
  expect(screen.getByText('See all games').query()).toBeNull();
  store.dispatch(endStart());
  await expect.element(screen.getByText('See all games')).toBeVisible();
});

test('a shortcut may lead to a web address alone', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const url = 'https://www.facebook.com/sportsbook';
  const icon = { src: 'casino', srcType: 'component' };
  const items = [{ component: 'PopNav', items: [{ label: 'Follow us', icon, route: { routeParams: { url } } }] }];
  const { screen } = await renderInApp(page(items), {
    dependencies: { featureFlags: createTestFlags(), analytics: { log: () => undefined } },
  });
  await screen.getByRole('link', { name: 'Follow us' }).click();
  expect(openURL).toHaveBeenCalledWith(url);
});

test('a shortcut to a deposit doesn’t have a bet placed with it', async () => {
  const routeParams = { title: 'Add funds', betNowSource: 'main_betslip', betKey: ['1'] };
  const icon = { src: 'casino', srcType: 'component' };
  const items = [
    { component: 'PopNav', items: [{ label: 'Your prize', icon, route: { name: 'deposit', routeParams } }] },
  ];
  const { screen, navigate } = await renderInApp(page(items), {
    dependencies: { featureFlags: createTestFlags(), analytics: { log: () => undefined } },
  });
  await screen.getByRole('link', { name: 'Your prize' }).click();
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual(['deposit', { title: 'Add funds' }]);
});

test('prices and scores are asked for as their rows come into view', async () => {
  const games = Array.from({ length: 100 }, (_, index) => index + 1);
  const rows = games.map((eventId) => ({
    component: 'MarketLayout',
    id: `game-${eventId}`,
    eventId,
    marketLayoutType: 'GAMELINES',
    marketRows: [{ marketLabelProps: { label: `Team ${eventId}`, textVariant: 'body' } }],
    marketGrid: [[{ marketId: `1.${eventId}`, selectionId: 7 }]],
  }));
  const tab = {
    id: 'live',
    label: 'Live',
    eventIds: games,
    marketIds: games.map((eventId) => `1.${eventId}`),
    content: [{ component: 'Column', children: rows.slice(0, 1) }, ...rows.slice(1)],
  };
  function ShowTab() {
    const { dispatch } = useDduiScreenContext();
    const payload = { tabBarData: { tabs: [tab] }, tabBarIndex: 0 };
    return <button onClick={() => dispatch({ type: 'receiveTabBarDataAction', payload })}>Show</button>;
  }
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <DduiScreenProvider routeName={RouteNames.LIVE}>
        <ShowTab />
        <DduiController items={[link]} routeName={RouteNames.LIVE} dataDrivenUiKey="live" />
      </DduiScreenProvider>
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        analytics: { log: () => undefined, getCurrentScreenParams: () => undefined, setScreenParams: () => undefined },
      },
    },
  );
  const asked = () => {
    const { markets, liveEvents } = store.getState().interestedPollingData;
    return { markets: Object.values(markets).flat(), games: Object.values(liveEvents).flat() };
  };
  await screen.getByText('Show').click();
  await expect.element(screen.getByText('Team 1', { exact: true })).toBeVisible();
  await expect.poll(asked).toMatchObject({
    markets: expect.arrayContaining(['1.1', '1.9']),
    games: expect.arrayContaining([1, 9]),
  });
  expect(asked().markets.length).toBeLessThan(50);

  const list = [...document.querySelectorAll('*')].find(({ scrollHeight }) => scrollHeight > 5000);
  for (let step = 0; step < 20; step += 1) {
    list?.scrollBy(0, 200);
    await new Promise((resolve) => setTimeout(resolve, 30));
  }
  await expect.poll(() => asked().markets).not.toContain('1.1');
  expect(asked().markets.length).toBeLessThan(50);
  expect(asked().games.length).toBeLessThan(80);
});
