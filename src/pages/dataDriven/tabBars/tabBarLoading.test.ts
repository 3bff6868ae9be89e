import axios from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { createScreenStateHolder } from '../screenState/createScreenStateHolder';
import { initializeScreenState } from '../screenState/initialStates';
import type { TabRecord } from '../screenState/screenStateTypes';
import { loadData } from './tabBarLoading';
import type { TabBarOptions } from './tabBarOptions';
import { onTabClickWithDetails } from './tabPresses';

beforeEach(() => {
  vi.useFakeTimers();
  createTestFlags();
});
afterEach(() => void vi.useRealTimers());

const tab = (id: string, ...rows: string[]): TabRecord => ({
  id,
  label: id,
  content: rows.map((row) => ({ component: 'LinkRow', id: row })),
});

function open(answers: Record<string, () => Promise<unknown>>, options: Partial<TabBarOptions> = {}) {
  const holder = createScreenStateHolder(initializeScreenState(RouteNames.HOME, [{ component: 'TabBar', id: 'bar' }]));
  const polls: { callback(): Promise<unknown> }[] = [];
  const fetch = vi.fn((route: string, _token?: string, query: { tabId?: string } = {}) => ({
    cancelToken: axios.CancelToken.source(),
    promise: withTimeLimit({
      promise: (answers[`${route} ${query.tabId ?? ''}`.trim()] ?? (() => Promise.reject(new Error('down'))))(),
    }),
  }));
  const all = {
    getDataDrivenContent: { fetch },
    screenContextDispatch: holder.dispatch,
    dispatch: ({ payload }: { payload: (typeof polls)[number] }) => void polls.push(payload),
    index: 0,
    dataDrivenUiKey: 'home',
    pollingInterval: 60,
    ...options,
  } as unknown as TabBarOptions;
  const rows = () =>
    holder
      .getState()
      .listData.items.slice(1)
      .map(({ id, component }) => id ?? component);
  return {
    all,
    fetch,
    rows,
    polls,
    state: () => holder.getState().tabBarData,
    press: (selectedTabId: string) =>
      onTabClickWithDetails(all, { selectedTabId, tabBarData: holder.getState().tabBarData }),
  };
}

test('a service that is down is asked again some times, then the page says so until the next loop brings the tabs', async () => {
  const answers: Record<string, () => Promise<object>> = {};
  const { all, fetch, rows, polls } = open(answers, { maxRequestRetryAttempts: 2, retryDelayInMs: 10_000 });
  void loadData(all, { isInitialLoad: true, tabId: 'linked' });
  await vi.advanceTimersByTimeAsync(19_999);
  expect(rows()).toContain('MarketLayoutLoadingSkeleton');
  await vi.advanceTimersByTimeAsync(1);
  expect(rows()).toEqual(['EmptyState']);
  expect(fetch.mock.calls.map(([, , query]) => query?.tabId)).toEqual(['linked', undefined, undefined]);
  await expect(polls[0]?.callback()).rejects.toThrow();
  expect([rows(), polls.length]).toEqual([['EmptyState'], 1]);
  answers['/homepage/tabs'] = async () => ({ tabs: [tab('one', 'a')] });
  await polls[0]?.callback();
  expect([rows(), polls.length]).toEqual([['a'], 2]);
});

test('nobody waits longer than 30 s for a silent service, and what comes later is shown', async () => {
  const answers: ((answer: unknown) => void)[] = [];
  const late = () => new Promise((resolve) => void answers.push(resolve));
  const { all, rows } = open({ '/homepage/tabs': late }, { maxRequestRetryAttempts: 2, retryDelayInMs: 10_000 });
  void loadData(all, { isInitialLoad: true });
  await vi.advanceTimersByTimeAsync(29_999);
  expect(rows()).toContain('MarketLayoutLoadingSkeleton');
  await vi.advanceTimersByTimeAsync(10_001);
  expect(rows()).toEqual(['EmptyState']);
  answers[1]?.({ tabs: [tab('one', 'a')] });
  await vi.advanceTimersByTimeAsync(0);
  expect(rows()).toEqual(['a']);
});

test('a first answer that can’t be shown is asked for again', async () => {
  const odd = { tabs: [{ id: 'one', content: 'odd' }] };
  const fetch = vi.fn(async (): Promise<object> => ({ tabs: [tab('one', 'a')] })).mockResolvedValueOnce(odd);
  const { all, rows, polls } = open({ '/homepage/tabs': fetch }, { maxRequestRetryAttempts: 1, retryDelayInMs: 2000 });
  void loadData(all, { isInitialLoad: true });
  await vi.advanceTimersByTimeAsync(2000);
  expect([rows(), polls.length]).toEqual([['a'], 1]);
});

test('a refresh that nobody answers ends, and the next one can come', async () => {
  const { all, polls } = open({
    '/homepage/tabs': async () => ({ tabs: [tab('one', 'a')] }),
    '/homepage/tabs one': () => new Promise(() => {}),
  });
  await loadData(all);
  const refresh = expect(polls[0]?.callback()).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(30_000);
  await refresh;
});

test('placeholders stand only where the tabs have to be waited for', async () => {
  let answer = (_tabs: unknown): void => undefined;
  const { all, rows } = open({
    '/homepage/tabs': async () => ({ tabs: [tab('one', 'a')] }),
    '/homepage/tabs late': () => new Promise((resolve) => (answer = resolve)),
  });
  const dispatch = vi.spyOn(all, 'screenContextDispatch');
  await loadData(all);
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual(['receiveTabBarDataAction']);
  void loadData(all, { tabId: 'late' });
  await vi.advanceTimersByTimeAsync(1);
  expect(rows()).toContain('MarketLayoutLoadingSkeleton');
  answer({ tabs: [tab('late', 'b')] });
  await vi.advanceTimersByTimeAsync(0);
  expect(rows()).toEqual(['b']);
});

test('the first tab shows as soon as its details are there; the others are ready when they are pressed', async () => {
  const tabs = [
    { id: 'one', label: 'one', competitionIds: [1, 2] },
    { id: 'two', label: 'two' },
  ] as TabRecord[];
  const { all, rows, press, state, fetch } = open(
    {
      '/homepage/tabs': async () => ({ tabs }),
      '/homepage/tabDetails one': async () => tab('one', 'a'),
      '/homepage/tabDetails two': async () => tab('two', 'b'),
    },
    { includeSelectedTabContent: false, shouldFetchAllTabs: true, shouldUseTabDetailsForInitialLoad: true },
  );
  await loadData(all, { isInitialLoad: true });
  expect(rows()).toEqual(['a']);
  expect(fetch).toHaveBeenCalledWith(
    '/homepage/tabDetails',
    undefined,
    expect.objectContaining({ competitionIds: '1,2' }),
    expect.anything(),
  );
  await vi.advanceTimersByTimeAsync(1000);
  press('two');
  await vi.advanceTimersByTimeAsync(0);
  expect([rows(), state()?.selectedTabId]).toEqual([['b'], 'two']);
});

test('a tab that is pressed before it was loaded comes with its content', async () => {
  const tabs = [{ id: 'one', label: 'one' }, tab('two', 'b')] as TabRecord[];
  const { all, rows, press, fetch } = open(
    {
      '/homepage/tabs': async () => ({ tabs: tabs.map(({ id, label }) => ({ id, label })) }),
      '/homepage/tabs two': async () => ({ tabs }),
    },
    { includeSelectedTabContent: false },
  );
  await loadData(all, { isInitialLoad: true });
  press('two');
  await vi.advanceTimersByTimeAsync(0);
  expect(rows()).toEqual(['b']);
  expect(fetch.mock.lastCall?.[2]).not.toMatchObject({ includeSelectedTabContent: false });
});

test.each([
  ['without its content, which the first refresh brings at once', false, {}, true],
  ['with its content', false, { '/homepage/tabDetails one': async () => tab('one', 'a') }, false],
  ['without the content that was to come with the list', true, {}, true],
])('a tab comes %s', async (_case, includeSelectedTabContent, details, shouldPollImmediately) => {
  const { all, polls, rows } = open(
    { '/homepage/tabs': async () => ({ tabs: [{ id: 'one', label: 'one' }] }), ...details },
    { includeSelectedTabContent },
  );
  await loadData(all, { isInitialLoad: true });
  expect(polls).toMatchObject([{ shouldPollImmediately }]);
  expect(rows().includes('MarketLayoutLoadingSkeleton')).toBe(shouldPollImmediately);
});

test('a pressed tab that can’t be had just now keeps what it has, and comes as soon as it can', async () => {
  const { all, rows, polls, press } = open({
    '/homepage/tabs': async () => ({ tabs: [tab('one', 'a'), tab('held', 'b'), { id: 'new', label: 'new' }] }),
    '/homepage/tabs new': vi.fn(async () => ({ tabs: [tab('new', 'c')] })).mockRejectedValueOnce(new Error('down')),
  });
  await loadData(all, { isInitialLoad: true });
  press('held');
  await vi.advanceTimersByTimeAsync(0);
  expect(rows()).toEqual(['b']);
  press('new');
  await vi.advanceTimersByTimeAsync(0);
  expect(rows()).toContain('MarketLayoutLoadingSkeleton');
  expect(polls.at(-1)).toMatchObject({ shouldPollImmediately: true });
  await polls.at(-1)?.callback();
  expect(rows()).toEqual(['c']);
});

test('a tab that ends under its reader gives way to the one that a visit begins with, also should it come back', async () => {
  const ownBets = { ...tab('own'), metadata: { conditionalTabComponentToRender: 'MyBetsTab' } };
  const [one, two] = [tab('one', 'a'), tab('two', 'b')];
  const { all, rows, polls, state } = open({
    '/homepage/tabs two': vi
      .fn(async () => ({ tabs: [ownBets, one] }))
      .mockResolvedValueOnce({ tabs: [ownBets, one, two] }),
    '/homepage/tabs one': async () => ({ tabs: [ownBets, one, two] }),
  });
  await loadData(all, { tabId: 'two' });
  expect(rows()).toEqual(['b']);
  for (const _round of [1, 2]) {
    await polls.at(-1)?.callback();
    expect([rows(), state()?.selectedTabId]).toEqual([['a'], 'one']);
  }
});

test('what is asked for the tab before doesn’t take the customer back to it', async () => {
  const answers: ((answer: unknown) => void)[] = [];
  const late = () => new Promise((resolve) => void answers.push(resolve));
  const both = { tabs: [tab('one', 'a'), tab('two', 'b')] };
  const { all, rows, polls, press } = open({
    '/homepage/tabs': async () => both,
    '/homepage/tabs one': async () => both,
    '/homepage/tabDetails two': late,
  });
  await loadData(all, { isInitialLoad: true });
  const refresh = polls[0]?.callback();
  press('two');
  await refresh;
  await vi.advanceTimersByTimeAsync(0);
  await polls[0]?.callback();
  expect(rows()).toEqual(['b']);
  answers[0]?.(tab('two', 'b', 'c'));
  await vi.advanceTimersByTimeAsync(0);
  expect(rows()).toEqual(['b', 'c']);
});

test.each([
  [false, 1],
  [true, undefined],
])(
  'reports name a pressed tab by its place in the bar, unless the service’s is asked for (%s)',
  async (hasPlacesOfService, tabPosition) => {
    const tabs = [tab('one', 'a'), tab('two', 'b')];
    const answers = {
      '/homepage/tabs': async () => ({ tabs }),
      '/homepage/tabDetails two': async () => tab('two', 'c'),
    };
    const { all, press } = open(answers, { hasPlacesOfService });
    await loadData(all);
    const dispatch = vi.spyOn(all, 'screenContextDispatch');
    press('two');
    await vi.advanceTimersByTimeAsync(0);
    expect(dispatch.mock.lastCall?.[0].payload).toMatchObject({ tabPosition });
  },
);
