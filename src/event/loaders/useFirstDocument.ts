import { useState } from 'react';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import type { OperationHandle } from '#/services/http/httpTypes';

interface Outcome<Document> {
  data?: Document;
  isErrored: boolean;
}

/** What a page can't begin without: asked for until it comes. `retry` doesn't wait any longer. */
export function useFirstDocument<Document>(start: () => OperationHandle<Document>, isEnabled = true) {
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome<Document>>({ isErrored: false });
  useRequestFor(isEnabled ? String(attempt + 1) : undefined, {
    start,
    onSuccess: (data) => setOutcome({ data, isErrored: false }),
    onFailure: () => setOutcome(({ data }) => ({ data, isErrored: true })),
  });

  function retry() {
    setOutcome({ isErrored: false });
    setAttempt((last) => last + 1);
  }
  return { ...outcome, retry };
}
