import { useEffect, useEffectEvent, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import type { OperationHandle } from '#/services/http/httpTypes';
import { paceAfterFailures } from '#/services/http/waitAfterFailures';
import { askTogether } from './askTogether';

interface Question<Key, Answer> {
  ask(keys: readonly Key[]): OperationHandle<Answer>;
  onAnswer(answer: Answer): void;
  pauseInMs: number;
}

/**
 * Keeps current what is wanted now, while its screen is the one that the customer looks at: see `askTogether`. Gives a
 * function that asks for all of it at once.
 */
export function useAskTogether<Key extends string | number, Answer>(
  wanted: readonly Key[],
  question: Question<Key, Answer>,
) {
  const [wanted$] = useState(() => new BehaviorSubject(wanted));
  const isActive = useHostScreenIsActive();
  const [round, setRound] = useState(0);
  const ask = useEffectEvent((keys: readonly Key[]) => question.ask(keys));
  const tell = useEffectEvent((result: { answer: Answer } | undefined) => result && question.onAnswer(result.answer));

  const declare = useEffectEvent(() => wanted$.next(wanted));
  const key = wanted.join();
  useEffect(() => declare(), [key]);

  const { pauseInMs } = question;
  useEffect(() => {
    if (!isActive) return undefined;
    let latest: OperationHandle<Answer> | undefined;
    let failuresInARow = 0;
    const answers$ = wanted$.pipe(
      askTogether({
        async ask(keys) {
          try {
            latest = ask(keys);
            const answer = await latest.promise;
            failuresInARow = 0;
            return { answer };
          } catch {
            failuresInARow += 1;
            return undefined;
          }
        },
        getPauseInMs: () => paceAfterFailures(failuresInARow, pauseInMs),
      }),
    );
    const subscription = answers$.subscribe((result) => tell(result));
    return () => {
      subscription.unsubscribe();
      latest?.cancelToken.cancel();
    };
  }, [wanted$, isActive, round, pauseInMs]);

  return () => setRound((count) => count + 1);
}
