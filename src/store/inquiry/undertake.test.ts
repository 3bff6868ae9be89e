import { afterEach, expect, test, vi } from 'vitest';
import { withoutCustomersDialogs } from '#/navigation/model/alertSlice';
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
  ask('cashOut', '1');
  await vi.advanceTimersByTimeAsync(31_000);
  const [offer, , cashOut] = dialogs();
  expect(dialogs()).toEqual([offer, offer, cashOut]);
  expect(cashOut).not.toBe(offer);

  answerOffer({ type: 'Refused', answer: undefined });
  await vi.advanceTimersByTimeAsync(0);
  expect(dialogs()).toEqual([offer, cashOut]);

  expect(withoutCustomersDialogs(store.getState().alert).dialogQueue).toEqual([]);
});
