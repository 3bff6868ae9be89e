import type { LivePlayersDocument } from '#/services/documents/live/players';
import { getScoreTeam, parsePlayerKeyToScoreKey } from '../../model/teamKeys';

type SideScore = Readonly<{ home?: number; away?: number }>;

/** A side of the screen, as heads and plays show it. */
export interface SectionTeam {
  abbr?: string;
  score?: number;
  logoUrl?: string;
  /** The play brought this side its points. */
  scored?: boolean;
}

export interface SectionScore {
  leftTeam: SectionTeam;
  rightTeam: SectionTeam;
}

/** A score with the teams as the screen places them. Without the teams the guests stand on the left. */
export function placeScore(
  score: (SideScore & { scored?: string }) | undefined,
  players: LivePlayersDocument | undefined,
): SectionScore {
  const place = (side: 'leftTeam' | 'rightTeam', fallback: string): SectionTeam => {
    const team = getScoreTeam(score, players, side);
    const scoreKey = parsePlayerKeyToScoreKey(players?.event?.[side]);
    return { ...team, abbr: team.abbr ?? fallback, scored: scoreKey !== undefined && score?.scored === scoreKey };
  };
  return { leftTeam: place('leftTeam', 'Away'), rightTeam: place('rightTeam', 'Home') };
}
