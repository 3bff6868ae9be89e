import { useEffect, useEffectEvent } from 'react';
import type { OperationHandle } from '../httpTypes';
import { withTimeLimit } from '../withTimeLimit';

/**
 * Asks a service once for each key, and not while there is none. An answer that comes after its key has gone counts for
 * nobody.
 */
export function useRequestFor<Answer>(
  key: string | undefined,
  request: { start(): OperationHandle<Answer>; onSuccess(answer: Answer): void; onFailure?(): void },
) {
  const start = useEffectEvent(() => request.start());
  const succeed = useEffectEvent((answer: Answer) => request.onSuccess(answer));
  const fail = useEffectEvent(() => request.onFailure?.());

  useEffect(() => {
    if (!key) return undefined;
    let isCurrent = true;
    const handle = start();
    withTimeLimit(handle).then(
      (answer) => isCurrent && succeed(answer),
      () => isCurrent && fail(),
    );
    return () => {
      isCurrent = false;
      handle.cancelToken.cancel();
    };
  }, [key]);
}
