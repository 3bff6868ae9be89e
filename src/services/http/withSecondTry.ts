import { isNotFound } from './answers';
import type { OperationHandle } from './httpTypes';

const PAUSE_IN_MS = 1_000;

/**
 * A request that fails once is made again, before the customer learns of it. What isn't there won't be there then, and
 * what was given up has taken long enough.
 */
export function withSecondTry<Answer>(start: () => OperationHandle<Answer>): OperationHandle<Answer> {
  const first = start();
  const { token } = first.cancelToken;
  async function askAgain(error: unknown) {
    if (token.reason || isNotFound(error)) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_IN_MS));
    token.throwIfRequested();
    const second = start();
    void token.promise.then(() => second.cancelToken.cancel());
    return second.promise;
  }
  return { ...first, promise: first.promise.catch(askAgain) };
}
