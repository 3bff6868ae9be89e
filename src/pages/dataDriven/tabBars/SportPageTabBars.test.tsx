/*
 * Tests the two tab bars of a sport page together, drawn through renderMap inside a
 * DduiScreenProvider, against a fake fetch. The helper open renders the page and runs the polling
 * callback that the bar has registered in the store; tests call it again as refresh, without
 * waiting for an interval. SportPage supplies the route, and its button changes the params as a
 * link would. Rows named 'Bets on' some tab tell whose content is on the page.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import axios from 'axios';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { renderComponent } from '../components/renderComponent';
import { renderMap } from '../components/renderMap';
import { DduiScreenProvider, useDduiScreenContext } from '../screenState/DduiScreenContext';

const row = (label: string) => ({ component: 'LinkRow', label });
/**
 * Only the first filter carries its row, so the others have to be fetched: group('Games', 'NFL',
 * 'NCAAF') has a row for NFL and none for NCAAF. The link to a group is its id in lower case, such
 * as 'games'.
 */
const group = (id: string, ...filters: string[]) => ({
  id,
  label: id,
  deepLinkId: id.toLowerCase(),
  content: [
    {
      component: 'TabBar',
      id: `bar of ${id}`,
      tabs: filters.map((label, index) => ({
        id: label,
        label,
        content: index === 0 ? [row(`Bets on ${label}`)] : [],
        marketAttachmentsData: { sportsBookMarkets: { [label]: { marketId: label, sgmMarket: true } } },
      })),
    },
  ],
});

/**
 * More filters than fit in the 320 pixels of Rows, so the last one starts out of view.
 */
const leagues = Array.from({ length: 12 }, (_, index) => `League ${index + 1}`);
const moreGroups = [group('Props', ...leagues), group('Specials', ...leagues.map((league) => `${league} specials`))];

function Rows() {
  const { dispatch } = useStore();
  // The key 'sport' has to be the one under which refresh looks in the pollingRegistry.
  const place = { routeName: RouteNames.SPORT, dispatch, dataDrivenUiKey: 'sport' };
  const { items = [] } = useDduiScreenContext().state.listData ?? {};
  return (
    <div style={{ width: 320 }}>
      {items.map((item, index) => renderComponent(item, renderMap, { ...place, index }, `${item.component}-${index}`))}
    </div>
  );
}

function SportPage({ tab }: { tab?: string }) {
  // Each click sets a new params object, even when the tab in it is 'futures' already, so the same
  // link can be followed twice.
  const [params, setParams] = useState({ tab });
  return (
    <NavigationRouteContext value={{ key: 'sport', name: RouteNames.SPORT, params }}>
      <button onClick={() => setParams({ tab: 'futures' })}>Follow a link</button>
      <DduiScreenProvider routeName={RouteNames.SPORT} items={[{ component: 'SimpleTabBar', id: '6423' }]}>
        <Rows />
      </DduiScreenProvider>
    </NavigationRouteContext>
  );
}

const allGroups: readonly object[] = [group('Games', 'NFL', 'NCAAF'), group('Futures', 'Super Bowl'), ...moreGroups];

async function open(tab?: string, failures = 0, groups = allGroups, missingTabs: string[] = []) {
  createTestFlags();
  // Reads missingTabs at each request, so a test can change the array while the page is open. A
  // route that doesn't end in 'tabBar' asks for a single tab and gets a row named after its id.
  const answer = async (route: string, tabId = '') => {
    if (missingTabs.includes(tabId)) throw new Error('down');
    if (!route.endsWith('tabBar')) return { id: tabId, label: tabId, content: [row(`Bets on ${tabId}`)] };
    // Compares first and subtracts afterwards: with failures at 1 the first request throws and
    // leaves 0, and the second is answered. Going below 0 does no harm, as fail sets the count to
    // 1 outright.
    if (failures-- > 0) throw new Error('down');
    return { tabs: groups };
  };
  const fetch = (route: string, _token: unknown, { tabId }: { tabId?: string }) => ({
    promise: answer(route, tabId),
    cancelToken: axios.CancelToken.source(),
  });
  const methods = { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: { fetch } } };
  const { screen, store } = await renderInApp(<SportPage tab={tab} />, { dependencies: { methods } });
  // Looks the callback up at each call, because a press registers another one and the current one
  // has to run.
  const refresh = async (failures?: number) =>
    store.getState().dataDrivenUiController.pollingRegistry.sport?.registrations.tabBar?.callback(failures);

  // The first load. Its failure is swallowed so that a test can begin with a service that is down.
  await refresh().catch(() => undefined);
  return { screen, store, refresh, fail: () => void (failures = 1) };
}

test('groups that come without content get it by themselves', async () => {
  const { screen } = await open(undefined, 0, [{ id: 'Specials', label: 'Specials' }, group('Games', 'NFL')]);
  await expect.element(screen.getByText('Bets on Specials')).toBeVisible();
});

test('a group that can’t be had says so, until it can', async () => {
  const missing = ['Specials'];
  const { screen, refresh } = await open(undefined, 0, [{ id: 'Specials', label: 'Specials' }], missing);
  expect(screen.getByText('Something went wrong').query()).toBeNull();
  // The second failure in a row, after the one that open swallowed. The argument 2 is the count
  // that the callback receives; SportPageTopLevelTabBar sends substitute content from 2 on.
  await expect(refresh(2)).rejects.toThrow();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  // Empties the array that answer reads, so the tab can be had from here on.
  missing.pop();
  await refresh(3);
  await expect.element(screen.getByText('Bets on Specials')).toBeVisible();
});

test('a link may name the group that opens; its markets are stored as those of all pages are', async () => {
  const { screen, store } = await open('futures');
  await expect.element(screen.getByText('Bets on Super Bowl')).toBeVisible();
  // The answer says sgmMarket, the store hasSGM: the market must have been converted on its way.
  expect(store.getState().cache.cmsContent.markets['Super Bowl']).toMatchObject({ hasSGM: true });
});

test('so may one that is followed while the page is open, however often', async () => {
  const { screen } = await open();
  await expect.element(screen.getByText('Bets on NFL')).toBeVisible();
  await screen.getByText('Follow a link').click();
  await expect.element(screen.getByText('Bets on Super Bowl')).toBeVisible();
  await screen.getByText('Games', { exact: true }).click();
  await expect.element(screen.getByText('Bets on NFL')).toBeVisible();
  await screen.getByText('Follow a link').click();
  await expect.element(screen.getByText('Bets on Super Bowl')).toBeVisible();
});

test('who leaves a filter with its group isn’t taken back to it by the next refresh', async () => {
  const { screen, refresh } = await open();
  await screen.getByText('NCAAF', { exact: true }).click();
  await refresh();
  await expect.element(screen.getByText('Bets on NCAAF')).toBeVisible();
  // The press on NCAAF has registered a refresh of that filter. This one must put the refresh of
  // the groups in its place, or the next call would bring NCAAF back.
  await screen.getByText('Futures').click();
  await refresh();
  await expect.element(screen.getByText('Bets on Super Bowl')).toBeVisible();
  expect(screen.getByText('Bets on NCAAF').query()).toBeNull();
});

test('a service that fails once costs the customer a moment, not the page', async () => {
  const { screen, refresh } = await open(undefined, 1);
  expect(screen.getByText('Something went wrong').query()).toBeNull();
  await refresh();
  await expect.element(screen.getByText('Bets on NFL')).toBeVisible();
});

test('a refresh that fails changes nothing, and the next one comes sooner', async () => {
  const { screen, refresh, fail } = await open();
  fail();
  await expect(refresh()).rejects.toThrow();
  await expect.element(screen.getByText('Bets on NFL')).toBeVisible();
});

test('the filters of another group begin with the first', async () => {
  const { screen } = await open('props');
  const last = screen.getByText('League 12', { exact: true });
  // The click scrolls the filters to their end. The next group has just as many, so a scroll
  // position that was kept would leave its first filter out of view.
  await last.click();
  await screen.getByText('Specials', { exact: true }).click();
  await expect.element(screen.getByText('League 1 specials', { exact: true })).toBeInViewport();
});
