import { useState } from 'react';
import type { ResponseAge } from '#/services/http/answers';
import type { StartRequest } from '#/services/http/hooks/requestState';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { calcRemainingTtl, SHORTEST_POLL_IN_MS } from './freshness';

/** Asks again as soon as the last answer has grown old, as far as the service says when that is. */
export function usePacedPolling<Answer extends ResponseAge>(
  start: StartRequest<Answer>,
  firstIntervalInMs: number,
  isEnabled = true,
) {
  const [intervalInMs, setIntervalInMs] = useState(firstIntervalInMs);
  const api = usePollingAPI(start, intervalInMs, isEnabled);
  const { data } = api;
  const [lastAnswer, setLastAnswer] = useState<Answer>();
  if (data !== lastAnswer) {
    setLastAnswer(data);
    setIntervalInMs(calcRemainingTtl(data, SHORTEST_POLL_IN_MS, intervalInMs));
  }
  return api;
}
