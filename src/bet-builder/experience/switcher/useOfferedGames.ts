import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { readSwitcherAnswer, type SwitcherGames } from './switcherGames';

/** A page without a game of its own stays empty until the games are known: the first failure is made good at once. */
const getIntervalInMs = (areKnown: boolean, hasFailed: boolean) => {
  if (areKnown) return 30_000;
  return hasFailed ? 8_000 : 2_000;
};

export interface OfferedGames {
  /** Absent while they aren't known. */
  games?: SwitcherGames;
  isLoading: boolean;
  /** Asks again for those that couldn't be had. */
  onRetry?: () => void;
}

/** The games with a bet builder, kept fresh while the page is in front. */
export function useOfferedGames(): OfferedGames {
  const { methods } = useDependencies();
  const [intervalInMs, setIntervalInMs] = useState(getIntervalInMs(false, false));
  const { data, requestCount, makeManualRequest } = usePollingAPI(
    () => methods[HostType.CHAPI].getEventSwitcherData(),
    intervalInMs,
  );
  // Nobody reads of a single failure.
  const hasFailed = !data && requestCount > 1;
  const nextIntervalInMs = getIntervalInMs(data !== undefined, hasFailed);
  if (nextIntervalInMs !== intervalInMs) setIntervalInMs(nextIntervalInMs);
  return {
    games: data && readSwitcherAnswer(data),
    isLoading: !data && !hasFailed,
    onRetry: hasFailed ? () => void makeManualRequest() : undefined,
  };
}
