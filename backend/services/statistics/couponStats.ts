import type { CouponStats, RecordAgainst } from '#/services/documents/couponStats';
import { Refusal } from '../../refusal.ts';
import { createRandom, type Random } from '../../world/model/random.ts';
import type { Market, Side, SideName, SportEvent, World } from '../../world/worldTypes.ts';
import { listEvents } from '../content/worldLists.ts';
import { SIDES } from '../live/teams.ts';
import { findOpenMarkets } from '../wire/markets.ts';

const gamesShown = 5;

const findSpread = (world: World, { marketIds }: SportEvent) =>
  findOpenMarkets(world, marketIds).find(({ marketType }) => marketType === 'SPREAD');

/** There are statistics to every event with a spread. */
export const listEventsWithStats = (world: World) =>
  listEvents(world, (event) => findSpread(world, event) !== undefined).map(({ eventId }) => eventId);

/** The latest first: those that the world remembers, before them some from before its time. */
function listResults(world: World, { teamId }: Side): string[] {
  const finished = [...world.events.values()]
    .filter(({ phase, isCancelled, home, away }) => {
      return phase === 'finished' && !isCancelled && [home.teamId, away.teamId].includes(teamId);
    })
    .toSorted((a, b) => b.openDate.localeCompare(a.openDate))
    .map(({ home, score }) => {
      const lead = home.teamId === teamId ? score.home - score.away : score.away - score.home;
      return lead === 0 ? 'T' : lead > 0 ? 'W' : 'L';
    });
  const random = createRandom(world.seed + teamId);
  const earlier = Array.from({ length: gamesShown }, () => (random.chance(0.5) ? 'W' : 'L'));
  return [...finished, ...earlier].slice(0, gamesShown);
}

function inventRecord(random: Random): string {
  const won = random.whole(0, gamesShown);
  return `${won}-${gamesShown - won}`;
}

/** Against the moneyline a team has won what it has won. */
function createRecords(results: readonly string[], random: Random): RecordAgainst {
  const count = (wanted: string) => results.filter((result) => result === wanted).length;
  return {
    spread: inventRecord(random),
    moneyline: `${count('W')}-${count('L')}`,
    total: inventRecord(random),
  };
}

function splitShares([home, away]: readonly [number, number], random: Random) {
  const percentage = random.whole(20, 80);
  return [
    { selectionId: home, percentage },
    { selectionId: away, percentage: 100 - percentage },
  ];
}

function selectionOf({ runners }: Market, side: SideName): number {
  return runners.find((runner) => runner.side === side)?.selectionId ?? 0;
}

export function createCouponStats(world: World, event: SportEvent): CouponStats {
  const market = findSpread(world, event);
  if (!market) throw new Refusal(404, 'There are no statistics to this event.');
  const random = createRandom(world.seed + event.eventId);
  const ids = { home: selectionOf(market, 'home'), away: selectionOf(market, 'away') };
  const byTeam = <Value>(describe: (side: SideName) => Value) =>
    Object.fromEntries(SIDES.map((side) => [ids[side], describe(side)]));
  const both = [ids.home, ids.away] as const;
  const results = { home: listResults(world, event.home), away: listResults(world, event.away) };
  return {
    selections: byTeam((side) => ({
      selectionId: ids[side],
      homeOrAway: side === 'home' ? 'HOME' : 'AWAY',
      primaryColor: event[side].colour,
      secondaryColor: '#ffffff',
    })),
    widgets: {
      spread: { data: { money: splitShares(both, random), bet: splitShares(both, random) }, hasPlacedBets: true },
      recordAgainst: { selections: byTeam((side) => createRecords(results[side], random)) },
      lastFiveGames: { selections: byTeam((side) => results[side]) },
    },
  };
}
