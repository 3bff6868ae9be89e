import axios from 'axios';
import { isNotFound } from './answers';
import type { OperationHandle } from './httpTypes';
import { withTimeLimit } from './withTimeLimit';

const PAUSE_IN_MS = 1_000;

/**
 * A request that fails once is made again, before the customer learns of it. What isn't there won't be there then. Both
 * tries together take no longer than one.
 */
export function withSecondTry<Answer>(start: () => OperationHandle<Answer>): OperationHandle<Answer> {
  const first = start();
  const { token } = first.cancelToken;
  async function askAgain(error: unknown) {
    if (axios.isCancel(error) || isNotFound(error)) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_IN_MS));
    token.throwIfRequested();
    const second = start();
    void token.promise.then(() => second.cancelToken.cancel());
    return second.promise;
  }
  return { ...first, promise: withTimeLimit({ ...first, promise: first.promise.catch(askAgain) }) };
}
