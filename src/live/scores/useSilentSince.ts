import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import type { ResponseAge } from '#/services/http/answers';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { calcRemainingTtl } from './freshness';

const STEP_IN_MS = 2000;
/** A few requests may fail before anybody is told. */
const PATIENCE_IN_MS = 15_000;

/**
 * When the last answer to a query came, once it is old: although it is asked for all the time, none has come for a while.
 * Only time on screen counts, as nothing is asked for meanwhile.
 */
export function useSilentSince(queryKey: string, isAsked: boolean): number | undefined {
  const queries = useQueryClient();
  const isOnScreen = useHostScreenIsActive();
  const [silentSince, setSilentSince] = useState<number>();
  useEffect(() => {
    if (!isAsked || !isOnScreen) return undefined;
    const stateOf = () => queries.getQueryState<ResponseAge>([queryKey]);
    let lastAnswer = stateOf()?.dataUpdatedAt;
    let silentInMs = 0;
    const timer = setInterval(() => {
      const { data, dataUpdatedAt } = stateOf() ?? {};
      silentInMs = dataUpdatedAt === lastAnswer ? silentInMs + STEP_IN_MS : 0;
      lastAnswer = dataUpdatedAt;
      const isSilent = silentInMs > calcRemainingTtl(data, STEP_IN_MS) + PATIENCE_IN_MS;
      setSilentSince((isSilent && dataUpdatedAt) || undefined);
    }, STEP_IN_MS);
    return () => {
      clearInterval(timer);
      setSilentSince(undefined);
    };
  }, [queries, queryKey, isAsked, isOnScreen]);
  return silentSince;
}
