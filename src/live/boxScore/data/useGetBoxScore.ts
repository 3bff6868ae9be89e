import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useGetBoxScorePlayerMarkets } from '../../players/useGetPlayerMarkets';
import { SHORTEST_POLL_IN_MS } from '../../scores/freshness';
import { usePacedPolling } from '../../scores/usePacedPolling';
import { enrichBoxScoreGroups } from './playerMarketGroups';

/** What the players of a live event have done so far, with the markets on them. */
export function useGetBoxScore(eventId: number | undefined) {
  const { methods } = useDependencies();
  const markets = useGetBoxScorePlayerMarkets(`box-score-${eventId}`, eventId);
  const { data, isLoading, isPending, isErrored, makeManualRequest } = usePacedPolling(
    () => methods[HostType.QVX_API].getBoxScore.fetch(eventId ?? ''),
    SHORTEST_POLL_IN_MS,
    Boolean(eventId),
  );
  return {
    data: data?.groups && { ...data, groups: enrichBoxScoreGroups(data, markets) },
    isLoading: !data && (isLoading || isPending),
    isPending,
    isErrored,
    retry: makeManualRequest,
  };
}
