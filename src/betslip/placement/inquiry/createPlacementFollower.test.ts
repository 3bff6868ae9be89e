import axios from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { HostType } from '#/config/environment/hostTypes';
import type { StoredKey } from '#/config/storage/storageKeys';
import { createStreamBench } from '#/testing/streamBench';
import { betslipActions } from '../../model/betslipSlice';
import { createPlacementFollower } from './createPlacementFollower';

afterEach(() => void vi.useRealTimers());

const asRequest = <Answer>(promise: Promise<Answer>) => ({ promise, cancelToken: axios.CancelToken.source() });

const createFollower = (storageKey: StoredKey) =>
  createPlacementFollower({
    storageKey,
    prepare: () => () => asRequest(Promise.reject(new Error('cut'))),
    readAnswer: (answer) => ({ type: 'Taken', answer }),
    findInListedBets: () => undefined,
    listReceipts: () => [],
    isPlacing: ({ betslip }) => betslip.placingBetStatus.type === 'PlacingBet',
    letGo: ({ store }) => void store.dispatch(betslipActions.resetPlacingBetStatus()),
    tell: () => undefined,
  });

/** A bet of the bet builder, on its way to a service that doesn't answer. */
function press() {
  const getMyBets = { fetch: () => asRequest(Promise.resolve({ bets: [] })) };
  const methods = { [HostType.SB_API]: { getMyBets } };
  const { store, dependencies } = createStreamBench({ methods, runtimeEnv: { getApiKey: () => 'key' } });
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  store.dispatch(betslipActions.placeBet({}));
  const follower = createFollower('bet-builder/unansweredBets');
  void follower.sendBets(dependencies, 'ref', { wanted: { key: 'key', names: [], title: '$5 on Bears' } });
  return { store, dependencies, follower };
}

test('what another tab has told is forgotten with its dialog, and by its own betslip only', async () => {
  const { store, dependencies, follower } = press();
  const getNews = () => [
    Object.keys(store.getState().betslip.unansweredBets),
    store.getState().alert.dialogQueue.length,
  ];
  await vi.advanceTimersByTimeAsync(31_000);
  createFollower('betslip/unansweredBets').forgetKnownBets(dependencies);
  expect(getNews()).toEqual([['ref'], 1]);
  dependencies.storage.setItem('bet-builder/unansweredBets', undefined);
  follower.forgetKnownBets(dependencies);
  expect(getNews()).toEqual([[], 0]);
});

test('the progress view goes when the customer does', async () => {
  const { store } = press();
  await vi.advanceTimersByTimeAsync(1_000);
  store.dispatch(accountActions.logout());
  await vi.advanceTimersByTimeAsync(60_000);
  expect(store.getState().betslip.placingBetStatus.type).toBe('NotPlacingBet');
});
