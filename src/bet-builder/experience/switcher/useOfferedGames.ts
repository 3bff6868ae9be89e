import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { readSwitcherAnswer, type SwitcherGames } from './switcherGames';

const INTERVAL_IN_MS = 30_000;
/** A page without a game of its own stays empty until the games are known. */
const FIRST_INTERVAL_IN_MS = 2_000;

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
  const [areKnown, setAreKnown] = useState(false);
  const { data, requestCount, makeManualRequest } = usePollingAPI(
    () => methods[HostType.CHAPI].getEventSwitcherData(),
    areKnown ? INTERVAL_IN_MS : FIRST_INTERVAL_IN_MS,
  );
  if (data && !areKnown) setAreKnown(true);
  // A single failure is made good before anybody reads of it.
  const hasFailed = !data && requestCount > 1;
  return {
    games: data && readSwitcherAnswer(data),
    isLoading: !data && !hasFailed,
    onRetry: hasFailed ? () => void makeManualRequest() : undefined,
  };
}
