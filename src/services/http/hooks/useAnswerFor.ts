import { useState } from 'react';
import type { OperationHandle } from '../httpTypes';
import { useRequestFor } from './useRequestFor';
import { useStillWaiting } from './useStillWaiting';

interface Outcome {
  /** The question that it is about. */
  question?: string;
  isAnswered: boolean;
  failures: number;
  error?: unknown;
}

/**
 * `useRequestFor`, with what a screen says meanwhile. A single failure is made good before anybody reads of it; after more
 * of them, or a long wait, the screen offers to try again, while the asking goes on. Without a key nothing is asked.
 */
export function useAnswerFor<Answer>(
  key: string | undefined,
  {
    start,
    onSuccess,
    onFailure,
  }: { start(): OperationHandle<Answer>; onSuccess(answer: Answer): void; onFailure?(): void },
) {
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome>();
  const question = key === undefined ? undefined : `${key} ${attempt}`;
  const current = outcome && outcome.question === question ? outcome : { question, isAnswered: false, failures: 0 };
  useRequestFor(question, {
    start,
    onSuccess(answer) {
      setOutcome({ question, isAnswered: true, failures: 0 });
      onSuccess(answer);
    },
    onFailure(error) {
      setOutcome({ question, isAnswered: false, failures: current.failures + 1, error });
      onFailure?.();
    },
  });

  const isStillWaiting = useStillWaiting(current.isAnswered ? undefined : question);
  const isLoading = isStillWaiting && current.failures < 2;
  return {
    isLoading,
    hasFailed: question !== undefined && !isLoading && !current.isAnswered,
    /** What the last request failed with. */
    error: current.error,
    askAgain: () => setAttempt((count) => count + 1),
  };
}
