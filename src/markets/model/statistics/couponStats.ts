import type { CouponStats, StatsTeam } from '#/services/documents/couponStats';
import { getCompetitorsByEventName } from '../layout/eventNames';

type Widgets = NonNullable<CouponStats['widgets']>;

export interface TeamIds {
  /** Selection ids; 0 stands for a team that isn't known. */
  homeTeamId: number;
  awayTeamId: number;
}

/** Teams that aren't marked as home and away are told by their ids: the lower one is the away team's. */
export function assignTeamIds(selections: Readonly<Record<string, StatsTeam>> = {}): TeamIds {
  const idOf = (side: StatsTeam['homeOrAway']) =>
    Number(Object.values(selections).findLast(({ homeOrAway }) => homeOrAway === side)?.selectionId ?? 0);
  const marked = { homeTeamId: idOf('HOME'), awayTeamId: idOf('AWAY') };
  const [awayTeamId, homeTeamId] = Object.keys(selections)
    .map(Number)
    .toSorted((first, second) => first - second);
  if ((marked.homeTeamId && marked.awayTeamId) || !awayTeamId || !homeTeamId) return marked;
  return { homeTeamId, awayTeamId };
}

const isSpreadDataEmpty = ({ data, hasPlacedBets }: NonNullable<Widgets['spread']>) =>
  !data?.money?.length || !data.bet?.length || !hasPlacedBets;
const isSelectionsDataEmpty = ({ selections = {} }: { selections?: object }) => Object.keys(selections).length !== 2;

/** Statistics begin with the away team. Rows of prices go by the event's name, and "Bears v Lions" begins with the home team. */
export function putAwayFirst<Team extends { name?: string }>(
  teams: readonly [Team, Team],
  eventName: string | undefined,
): readonly [away: Team, home: Team] {
  const [first, second] = teams;
  const side = getCompetitorsByEventName(eventName).find(({ name }) => name === first.name)?.homeOrAway;
  return side === 'HOME' ? [second, first] : teams;
}

/** Which of the widgets have nothing to show. */
export function checkEmptyStatsData(stats: CouponStats | undefined) {
  const { spread, recordAgainst, lastFiveGames } = stats?.widgets ?? {};
  return {
    isSpreadEmpty: !spread || isSpreadDataEmpty(spread),
    isRecordAgainstEmpty: !recordAgainst || isSelectionsDataEmpty(recordAgainst),
    isLastFiveGamesEmpty: !lastFiveGames || isSelectionsDataEmpty(lastFiveGames),
  };
}

/** What a bet's event says of the statistics that stood beside it. */
export function getStatsAnalyticsStatus(hasStats: boolean, isOverlayOpen: boolean): string | undefined {
  if (!hasStats) return undefined;
  return isOverlayOpen ? 'stats_enabled:overlay_open' : 'stats_enabled:overlay_closed';
}
