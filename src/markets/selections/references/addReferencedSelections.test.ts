import { afterEach, expect, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { alertActions } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { SET_USER_SELECTIONS_LIMIT } from '#/store/session/sessionActions';
import { createStreamBench } from '#/testing/streamBench';
import { addReferencedSelections } from './addReferencedSelections';

afterEach(() => void vi.useRealTimers());

const market = (marketId: string) => ({
  marketId,
  eventId: 5,
  marketStatus: 'OPEN',
  associatedMarkets: [{ externalMarketId: `x${marketId}` }],
  runners: [
    {
      selectionId: 7,
      runnerName: 'Bears',
      runnerStatus: 'ACTIVE',
      winRunnerOdds: { americanDisplayOdds: { americanOddsInt: 100 } },
    },
  ],
});
const found = {
  markets: { 1: market('1'), 2: market('2') },
  events: { 5: { eventId: 5 } },
  competitions: { 6: { competitionId: 6 } },
};

/** Answers with both markets, or as it is told. */
function open(answer: () => Promise<unknown> = async () => found) {
  const { store } = createStreamBench({
    analytics: { log: () => undefined, getCurrentScreenParams: () => undefined },
    methods: {
      [HostType.MGA]: {
        getMarkets: { fetch: () => ({ promise: answer(), cancelToken: { cancel: () => undefined } }) },
      },
    },
  });
  return {
    store,
    add: (...marketIds: string[]) =>
      store.dispatch(
        addReferencedSelections(
          marketIds.map((marketId) => ({ marketId, selectionId: '7' })),
          { selectionSource: { kind: 'MYBETS' } },
        ),
      ),
    betslip: () => Object.keys(store.getState().betslip.selections),
    dialogs: () => store.getState().alert.dialogQueue.map(({ id }) => id),
  };
}

test('selections are found under the ids that others know their markets by; what is there already is no refusal', async () => {
  const { add, betslip, dialogs } = open();
  expect(await add('x1')).toBe(true);
  expect(betslip()).toEqual(['1-7']);
  expect(await add('1')).toBe(true);
  expect([betslip(), dialogs()]).toEqual([['1-7'], []]);
});

test('a selection comes at the odds that were found, even if others were known; what has moved since then is newer', async () => {
  const { add, store } = open();
  const marketsAt = (americanOddsInt: number) => {
    const runners = [
      { selectionId: 7, runnerStatus: 'ACTIVE' as const, winRunnerOdds: { americanDisplayOdds: { americanOddsInt } } },
    ];
    return { markets: { 1: { marketId: '1', runners } }, marketsIdsToRemove: [] };
  };
  const getOdds = () => store.getState().cache.runnerInfos['1-7']?.americanDisplayOdds?.americanOddsInt;
  store.dispatch(receiveMarkets(marketsAt(150)));
  await add('1');
  expect(getOdds()).toBe(100);
  const adding = add('1');
  store.dispatch(receiveMarkets(marketsAt(120), true, ReceiveMarketSource.SMP));
  await adding;
  expect(getOdds()).toBe(120);
});

test('the customer learns that a part of the bet is gone, also where the rest is on the betslip already', async () => {
  const { add, betslip, store } = open();
  const titles = () => store.getState().alert.dialogQueue.map(({ title }) => title);
  expect(await add('1', 'gone')).toBe(true);
  expect([betslip(), titles()]).toEqual([['1-7'], ['Some selections not added']]);
  store.dispatch(alertActions.removeAlertId(DialogConstants.BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID));
  expect(await add('1', 'gone')).toBe(true);
  expect(titles()).toEqual(['Some selections not added']);
});

test('a group build that is added again comes without the leg that a friend has taken off; the customer’s own stays', async () => {
  const { betslip, store } = open(async () => ({
    ...found,
    markets: { ...found.markets, 3: market('3'), 4: market('4') },
  }));
  const addBuild = (...marketIds: string[]) =>
    store.dispatch(
      addReferencedSelections(
        marketIds.map((marketId) => ({ marketId, selectionId: 7 })),
        { selectionSource: { kind: 'PASS_THE_LEG', collabBetSlipId: 'build' } },
      ),
    );
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '4', selectionId: 7 }] }));
  await addBuild('x1', '2');
  await addBuild('x1', '3');
  expect(betslip()).toEqual(['4-7', '1-7', '3-7']);
});

test('nothing is added where not everything fits', async () => {
  const { add, store, betslip, dialogs } = open();
  store.dispatch({ type: SET_USER_SELECTIONS_LIMIT, payload: 1 });
  expect(await add('1', '2')).toBe(false);
  expect([betslip(), dialogs()]).toEqual([[], ['DEEPLINK_SELECTIONS_LIMIT_DIALOG_ID']]);
  // The same one under both of its names.
  expect(await add('1', 'x1')).toBe(true);
  expect(betslip()).toEqual(['1-7']);
});

test('who has placed a bet bets on the same once more, also while its receipt is open beside the page', async () => {
  const { add, store, betslip } = open();
  store.dispatch({ type: SET_USER_SELECTIONS_LIMIT, payload: 1 });
  await add('1');
  store.dispatch(betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } }));
  expect(await add('1')).toBe(true);
  expect([betslip(), store.getState().betslip.placingBetStatus.type]).toEqual([['1-7'], 'NotPlacingBet']);
});

test.each([
  ['their own selections', undefined, []],
  ['those of a link, which may just have been opened twice', 'https://a.link', ['1-7']],
])('who goes back while selections are searched for: %s', async (_name, deepLinkUrl, expected) => {
  let answer = (_found: unknown) => {};
  const { betslip, dialogs, store } = open(() => new Promise((resolve) => (answer = resolve)));
  const context = { selectionSource: { kind: 'MYBETS' }, deepLinkUrl };
  const adding = store.dispatch(addReferencedSelections([{ marketId: '1', selectionId: '7' }], context));
  const [dialogId = ''] = dialogs();
  store.dispatch(alertActions.actionAlert({ dialogId, buttonId: 'close' }));
  answer(found);
  expect([await adding, betslip()]).toEqual([expected.length > 0, expected]);
});

test.each([
  ['no market is found', async () => ({ ...found, markets: {} }), ['x1']],
  ['the search fails', () => Promise.reject(new Error('offline')), ['x1']],
  ['the search has no end', () => withTimeLimit({ promise: new Promise(() => undefined) }), ['x1']],
  ['there is nothing to add', async () => found, []],
])('when %s the customer is told, and nothing covers the app', async (_name, answer, marketIds) => {
  vi.useFakeTimers();
  const { add, dialogs } = open(answer);
  const adding = add(...marketIds);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await adding).toBe(false);
  expect(dialogs()).toEqual(['BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID']);
});
