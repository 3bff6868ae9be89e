import { useEffect, useEffectEvent } from 'react';
import type { ResponseAge } from '#/services/http/answers';
import { calcRemainingTtl, SHORTEST_POLL_IN_MS } from './freshness';

/** Keeps a poll's interval at what is left of the last answer's freshness. */
export function useMaxAgeDelay(
  setInterval: (intervalInMs: number) => void,
  data: ResponseAge | undefined,
  intervalInMs: number,
  enabled = true,
) {
  const change = useEffectEvent(setInterval);
  useEffect(() => {
    if (!enabled) return;
    const remaining = calcRemainingTtl(data, SHORTEST_POLL_IN_MS, intervalInMs);
    if (remaining !== intervalInMs) change(remaining);
  }, [data, intervalInMs, enabled]);
}
