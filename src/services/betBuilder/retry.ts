import axios, { type CancelToken } from 'axios';

interface RetrySettings<Answer> {
  /** Attempts in all, the first included. */
  maxRetries?: number;
  delayBetweenRetriesInMs?: number;
  shouldRetryAgainOnResponse?(answer: Answer): boolean;
  /** Ends everything at once: nobody waits for a request that was given up. */
  cancelToken?: CancelToken;
}

function wait(delayInMs: number, cancelToken: CancelToken | undefined): Promise<void> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, delayInMs);
    void cancelToken?.promise.then((cancellation) => {
      clearTimeout(timer);
      reject(cancellation);
    });
  });
}

/** Tries until an answer is accepted. The last answer counts, whatever it says; so does the last failure. */
export async function retry<Answer>(
  attempt: () => Promise<Answer>,
  {
    maxRetries = 3,
    delayBetweenRetriesInMs = 5_000,
    shouldRetryAgainOnResponse = () => false,
    cancelToken,
  }: RetrySettings<Answer> = {},
): Promise<Answer> {
  for (let attemptNumber = 1; attemptNumber <= maxRetries; attemptNumber += 1) {
    const isLast = attemptNumber === maxRetries;
    if (attemptNumber > 1) await wait(delayBetweenRetriesInMs, cancelToken);
    try {
      const answer = await attempt();
      // Asked of the last answer, too: one that can't be read is a failure.
      if (!shouldRetryAgainOnResponse(answer) || isLast) return answer;
    } catch (error) {
      if (isLast || axios.isCancel(error)) throw error;
    }
  }
  throw new Error('Retry failed');
}
