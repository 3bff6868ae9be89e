import { afterEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { withoutCustomersDialogs } from '#/navigation/model/alertSlice';
import { pause } from '#/services/http/pause';
import { createStreamBench } from '#/testing/streamBench';
import type { Finding } from './inquiry';
import { undertake, type Undertaking } from './undertake';

afterEach(() => void vi.useRealTimers());

test('each request without an answer has a dialog of its own, until that is known; they are the customer’s', async () => {
  vi.useFakeTimers();
  const { store } = createStreamBench({});
  const dialogs = () => store.getState().alert.dialogQueue.map(({ title }) => title);
  function ask(kind: Undertaking<string>['kind'], id: string) {
    let answer: (finding: Finding<string, unknown>) => void = () => undefined;
    const outcome = new Promise<Finding<string, unknown>>((resolve) => (answer = resolve));
    void store.dispatch(undertake({ kind, id, send: () => outcome, lookUp: () => outcome, tell: () => undefined }));
    return answer;
  }
  const answerOffer = ask('offer', '1');
  ask('offer', '2');
  const answerCashOut = ask('cashOut', '1');
  await vi.advanceTimersByTimeAsync(31_000);
  const [offer, , cashOut] = dialogs();
  expect(dialogs()).toEqual([offer, offer, cashOut]);
  expect(cashOut).not.toBe(offer);

  answerOffer({ type: 'Refused', answer: undefined });
  await vi.advanceTimersByTimeAsync(0);
  expect(dialogs()).toEqual([offer, cashOut]);

  answerCashOut({ type: 'Taken', answer: '' });
  await vi.advanceTimersByTimeAsync(0);
  expect(dialogs()).toEqual([offer, 'Your bet was cashed out']);
  expect(withoutCustomersDialogs(store.getState().alert).dialogQueue).toEqual([]);
});

test('what the customer no longer waits for isn’t sent again, though looking for it has begun before', async () => {
  vi.useFakeTimers();
  const { store } = createStreamBench({});
  const send = vi.fn(() => Promise.reject(new Error('The connection was cut.')));
  const lookUp = () => pause(40_000).then((): Finding<string, unknown> => ({ type: 'Unlisted' }));
  void store.dispatch(undertake({ kind: 'cashOut', id: '1', isTakenOnce: true, send, lookUp, tell: () => undefined }));
  await vi.advanceTimersByTimeAsync(120_000);
  expect(send).toHaveBeenCalledOnce();
});

test('what a customer has asked for isn’t sent in the name of the next one', async () => {
  vi.useFakeTimers();
  const { store } = createStreamBench({});
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  const send = vi.fn(async () => ({ type: 'Taken', answer: '' }) as const);
  let answer = (_finding: Finding<string, unknown>) => {};
  const lookUp = () => new Promise<Finding<string, unknown>>((resolve) => (answer = resolve));
  void store.dispatch(undertake({ kind: 'savedBet', id: '1', mayBeHeld: true, send, lookUp, tell: () => undefined }));
  store.dispatch(accountActions.logout());
  store.dispatch(accountActions.setUserDetails({ userId: 'bob' }));
  answer({ type: 'Unlisted' });
  await vi.advanceTimersByTimeAsync(1_000);
  expect(send).not.toHaveBeenCalled();
});
