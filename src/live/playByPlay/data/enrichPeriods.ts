/*
 * Joins the periods of a basketball document with scores, player pictures and markets. Each period
 * gets its key and plays from completeSection, and its own points from the document's table of
 * scores per period. Plays are enriched last, whichever document they came from.
 */
import type { PlayByPlayDocument, PlayRecord, PlaySection } from '#/services/documents/live/playByPlay';
import type { LivePlayersDocument, PlayerMarketsDocument } from '#/services/documents/live/players';
import { parseTeamToPlayerKey } from '../../model/teamKeys';
import { placeScore, type SectionScore, type SectionTeam } from './placeScore';
import { getMarketsByPlayer, type PlayMarketGroup } from './playMarkets';
import { completeSection } from './sections';

interface PicturedPlayer {
  id: string;
  image?: string;
  teamLogo?: string;
}

export interface PeriodPlay extends Omit<PlayRecord, 'score' | 'players'> {
  teamLogo?: string;
  players?: PicturedPlayer[];
  score: SectionScore;
  marketGroups: PlayMarketGroup[];
}

export interface Period extends Omit<PlaySection, 'plays'> {
  name?: string;
  isPartialPeriod: boolean;
  /** With the points of this period. */
  leftTeam: SectionTeam;
  rightTeam: SectionTeam;
  plays?: PeriodPlay[];
}

/** The periods with their teams, the players' pictures and, below each play, the markets on its players. */
export function enrichPeriods(
  reference: PlayByPlayDocument | undefined,
  { periods, score, stats }: PlayByPlayDocument,
  players: LivePlayersDocument | undefined,
  markets: PlayerMarketsDocument | undefined,
): Period[] | undefined {
  const event = players?.event;
  // All three are needed: a document without a score gives no periods, and so no rows, even if it
  // lists some.
  if (!event || !periods || !score) return undefined;

  function enrichPlay(play: PlayRecord): PeriodPlay {
    const team = parseTeamToPlayerKey(play.team);
    // A player who is not in the player map keeps their id and gets neither picture nor logo.
    return {
      ...play,
      teamLogo: team && event?.[team]?.logo,
      players: play.players?.map(({ id }) => ({
        id,
        image: players?.playerMap?.[id]?.image,
        teamLogo: players?.playerMap?.[id]?.teamLogo,
      })),
      score: placeScore(play.score, players),
      marketGroups: getMarketsByPlayer(markets, play.players, stats),
    };
  }
  return periods.map((period) => {
    const { key, plays, isPartial } = completeSection(period, reference?.periods, 'period-in-progress');
    // The points are looked up under the period's original key. A running period is called
    // 'period-in-progress' in the list, but the table knows it as, say, 'period-1'.
    return {
      ...period,
      key,
      isPartialPeriod: isPartial,
      ...placeScore(score.scorePerPeriod?.[period.key], players),
      plays: plays?.map(enrichPlay),
    };
  });
}
