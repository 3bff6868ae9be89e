import { useEffect, useEffectEvent } from 'react';
import { askUntilAnswered } from '../askUntilAnswered';
import type { OperationHandle } from '../httpTypes';

/**
 * Asks a service for each key until it answers, and not while there is no key. An answer that comes after its key has
 * gone counts for nobody.
 */
export function useRequestFor<Answer>(
  key: string | undefined,
  request: { start(): OperationHandle<Answer>; onSuccess(answer: Answer): void; onFailure?(error: unknown): void },
) {
  const start = useEffectEvent(() => request.start());
  const succeed = useEffectEvent((answer: Answer) => request.onSuccess(answer));
  const fail = useEffectEvent((error: unknown) => request.onFailure?.(error));

  useEffect(() => {
    if (!key) return undefined;
    let isCurrent = true;
    let latest: OperationHandle<Answer> | undefined;

    async function ask() {
      latest = start();
      try {
        const answer = await latest.promise;
        // What can't be used is a failure, too.
        if (isCurrent) succeed(answer);
      } catch (error) {
        if (isCurrent) fail(error);
        throw error;
      }
    }
    void askUntilAnswered(ask, () => isCurrent);
    return () => {
      isCurrent = false;
      latest?.cancelToken.cancel();
    };
  }, [key]);
}
