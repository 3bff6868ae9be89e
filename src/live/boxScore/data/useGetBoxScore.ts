/*
 * Joins the table config, the players, their markets and the polled box score of one event into
 * one result. The config and the players act as gates: when either is missing, neither the markets
 * nor the box score are asked for. The groups are joined with the markets anew on each render, so
 * fresh markets show without a fresh box score.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useHasFailed } from '#/config/rendering/useHasFailed';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { useFirstDocument } from '#/services/http/hooks/useFirstDocument';
import { useGetPlayers } from '../../players/useGetPlayers';
import { useGetBoxScorePlayerMarkets } from '../../players/useGetPlayerMarkets';
import { SHORTEST_POLL_IN_MS } from '../../scores/freshness';
import { usePacedPolling } from '../../scores/usePacedPolling';
import { enrichBoxScoreGroups } from './playerMarketGroups';

/**
 * What the players of a live event have done so far, with the markets on them and the tables that the league has for it.
 * What has come once stays while a later question fails.
 */
export function useGetBoxScore(eventId: number) {
  const { getBoxScore, getBoxScoreConfig } = useDependencies().methods[HostType.QVX_API];
  const config = useFirstDocument(() => getBoxScoreConfig.fetch(eventId));
  const players = useGetPlayers(eventId);
  const isMissing = config.isMissing || players.isMissing;

  const markets = useGetBoxScorePlayerMarkets(`box-score-${eventId}`, isMissing ? undefined : eventId);
  const boxScore = usePacedPolling(() => getBoxScore.fetch(eventId), SHORTEST_POLL_IN_MS, !isMissing);
  const answer = useLastKnown(boxScore.data);
  const groups = useLastKnown(boxScore.data?.groups);

  // Groups aren't asked for: an answer without them completes the whole too, so callers must still
  // expect undefined groups.
  const isComplete = Boolean(config.data && players.data && answer);
  const hasFailed = useHasFailed(isMissing || boxScore.isErrored || players.isErrored || config.isErrored, isComplete);
  // The config and the players are asked for again just while they have no data; the box score is
  // asked for each time.
  function retry() {
    if (!config.data) config.retry();
    if (!players.data) players.retry();
    void boxScore.makeManualRequest();
  }
  return {
    config: config.data,
    players: players.data,
    groups: groups && enrichBoxScoreGroups(groups, markets),
    isComplete,
    isMissing,
    hasFailed,
    retry,
  };
}
