import { afterEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { createStreamBench } from '#/testing/streamBench';
import { cashoutEligibiltyBetslipChange$ } from './cashOutEligibility';

afterEach(() => void vi.useRealTimers());

test('which of its markets can be cashed out is asked from the log-in on, once for each change of the betslip', async () => {
  const { store, run, addToBetslip } = createStreamBench();
  const fetch = vi.fn((_ids: string[]) => ({ promise: Promise.resolve({}) }));
  run(
    cashoutEligibiltyBetslipChange$({
      store,
      methods: { [HostType.DQN]: { validateEligibility: { fetch } } } as never,
    }),
  );
  addToBetslip('1');
  await vi.runAllTimersAsync();
  expect(fetch).not.toHaveBeenCalled();
  store.dispatch(accountActions.setSessionDetails({ created: null }));
  store.dispatch(betslipActions.setAcceptLowerOdds(true));
  addToBetslip('2');
  store.dispatch(betslipActions.clearBetslip());
  await vi.runAllTimersAsync();
  expect(fetch.mock.calls.map(([ids]) => ids)).toEqual([['1'], ['1', '2']]);
});
