import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createStreamBench } from '#/testing/streamBench';
import { savedBetsRevampActions } from '../model/savedBetsRevampSlice';
import { addSavedToBetslip, deleteSavedBet, removeSavedLeg } from './savedBetChanges';

afterEach(() => void vi.useRealTimers());

const leg = { id: '1' };

/** The app knows of the bets "a", with one leg, and "b". What the service refuses is named, and whether it has done it. */
function open({ refuses = '', isDone = true, found = {} } = {}) {
  const kept = isDone ? [] : [{ id: 'a', legs: [leg] }];
  const calls: string[] = [];
  const operation =
    (name: string, answer?: unknown) =>
    (...ids: string[]) => {
      calls.push([name, ...ids].join(' '));
      const promise = refuses === name ? Promise.reject(new Error(name)) : Promise.resolve(answer);
      return { promise, cancelToken: { cancel: () => undefined } };
    };
  const { store } = createStreamBench({
    analytics: { log: () => undefined, getCurrentScreenParams: () => undefined },
    methods: {
      [HostType.SBS]: {
        deleteSavedBet: { fetch: operation('delete') },
        deleteSavedBetLeg: { fetch: operation('remove') },
        getSavedBets: { fetch: operation('list', { savedBets: [...kept, { id: 'b' }] }) },
        getSavedBet: { fetch: operation('read', { id: 'a', legs: isDone ? [] : [leg] }) },
      },
      [HostType.MGA]: {
        getMarkets: { fetch: operation('find', { markets: {}, events: {}, competitions: {}, ...found }) },
      },
    },
  });
  store.dispatch(savedBetsRevampActions.saveBets({ savedBets: [{ id: 'a' }, { id: 'b' }] }));
  return { store, calls, saved: () => store.getState().savedBetsRevamp };
}

test('two deletions at once ask for the list once, two presses delete once', async () => {
  const { store, calls, saved } = open();
  await Promise.all(['a', 'a', 'c'].map((betId) => store.dispatch(deleteSavedBet(betId))));
  expect(calls).toEqual(['delete a', 'delete c', 'list']);
  expect(saved()).toMatchObject({ savedBetsRevamp: { savedBets: [{ id: 'b' }] }, betsPendingDelete: [] });
});

test('a deleted bet is gone even if the list can not be asked for', async () => {
  const { store, saved } = open({ refuses: 'list' });
  await store.dispatch(deleteSavedBet('a'));
  expect(saved().savedBetsRevamp).toEqual({ savedBets: [{ id: 'b' }] });
});

test('a deletion that fails says so for a while, and the bet stays; one whose answer got lost has not failed', async () => {
  const { store, calls, saved } = open({ refuses: 'delete', isDone: false });
  await store.dispatch(deleteSavedBet('a'));
  expect(calls).toEqual(['delete a', 'list']);
  expect(saved()).toMatchObject({ savedBetsRevamp: { savedBets: [{}, {}] }, bannerState: { kind: 4 } });
  await vi.advanceTimersByTimeAsync(3000);
  expect(saved().bannerState).toBeUndefined();

  const lost = open({ refuses: 'delete' });
  await lost.store.dispatch(deleteSavedBet('a'));
  expect(lost.saved()).toMatchObject({ savedBetsRevamp: { savedBets: [{ id: 'b' }] } });
  expect(lost.saved().bannerState).toBeUndefined();
});

test('a saved bet whose selections can not be added is not lost', async () => {
  const { store, calls } = open();
  await store.dispatch(addSavedToBetslip('a', [{ marketId: '1', selectionId: 7 }]));
  expect(calls).toEqual([expect.stringContaining('find 1')]);
  expect(store.getState().alert.dialogQueue.map(({ id }) => id)).toEqual(['BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID']);
});

test.each([
  [false, [leg], { kind: 5 }],
  [true, [], undefined],
])(
  'after a removal without an answer (done: %s) the bet is shown as the service holds it',
  async (isDone, legs, banner) => {
    const { store, calls, saved } = open({ refuses: 'remove', isDone });
    await store.dispatch(removeSavedLeg('a', '1'));
    expect(calls).toEqual(['remove a 1', 'read a']);
    expect(saved().savedBetsRevamp.savedBets?.[0]).toEqual({ id: 'a', legs });
    expect(saved().bannerState).toEqual(banner && expect.objectContaining(banner));
  },
);

test('on the betslip a saved bet has the key that it was reported under', async () => {
  const runners = [{ selectionId: 7, runnerStatus: 'ACTIVE', winRunnerOdds: { americanDisplayOdds: {} } }];
  const marketOf = (marketId: string) => ({ marketId, eventId: 5, marketStatus: 'OPEN', runners });
  const found = { markets: { 1: marketOf('1'), 2: marketOf('2') }, events: { 5: {} }, competitions: { 6: {} } };
  const { store } = open({ found });
  await store.dispatch(
    addSavedToBetslip(
      'a',
      ['2', '1'].map((marketId) => ({ marketId, selectionId: 7 })),
    ),
  );
  const { selections } = store.getState().betslip;
  expect(Object.values(selections).map(({ savedBetKey }) => savedBetKey)).toEqual(['1-7_2-7', '1-7_2-7']);
});
