import type { Ids, League } from './league.ts';
import { FUTURES, priceFutures, settleFutures } from './markets/futures.ts';
import type { MarketRegistry } from './markets/marketRegistry.ts';
import type { Market, Outright, SportEvent } from './worldTypes.ts';

const MINUTE_IN_MS = 60_000;

/** A league's table from here to a last day, with the futures on it. */
export interface Season {
  league: League;
  outright: Outright;
  markets: Market[];
  endsAt: number;
}

export function openSeason(league: League, endsAt: number, registry: MarketRegistry, ids: Ids): Season {
  const { competitionId, eventTypeId, name } = league.data;
  const eventId = ids.next('event');
  const runners = league.teams.map(({ side }) => ({ name: side.name, teamId: side.teamId, handicap: 0 }));
  const markets = FUTURES.map(({ marketType, marketName, places }) =>
    registry.open(eventId, {
      marketType,
      marketName: `${name} ${marketName}`,
      inPlay: false,
      winners: places === 1 ? 'one' : 'any',
      runners,
    }),
  );
  for (const team of league.teams) team.wins = 0;
  const marketIds = markets.map((market) => market.marketId);
  const openDate = new Date(endsAt).toISOString();
  const teams = league.teams.map(({ side }) => side);
  const outright = { eventId, eventTypeId, competitionId, name, openDate, marketIds, teams };
  return { league, markets, endsAt, outright };
}

/** Returns the markets whose prices changed. */
export function priceSeason({ league, markets, endsAt }: Season, now: number): Market[] {
  const games = Math.max(endsAt - now, 0) / (league.data.everyMinutes * MINUTE_IN_MS);
  return priceFutures(markets, league, (2 * games) / league.teams.length);
}

export function countWin({ league }: Season, { home, away, score }: SportEvent) {
  if (score.home === score.away) return;
  const { teamId } = score.home > score.away ? home : away;
  const winner = league.teams.find(({ side }) => side.teamId === teamId);
  if (winner) winner.wins += 1;
}

export function closeSeason({ league, markets }: Season): Market[] {
  settleFutures(markets, league);
  return markets;
}
