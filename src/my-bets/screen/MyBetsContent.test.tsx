import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { MY_BETS_RECORDS_BATCH as BATCH, type MyBetsDocument } from '#/services/documents/myBets';
import { renderInApp } from '#/testing/renderInApp';
import { createCashoutRecords } from '../model/cashoutRecords';
import {
  myBetsDefaultStateContentActions,
  myBetsDefaultStateFilterActions,
  myBetsDefaultStateRecordsActions,
  myBetsDefaultStateRecordsCashoutActions as cashout,
} from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';
import { MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';
import { betOf, legOn } from '../model/testBets';
import { MyBetsContent } from './MyBetsContent';

const featureFlags = createTestFlags({
  [Flag.SPRAVEN_POLLING_WITH_USE_IS_FOCUSED]: true,
  [Flag.QUELTS_MY_BETS_CASHOUT_DEPRECATE_GET_ELIGIBLE_BETS]: true,
});

type Answer = Partial<MyBetsDocument> | Error | { status: number };

const betsNamed = (...names: string[]) =>
  names.map((name, index) => betOf({ betId: `${name}${index}`, legs: [legOn({ selectionName: name })] }));

/** The tab of a customer; each request gets the next answer. */
async function openMyBets(answers: (Answer | Promise<Answer>)[]) {
  const asked = vi.fn();
  const newest = { bets: betsNamed() };
  const cancel = vi.fn();
  const answer = async () => {
    const next = await answers.shift();
    // As the client rejects: a refusal is the service's answer.
    if (next instanceof Error || (next && 'status' in next)) throw next;
    return { bets: [], moreAvailable: false, numberOfMatches: 0, ...next };
  };
  const getMyBets = {
    fetch(_key: unknown, isSettled: boolean, fromRecord: number, toRecord: number) {
      // Whether there is one from another device.
      if (toRecord === 1) return { promise: Promise.resolve({ ...newest }), cancelToken: { cancel } };
      asked([isSettled, fromRecord, toRecord]);
      return { promise: answer(), cancelToken: { cancel } };
    },
  };
  const give = (value: object) => ({ promise: Promise.resolve(value), cancelToken: { cancel } });
  const nothing = { fetch: () => give({}) };
  const askForTokens = vi.fn(() => give({}));
  let isFocused = true;
  const listeners: Record<string, Set<() => void>> = { focus: new Set(), blur: new Set() };
  const navigation = {
    isFocused: () => isFocused,
    addListener(type: string, listener: () => void) {
      listeners[type]?.add(listener);
      return () => void listeners[type]?.delete(listener);
    },
    getState: () => undefined,
  };
  const go = (isComing: boolean) => {
    isFocused = isComing;
    for (const listener of listeners[isComing ? 'focus' : 'blur'] ?? []) listener();
  };
  const app = await renderInApp(
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={{ key: 'my-bets-1', name: RouteNames.MY_BETS } as never}>
        <Box height={600} width={390}>
          <MyBetsContent myBetsStateKey={MyBetsStateKey.DEFAULT_STATE} />
        </Box>
      </NavigationRouteContext>
    </NavigationContext>,
    {
      dependencies: {
        featureFlags,
        runtimeEnv: { target: 'PROD', getApiKey: () => 'k', getHost: () => 'https://account.nj.quorvel.example' },
        methods: {
          [HostType.SB_API]: { getMyBets },
          [HostType.DQN]: { getBetTokens: { fetch: askForTokens }, getBetQuotes: nothing },
        },
      },
    },
  );
  app.store.dispatch(accountActions.setSessionDetails({ token: 't', created: new Date() }));
  return { ...app, asked, askForTokens, go, newest };
}

test('whatever has told that a game has begun, its bets’ tokens are asked for again', async () => {
  const { askForTokens, store } = await openMyBets([{ bets: [betOf()] }]);
  await vi.waitFor(() => expect(askForTokens).toHaveBeenCalledOnce());
  store.dispatch(myBetsDefaultStateRecordsActions.activeBetsBegun([betOf({ legs: [legOn({ inPlay: true })] })]));
  await vi.waitFor(() => expect(askForTokens).toHaveBeenCalledTimes(2));
});

test('older bets follow once the customer gets to them; nobody reads of a single failure', async () => {
  const { screen, asked } = await openMyBets([
    { bets: betsNamed('Bears', 'Owls'), moreAvailable: true },
    new Error('offline'),
    { bets: betsNamed('Bears', 'Owls', 'Otters').slice(1) },
  ]);
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
  const second = [false, 2, 2 + BATCH];
  expect(asked.mock.calls.flat()).toEqual([[false, 1, BATCH], second, second]);
});

test('of a long bet the legs in sight are drawn; a press on its header folds all of them away', async () => {
  const legs = Array.from({ length: 200 }, (_, index) => legOn({ selectionName: `Team ${index + 1}` }));
  const bet = betOf({ betType: 'ACC200', isSGP: true, legs });
  const { screen, store } = await openMyBets([{ bets: [bet] }]);
  const first = screen.getByText('Team 1', { exact: true });
  await expect.element(screen.getByText('Team 15', { exact: true })).toBeInTheDocument();
  expect(screen.getByText('Team 150', { exact: true }).elements()).toEqual([]);
  await screen.getByRole('button', { expanded: true }).click();
  await expect.element(first).not.toBeInTheDocument();
  // So they stay when the service tells of the bet again.
  store.dispatch(myBetsDefaultStateRecordsActions.activeBetsBegun([{ ...bet, potentialWin: 30 }]));
  await expect.element(screen.getByText('$30.00')).toBeVisible();
  await screen.getByRole('button', { expanded: false }).click();
  await expect.element(first).toBeVisible();
});

test('a parlay that is cashed out keeps its legs in sight: the bets below stay where they are', async () => {
  const legs = ['Bears', 'Owls'].map((selectionName) => legOn({ selectionName }));
  const { screen, store } = await openMyBets([{ bets: [betOf({ betType: 'DBL', legs })] }]);
  await expect.element(screen.getByText('Owls', { exact: true })).toBeVisible();
  store.dispatch(cashout.cashoutSuccess({ betId: '1', cashedOutQuote: 7 }));
  await expect.element(screen.getByText('CASHED OUT')).toBeVisible();
  await expect.element(screen.getByText('Owls', { exact: true })).toBeVisible();
});

test('a bet that ends on screen hides none of the next page', async () => {
  const ended = betOf({ betId: 'ended', isSettled: true, legs: [legOn({ selectionName: 'Owls' })] });
  const bets = [ended, ...betsNamed('Bears')];
  const { screen, asked } = await openMyBets([{ bets, moreAvailable: true }, { bets: betsNamed('Bears', 'Otters') }]);
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
  expect(asked.mock.lastCall).toEqual([[false, 1, 1 + BATCH]]);
});

test('a bet that is placed over the list stands in it', async () => {
  const { screen, store } = await openMyBets([{ bets: betsNamed('Bears') }, { bets: betsNamed('Otters', 'Bears') }]);
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  store.dispatch(betslipActions.placeBetSuccess({ doc: { results: [] } } as never));
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
});

async function lookAgain({ dispatch }: Awaited<ReturnType<typeof openMyBets>>['store']) {
  dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
  await new Promise((resolve) => setTimeout(resolve, 50));
  dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
}

test.each([
  ['beside others', ['Bears'], 'Bears'],
  ['where there was none', [], 'No active bets'],
])('a bet from another device stands in the list once the customer looks again: %s', async (_name, before, text) => {
  const placed = betsNamed('Otters', ...before);
  const { screen, newest, store } = await openMyBets([{ bets: betsNamed(...before) }, { bets: placed }]);
  await expect.element(screen.getByText(text, { exact: true })).toBeVisible();
  newest.bets = placed.slice(0, 1);
  await lookAgain(store);
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
});

test('who opens the list right after a bet finds it there as soon as the service lists it', async () => {
  const { screen, newest } = await openMyBets([{}, { bets: betsNamed('Otters') }]);
  await expect.element(screen.getByText('No active bets')).toBeVisible();
  newest.bets = betsNamed('Otters');
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
});

test.each([
  ['a game has begun', { inPlay: false }, { inPlay: true }],
  ['a leg is decided', { inPlay: true }, { inPlay: true, result: 'LOST' }],
])('a short look at the phone tells that %s', async (_what, before, after) => {
  const betOn = (part: object) =>
    betOf({ betId: '1', legs: [legOn({ selectionName: 'Bears', startTime: '2026-01-01T00:00:00Z', ...part })] });
  const { screen, newest, store } = await openMyBets([{ bets: [betOn(before)] }]);
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  newest.bets = [betOn(after)];
  await lookAgain(store);
  await expect.poll(() => getMyBetsState(store.getState()).activeBets.bets[0]?.legs[0]?.parts[0]).toMatchObject(after);
});

test('a bet that is settled while the customer reads the settled ones stands among them', async () => {
  const after = betsNamed('Otters', 'Bears');
  const { screen, newest, store } = await openMyBets([{}, { bets: after.slice(1) }, { bets: after }]);
  store.dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.SETTLED));
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  newest.bets = after.slice(0, 1);
  await lookAgain(store);
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
});

test('a bet that was settled wrongly is put right before the customer’s eyes', async () => {
  const settledFor = (pandl: number) => [betOf({ isSettled: true, result: pandl ? 'WON' : 'LOST', pandl })];
  const { screen, newest, store } = await openMyBets([{}, { bets: settledFor(0) }, { bets: settledFor(20) }]);
  newest.bets = settledFor(0);
  store.dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.SETTLED));
  await expect.element(screen.getByText('$0.00')).toBeVisible();
  newest.bets = settledFor(20);
  await lookAgain(store);
  await expect.element(screen.getByText('$20.00')).toBeVisible();
});

test('a bet that is cashed out while the list is asked for anew stays so', async () => {
  let answer = (_late: Answer) => {};
  const late = new Promise<Answer>((resolve) => (answer = resolve));
  const { screen, store, asked, go } = await openMyBets([{ bets: betsNamed('Bears') }, late]);
  const bears = screen.getByText('Bears', { exact: true });
  await expect.element(bears).toBeVisible();
  go(false);
  await expect.element(bears).not.toBeVisible();
  go(true);
  await expect.poll(() => asked.mock.calls.length).toBe(2);
  store.dispatch(cashout.cashoutSuccess({ betId: 'Bears0', cashedOutQuote: 7 }));
  await expect.element(screen.getByText('CASHED OUT')).toBeVisible();
  answer({ bets: betsNamed('Bears', 'Otters') });
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('CASHED OUT')).toBeVisible();
});

test('bets that can’t be had come by themselves as soon as they can', async () => {
  const failure = new Error('down');
  const { screen } = await openMyBets([failure, failure, { bets: betsNamed('Bears') }]);
  await expect.element(screen.getByRole('button', { name: /Try again/ })).toBeVisible();
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
});

test('who comes back finds the list in their order, and then what has changed in all of it', async () => {
  const pages = [{ bets: betsNamed('Bears'), moreAvailable: true }, { bets: betsNamed('Bears', 'Owls') }];
  const { screen, store, asked, go } = await openMyBets([...pages, ...pages, { bets: betsNamed('Otters') }]);
  const owls = screen.getByText('Owls', { exact: true });
  await expect.element(owls).toBeVisible();
  store.dispatch(myBetsDefaultStateFilterActions.sortBets({ sortDirection: 'ASC', sortParameter: 'PLACEMENT_DATE' }));
  await expect.poll(() => asked.mock.calls.length).toBe(4);
  await expect.element(owls).toBeVisible();
  go(false);
  await expect.element(owls).not.toBeVisible();
  go(true);
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
  await expect.element(owls).not.toBeInTheDocument();
  expect(getMyBetsState(store.getState()).activeBets.sortInstructions.sortDirection).toBe('ASC');
});

test('who comes back to the end of a long list finds their place in it', async () => {
  const all = betsNamed(...Array.from({ length: 2 * BATCH }, (_, index) => `Team ${index + 1}`));
  const pages = [{ bets: all.slice(0, BATCH), moreAvailable: true }, { bets: all.slice(BATCH - 1) }];
  const { screen, asked, go } = await openMyBets([...pages, { bets: all }]);
  const last = screen.getByText('Team 40', { exact: true });
  const scrollTo = async (top: number, name: string) => {
    const isInSight = () => {
      screen.getByTestId('my-bets-list').element().scrollTop = top;
      const [team] = screen.getByText(name, { exact: true }).elements();
      return Math.abs((team?.getBoundingClientRect().y ?? Infinity) - 300) < 300;
    };
    await expect.poll(isInSight).toBe(true);
    // Until the list tells whom the customer sees.
    await new Promise((resolve) => setTimeout(resolve, 600));
  };
  await expect.element(screen.getByText('Team 1', { exact: true })).toBeVisible();
  await scrollTo(1e6, 'Team 40');
  const { y } = last.element().getBoundingClientRect();
  go(false);
  await expect.element(last).not.toBeVisible();
  go(true);
  await expect.poll(() => asked.mock.calls.length).toBe(3);
  expect(last.element().getBoundingClientRect().y).toBe(y);
  expect(asked.mock.lastCall?.[0][2]).toBeGreaterThanOrEqual(2 * BATCH);
});

test('the cash-out filter looks through older bets, too, until there is enough to show', async () => {
  const bets = [...betsNamed(...Array<string>(10).fill('Bears')), ...betsNamed('Owls'), ...betsNamed('Otters')];
  const pages = [bets.slice(0, 10), bets.slice(9, 11), bets.slice(10)];
  const { screen, store, asked } = await openMyBets(
    pages.map((page, index) => ({ bets: page, moreAvailable: index < 2 })),
  );
  await expect.element(screen.getByText('Bears', { exact: true }).first()).toBeVisible();
  expect(asked).toHaveBeenCalledOnce();

  const quotes = bets.map(({ betId }) => {
    return [betId, { betId, quote: 5, quoteStatus: betId === 'Otters0' ? 'AVAILABLE' : 'SUSPENDED' }];
  });
  store.dispatch(myBetsDefaultStateFilterActions.filterBetsByCashout([]));
  store.dispatch(cashout.receiveEligibleCashoutBets(createCashoutRecords(bets, {})));
  store.dispatch(cashout.receiveCashoutBetQuotes(Object.fromEntries(quotes)));
  await expect.element(screen.getByText('Otters', { exact: true })).toBeVisible();
  expect(screen.getByText('Bears', { exact: true }).elements()).toEqual([]);
  store.dispatch(myBetsDefaultStateFilterActions.resetFilterToAll());
  await expect.element(screen.getByText('Bears', { exact: true }).first()).toBeVisible();
});

test('a first page that fails can be tried again; no bets lead to the sports; each tab asks for its own', async () => {
  const { screen, store, navigate, asked } = await openMyBets([
    { status: 429 },
    { status: 429 },
    {},
    { bets: betsNamed('Old') },
  ]);
  await expect.element(screen.getByText(/your bets are still live/)).toBeVisible();
  await screen.getByRole('button', { name: /Try again/ }).click();
  await screen.getByRole('button', { name: 'Find a bet' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe(RouteNames.ALL_SPORTS);
  store.dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.SETTLED));
  await expect.element(screen.getByText('Old', { exact: true })).toBeVisible();
  expect(asked.mock.lastCall).toEqual([[true, 1, BATCH]]);
});

test('nobody’s bets are asked for, and those of the last customer are gone', async () => {
  const { screen, store, asked } = await openMyBets([{ bets: betsNamed('Bears') }]);
  await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  store.dispatch(accountActions.logout());
  await expect.element(screen.getByText('You must be logged in to see bets')).toBeVisible();
  expect(store.getState().cache.myBets.defaultState.records.activeBets.bets).toEqual([]);
  expect(asked).toHaveBeenCalledOnce();
});
