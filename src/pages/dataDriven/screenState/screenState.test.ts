/*
 * Drives a state holder through dispatch, as a page would, and reads back the ids of the rows in
 * order, the logged event names and the polled markets. One test calls replaceListItems directly
 * for its edge cases. Ids are chosen to tell where a row came from, so a list of ids shows which
 * tab, pill or section is open.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { createScreenStateHolder } from './createScreenStateHolder';
import { initializeScreenState } from './initialStates';
import { replaceListItems } from './listData';
import type { DataDrivenUiItem, TabRecord } from './screenStateTypes';

// The polling expectations need this flag: without it selectPill returns before it narrows the
// market ids to the pill.
beforeEach(() => void createTestFlags({ [Flag.PLIM_ONLY_POLL_MARKETS_FOR_SELECTED_PILL]: true }));

const row = (id: string): DataDrivenUiItem => ({ component: 'LinkRow', id });
/**
 * Row and market carry the pill's id, so what is shown and what is polled can be checked
 * separately.
 */
const pill = (id: string) => ({ id, label: id, content: [row(`row of ${id}`)], marketIds: [`market of ${id}`] });
const pillBar = (...ids: string[]): DataDrivenUiItem => ({ component: 'PillBar', id: 'pills', items: ids.map(pill) });
/**
 * Left out, isCollapsedByDefault counts as closed.
 */
const section = (id: string, isCollapsedByDefault?: boolean, ...more: DataDrivenUiItem[]): DataDrivenUiItem => ({
  component: 'Collapsible',
  id,
  isCollapsedByDefault,
  content: [row(`in ${id}`), ...more],
});
/**
 * Its market is the tab's own id, which tells the tab's polling from that of a pill. Without
 * content rows the content is an empty array, not undefined.
 */
const tab = (id: string, ...content: DataDrivenUiItem[]): TabRecord => ({ id, label: id, content, marketIds: [id] });

function open(routeName: Parameters<typeof initializeScreenState>[0], ...items: DataDrivenUiItem[]) {
  const log = vi.fn();
  // The items already go through withList here, so sections that are open by default show their
  // content before any dispatch.
  const holder = createScreenStateHolder(initializeScreenState(routeName, items));
  holder.connect(
    { analytics: { log, getCurrentScreenParams: () => 'tab' }, logScreenParam: () => undefined },
    undefined,
  );
  // Spreading and destructuring the holder works because its methods use closed-over variables and
  // not "this".
  return {
    ...holder,
    // Rows without an id, such as the empty state, appear under their component name.
    ids: () => holder.getState().listData.items.map(({ id, component }) => id ?? component),
    // Taking the calls out empties the record, so each reading covers just the events since the
    // last one.
    events: () => log.mock.calls.splice(0).map(([name]) => name),
  };
}

test('a control replaces its own run and leaves what follows', () => {
  const owned = (id: string) => ({ ...row(id), metadata: { tabControlled: true } });
  const list = [row('tabs'), owned('a'), owned('b'), row('footer')];
  const idsOf = (items: DataDrivenUiItem[]) => items.map(({ id }) => id).join();
  // The run is a and b; the footer lacks the flag and ends it.
  expect(idsOf(replaceListItems(list, 0, [row('new')], 'tabControlled', true))).toBe('tabs,new,footer');
  // The footer follows b directly, so the run is empty: the new row is inserted and nothing is
  // removed.
  expect(idsOf(replaceListItems(list, 2, [row('new')], 'tabControlled', true))).toBe('tabs,a,b,new,footer');
  expect(idsOf(replaceListItems(list, 0, [row('new')]))).toBe('tabs,new');
  // Nothing follows the footer, so the new row is appended.
  expect(idsOf(replaceListItems(list, 3, [row('new')], 'tabControlled', true))).toBe('tabs,a,b,footer,new');
});

test('sections stay open or closed over refreshes and tab changes', () => {
  const { dispatch, ids, getState } = open(RouteNames.HOME, section('a', false), section('b'), row('end'));
  expect(ids()).toEqual(['a', 'in a', 'b', 'end']);
  dispatch({ type: 'collapsibleClickAction', payload: { collapsibleId: 'collapsible-a', collapsibleIndex: 0 } });
  // Section b stood at 2 and is at 1 now, because closing a has removed its content row.
  dispatch({ type: 'collapsibleClickAction', payload: { collapsibleId: 'collapsible-b', collapsibleIndex: 1 } });
  expect(ids()).toEqual(['a', 'b', 'in b', 'end']);
  // Feeding the drawn list back must not double "in b": flagged content after a section is dropped
  // and then put in anew.
  dispatch({ type: 'receiveDataAction', payload: { data: getState().listData.items } });
  // The new document says that a is open by default, but the remembered choice wins.
  dispatch({ type: 'receiveDataAction', payload: { data: [section('a', false), section('b'), row('end')] } });
  expect(ids()).toEqual(['a', 'b', 'in b', 'end']);
});

test('a section within another loses nothing of what follows it', () => {
  const { dispatch, ids } = open(RouteNames.HOME, section('outer', false, section('inner'), row('last')), row('end'));
  expect(ids()).toEqual(['outer', 'in outer', 'inner', 'last', 'end']);
  const press = { collapsibleId: 'collapsible-inner', collapsibleIndex: 2 };
  dispatch({ type: 'collapsibleClickAction', payload: press });
  // "last" carries the same flag as inner's content, so the replacement after inner takes it out
  // too. It comes back because the content of outer is rebuilt as a whole; "end" has no flag and
  // is never part of the run.
  expect(ids()).toEqual(['outer', 'in outer', 'inner', 'in inner', 'last', 'end']);
  dispatch({ type: 'collapsibleClickAction', payload: press });
  expect(ids()).toEqual(['outer', 'in outer', 'inner', 'last', 'end']);
});

test('a tab that has nothing to show says so, until it has', () => {
  const { dispatch, ids } = open(RouteNames.HOME, row('tabs'), row('footer'));
  const receive = (...tabs: TabRecord[]) =>
    dispatch({ type: 'receiveTabBarDataAction', payload: { tabBarData: { tabs }, tabBarIndex: 0 } });
  receive(tab('one'));
  // The tab's empty array counts as nothing to show, and the placeholder lands between the bar and
  // the footer.
  expect(ids()).toEqual(['tabs', 'EmptyState', 'footer']);
  receive(tab('one', row('1')));
  // The placeholder has to belong to the tabs as well, or it would stay beside the new row.
  expect(ids()).toEqual(['tabs', '1', 'footer']);
});

test('tabs change what is shown, priced and polled; refreshes keep the pill and the other tabs', () => {
  const { dispatch, ids, events, getState } = open(RouteNames.HOME, row('tabs'), row('footer'));
  const receive = (selectedTabId: string, tabs: TabRecord[]) =>
    dispatch({ type: 'receiveTabBarDataAction', payload: { tabBarData: { tabs }, selectedTabId, tabBarIndex: 0 } });
  const polled = () => getState().interestedPollingData.marketIds;

  receive('one', [tab('one', pillBar('x', 'y'), section('s', false)), tab('two', row('2'))]);
  expect(ids()).toEqual(['tabs', 'pills', 'row of x', 's', 'in s', 'footer']);
  // The pill's market replaces the tab's own id "one", since a pill is selected.
  expect(polled()).toEqual(['market of x']);
  // The order matters: the tab view clears the pill parameters, so the pill has to report after
  // it.
  expect(events()).toEqual(['Page Tab Viewed', 'Market Filter Applied']);

  dispatch({ type: 'pillBarClickAction', payload: { selectedPillId: 'y', pillBarIndex: 1 } });
  // Pill y moves from a bar of x, y to one of w, y, and tab two comes with a count but no content.
  receive('one', [tab('one', pillBar('w', 'y')), { id: 'two', label: 'two', count: 3 }]);
  // y is still selected, and section s is gone since the new content doesn't have it.
  expect(ids()).toEqual(['tabs', 'pills', 'row of y', 'footer']);
  expect(getState().tabBarData?.tabs[1]?.count).toBe(3);
  dispatch({ type: 'tabBarClickAction', payload: { selectedTabId: 'two', tabBarIndex: 0 } });
  // Row 2 is from the first load: the refresh without content updated the count and kept the rows.
  expect(ids()).toEqual(['tabs', '2', 'footer']);
  expect(polled()).toEqual(['two']);
  dispatch({ type: 'tabBarClickAction', payload: { selectedTabId: 'one', tabBarIndex: 0 } });
  // Pill y was selected before, yet coming back by a press starts from the first pill, w.
  expect(ids()).toEqual(['tabs', 'pills', 'row of w', 'footer']);
});

test('a tab’s content stays under its bar when a section above has been opened since it was asked for', () => {
  const { dispatch, ids } = open(RouteNames.HOME, section('s'), { component: 'TabBar', id: 'tabs' }, row('footer'));
  dispatch({ type: 'collapsibleClickAction', payload: { collapsibleId: 'collapsible-s', collapsibleIndex: 0 } });
  const tabBarData = { tabs: [tab('one', row('1'))] };
  // Opening s has moved the bar from 1 to 2, while the payload still says 1. The bar is a real
  // TabBar here because findTabBar searches by that component name; at index 1 now stands "in s".
  dispatch({ type: 'receiveTabBarDataAction', payload: { tabBarData, tabBarIndex: 1 } });
  expect(ids()).toEqual(['s', 'in s', 'tabs', '1', 'footer']);
});

test('a first load without content shows placeholders in the shape of a tab', () => {
  const { dispatch, getState } = open(RouteNames.HOME, row('tabs'));
  const payload = {
    tabBarData: { tabs: [tab('one')] },
    tabBarIndex: 0,
    isInitialLoad: true,
    includeSelectedTabContent: false,
  };
  dispatch({ type: 'receiveTabBarDataAction', payload });
  // Counts just rows whose component ends in LoadingSkeleton, the same ending that
  // endWaitingAction looks for.
  expect(getState().listData.items.filter(({ component }) => component.endsWith('LoadingSkeleton'))).toHaveLength(7);
  // The tab is selected even though its content is still to come.
  expect(getState().tabBarData?.selectedTabId).toBe('one');
});

test('the tabs of a sport have tabs of their own, which start from the first', () => {
  const subTabs = {
    component: 'TabBar',
    id: 'sub',
    tabs: [tab('games', row('g')), { id: 'futures', label: 'futures' }],
  };
  const { dispatch, ids, getState } = open(RouteNames.SPORT, row('tabs'));
  const tabs = [tab('nfl', subTabs), tab('plain', row('p'))];
  dispatch({ type: 'sportPageReceiveTopLevelTabBarDataAction', payload: { tabs, tabBarIndex: 0 } });
  // One load fills two levels: the content of nfl is a bar, and the first tab of that bar puts its
  // row under it.
  expect(ids()).toEqual(['tabs', 'sub', 'g']);
  const press = { selectedTabId: 'futures', tabBarIndex: 1 };
  dispatch({ type: 'sportPageSubLevelTabBarClickAction', payload: press });
  // Futures has no content yet, so the press selects it at once while the row of games stays until
  // details arrive.
  expect([ids(), getState().subLevelTabBarData?.selectedTabId]).toEqual([['tabs', 'sub', 'g'], 'futures']);
  dispatch({ type: 'sportPageSubLevelTabBarClickAction', payload: { ...press, tabDetails: tab('futures') } });
  // Details with an empty array are an answer, unlike missing content, so the empty state replaces
  // the old row.
  expect(ids()).toEqual(['tabs', 'sub', 'EmptyState']);
  const tabDetails = tab('futures', row('f'));
  dispatch({ type: 'sportPageSubLevelTabBarClickAction', payload: { ...press, tabDetails } });
  expect(ids()).toEqual(['tabs', 'sub', 'f']);
  // A refresh brings only the first one's content.
  dispatch({ type: 'sportPageReceiveTopLevelTabBarDataAction', payload: { tabs, tabBarIndex: 0 } });
  // Compares by identity: the refresh has futures without content, and the details loaded earlier
  // must survive as the same object.
  expect(getState().subLevelTabBarData?.tabs[1]).toBe(tabDetails);
  dispatch({ type: 'sportPageTopLevelTabBarClickAction', payload: { selectedTabId: 'plain', tabBarIndex: 0 } });
  // Leaving nfl has to take away its inner bar and the row under that bar as well.
  expect(ids()).toEqual(['tabs', 'p']);
});
