import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { SavedBetsRevampBannerKind } from '#/my-bets/model/savedBetsRevampSlice';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { SavedBet } from '#/services/savedBets/savedBetMethods';
import { BetInputField, BetStateId } from '#/store/maths/betInput';
import { createStreamBench } from '#/testing/streamBench';
import { betslipActions } from '../model/betslipSlice';
import { toggleBetOnDevice } from './saveOnDevice';
import { saveBetslip } from './saveWithService';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function open(saveBet: () => Promise<unknown> = async () => ({ isSuccess: true }), savedBets: SavedBet[] = []) {
  const fetch = vi.fn((_bet: unknown) => ({
    promise: withTimeLimit({ promise: saveBet() }),
    cancelToken: { cancel: () => undefined },
  }));
  const log = vi.fn();
  const { store } = createStreamBench({
    analytics: { log },
    methods: {
      [HostType.SBS]: {
        saveBet: { fetch },
        getSavedBets: { fetch: () => ({ promise: Promise.resolve({ savedBets }) }) },
      },
    },
  });
  const add = (...marketIds: string[]) =>
    store.dispatch(
      betslipActions.addToBetslip({ newSelections: marketIds.map((marketId) => ({ marketId, selectionId: 1 })) }),
    );
  const getOnBetslip = () => Object.keys(store.getState().betslip.selections);
  const getOnDevice = () => Object.keys(store.getState().savedBets.savedContent);
  add('A', 'B');
  return { store, log, fetch, add, getOnBetslip, getOnDevice };
}

test('a bet that is kept on the device leaves the betslip; the same bet is known again', async () => {
  const { store, add, getOnBetslip, getOnDevice } = open();
  store.dispatch(toggleBetOnDevice('betslip'));
  expect(getOnDevice()).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(500);
  expect(getOnBetslip()).toEqual([]);
  // The same bet, in another order.
  add('B', 'A');
  store.dispatch(toggleBetOnDevice('betslip'));
  expect(getOnDevice()).toEqual([]);
});

test('a bet that is let go again at once, or added to, stays on the betslip', async () => {
  const { store, add, getOnBetslip } = open();
  store.dispatch(toggleBetOnDevice('betslip'));
  store.dispatch(toggleBetOnDevice('betslip'));
  await vi.advanceTimersByTimeAsync(500);
  expect(getOnBetslip()).toEqual(['A-1', 'B-1']);
  store.dispatch(toggleBetOnDevice('betslip'));
  add('C');
  await vi.advanceTimersByTimeAsync(500);
  expect(getOnBetslip()).toEqual(['A-1', 'B-1', 'C-1']);
});

test('the device keeps ten bets', async () => {
  const { store, add, getOnDevice } = open();
  for (let count = 0; count < 11; count++) {
    store.dispatch(toggleBetOnDevice('betslip'));
    add(`more${count}`);
  }
  expect(getOnDevice()).toHaveLength(10);
  expect(store.getState().savedBets.showBetFailedToSave).toBe(true);
  await vi.advanceTimersByTimeAsync(3500);
  expect(store.getState().savedBets.showBetFailedToSave).toBe(false);
});

const { SAVE_SUCCESS, SAVE_FAILURE_MAX_SAVED_BETS_REACHED, SAVE_FAILURE_SERVER_ERROR } = SavedBetsRevampBannerKind;
test.each([
  [async () => ({ isSuccess: true }), SAVE_SUCCESS, 0],
  [async () => ({ isSuccess: false }), SAVE_FAILURE_MAX_SAVED_BETS_REACHED, 2],
  [() => Promise.reject({ status: 503 }), SAVE_FAILURE_SERVER_ERROR, 2],
])('only a bet that the service keeps leaves the betslip (%#)', async (answer, kind, left) => {
  const { store, log, fetch, getOnBetslip } = open(answer);
  void store.dispatch(saveBetslip('betslip'));
  await vi.advanceTimersByTimeAsync(2_000);
  expect(fetch).toHaveBeenCalledExactlyOnceWith({
    legs: ['A', 'B'].map((marketId) => ({ parts: [{ marketId, selectionId: 1 }] })),
  });
  expect(store.getState().savedBetsRevamp.bannerState?.kind).toBe(kind);
  expect(log).toHaveBeenCalledTimes(kind === SAVE_SUCCESS ? 1 : 0);
  expect(getOnBetslip()).toHaveLength(left);
});

test.each([
  ['leaves the betslip', [], []],
  ['stays on that of a customer who has written a wager since', ['5'], ['A-1', 'B-1']],
])('a bet that is saved late %s', async (_name, wagers, left) => {
  const savedBets: SavedBet[] = [];
  const { store, getOnBetslip } = open(() => new Promise(() => undefined), savedBets);
  void store.dispatch(saveBetslip('betslip'));
  await vi.advanceTimersByTimeAsync(30_000);
  const field = {
    betKey: { id: BetStateId.SINGLE, marketSelectionId: 'A-1' },
    inputField: BetInputField.WAGER,
    decimalOdds: 2,
  } as const;
  for (const text of wagers) store.dispatch(betslipActions.changeBetFieldByUser({ ...field, text }));
  savedBets.push({
    id: '1',
    legs: ['A', 'B'].map((marketId) => ({ id: marketId, parts: [{ marketId, selectionId: 1 }] })),
  });
  await vi.advanceTimersByTimeAsync(20_000);
  expect(store.getState().alert.dialogQueue.map(({ title }) => title)).toEqual(['Your bet is saved']);
  expect(getOnBetslip()).toEqual(left);
});

test('a bet that takes long to save is saved once, however often one presses', async () => {
  const savedBets: SavedBet[] = [];
  const { store, fetch, getOnBetslip } = open(() => new Promise(() => undefined), savedBets);
  const press = () => void store.dispatch(saveBetslip('betslip'));
  const titles = () => store.getState().alert.dialogQueue.map(({ title }) => title);
  press();
  await vi.advanceTimersByTimeAsync(30_000);
  expect([titles(), getOnBetslip().length]).toEqual([['Still saving your bet'], 2]);
  press();
  const legs = ['B', 'A'].map((marketId) => ({ id: marketId, parts: [{ marketId, selectionId: 1 }] }));
  savedBets.push({ id: '1', legs });
  await vi.advanceTimersByTimeAsync(10_000);
  expect([fetch.mock.calls.length, titles(), getOnBetslip()]).toEqual([1, [], []]);
});
