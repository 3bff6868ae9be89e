/*
 * Fetches an event's players through useGetPlayers and adds an index of their ids by team, built
 * again on each render that has a player map.
 */
import type { LivePlayersDocument } from '#/services/documents/live/players';
import { useGetPlayers } from '../../players/useGetPlayers';

export interface BoxScorePlayers extends LivePlayersDocument {
  /** The players' ids by their team, as the service writes it. */
  teamPlayers: Readonly<Record<string, readonly string[]>>;
}

function groupByTeam(playerMap: NonNullable<LivePlayersDocument['playerMap']>) {
  const teamPlayers: Record<string, string[]> = {};
  // A player without a team still gets a group, under the default key. Object.entries lists
  // integer-like ids in ascending order, so a team's ids needn't follow the document.
  for (const [id, { team = '' }] of Object.entries(playerMap)) (teamPlayers[team] ??= []).push(id);
  return teamPlayers;
}

export function useBoxScorePlayerData(eventId: number | undefined) {
  const { data, isLoading, isErrored } = useGetPlayers(eventId);
  const players: BoxScorePlayers | undefined = data?.playerMap && {
    ...data,
    teamPlayers: groupByTeam(data.playerMap),
  };
  return { players, isLoading, isErrored };
}
