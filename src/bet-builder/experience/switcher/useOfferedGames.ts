import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { readSwitcherAnswer, type SwitcherGames } from './switcherGames';

const INTERVAL_IN_MS = 30_000;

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
  const { data, isErrored, requestCount, makeManualRequest } = usePollingAPI(
    () => methods[HostType.CHAPI].getEventSwitcherData(),
    INTERVAL_IN_MS,
  );
  return {
    games: data && readSwitcherAnswer(data),
    isLoading: !data && !isErrored,
    onRetry: !data && requestCount > 0 ? () => void makeManualRequest() : undefined,
  };
}
