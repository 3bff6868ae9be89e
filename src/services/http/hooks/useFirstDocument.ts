import { useState } from 'react';
import { isNotFound } from '../answers';
import type { OperationHandle } from '../httpTypes';
import { useRequestFor } from './useRequestFor';

interface Outcome<Document> {
  data?: Document;
  isErrored: boolean;
  /** The service knows of no such document. */
  isMissing: boolean;
}

const waiting = { isErrored: false, isMissing: false };

/** That there is no document is an answer, too: it ends the asking. */
function orNothing<Document>({ promise, ...handle }: OperationHandle<Document>): OperationHandle<Document | undefined> {
  const answer = promise.catch((error: unknown) => {
    if (isNotFound(error)) return undefined;
    throw error;
  });
  return { ...handle, promise: answer };
}

/** What a view can't begin without: asked for until it comes. `retry` doesn't wait any longer. */
export function useFirstDocument<Document>(start: () => OperationHandle<Document>, isEnabled = true) {
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome<Document>>(waiting);
  useRequestFor(isEnabled ? String(attempt + 1) : undefined, {
    start: () => orNothing(start()),
    onSuccess: (data) => setOutcome({ data, isErrored: false, isMissing: data === undefined }),
    onFailure: () => setOutcome(({ data }) => ({ data, isErrored: true, isMissing: false })),
  });

  function retry() {
    setOutcome(waiting);
    setAttempt((last) => last + 1);
  }
  return { ...outcome, retry };
}
