import type { LivePlayersDocument } from '#/services/documents/live/players';
import type { TeamKey } from '#/services/documents/live/teams';

// Services name the sides of an event in three ways. They are told apart here and nowhere else.

type ScoreKey = 'home' | 'away';
const scoreKeys: Readonly<Record<string, ScoreKey | undefined>> = { homeTeam: 'home', awayTeam: 'away' };
const teamKeys: Readonly<Record<string, TeamKey | undefined>> = { home: 'homeTeam', away: 'awayTeam' };

/** "homeTeam" is "home" in a score. */
export const parsePlayerKeyToScoreKey = (key: string | undefined): ScoreKey | undefined => scoreKeys[key ?? ''];

/** "Home", as plays and players say, is "homeTeam". */
export const parseTeamToPlayerKey = (team: string | undefined): TeamKey | undefined =>
  teamKeys[(team ?? '').toLowerCase()];

/** The team that a player belongs to: services name it by its side or by its abbreviation. */
export function findTeamKey(
  team: string | undefined,
  event: LivePlayersDocument['event'] | undefined,
): TeamKey | undefined {
  const keys: readonly TeamKey[] = ['homeTeam', 'awayTeam'];
  return (
    parseTeamToPlayerKey(team) ??
    keys.find((key) => key === team || (team !== undefined && event?.[key]?.abbrName === team))
  );
}

type LiveScore<Score> = Readonly<{ home?: Score; away?: Score; possession?: unknown }>;

/** The team on one side of the screen, with its score. */
export function getScoreTeam<Score>(
  score: LiveScore<Score> | undefined,
  players: Pick<LivePlayersDocument, 'event'> | undefined,
  side: 'leftTeam' | 'rightTeam',
) {
  const event = players?.event;
  const teamKey = event?.[side];
  const team = teamKey && event[teamKey];
  const scoreKey = parsePlayerKeyToScoreKey(teamKey);
  return {
    logoUrl: team?.logo ?? '',
    abbr: team?.abbrName ?? scoreKey,
    score: scoreKey && score?.[scoreKey],
    possession: scoreKey !== undefined && score?.possession === scoreKey,
  };
}
