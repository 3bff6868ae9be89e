import type { League } from '../league.ts';
import type { Market, RunnerResult } from '../worldTypes.ts';
import { setPrice } from './marketBook.ts';

export const FUTURES = [
  { marketType: 'OUTRIGHT_WINNER', marketName: 'Winner', places: 1 },
  { marketType: 'TO_REACH_THE_FINAL', marketName: 'To Reach The Final', places: 2 },
  { marketType: 'TOP_4_FINISH', marketName: 'Top 4 Finish', places: 4 },
] as const;

/** A stronger team wins about this many more of its games than an average one. */
const WIN_SHARE_BY_STRENGTH = 0.2;

/** Prices the season from the table and from what the remaining games are expected to add to it. */
export function priceFutures(markets: readonly Market[], { teams }: League, gamesToCome: number): Market[] {
  const uncertainty = 0.35 + Math.sqrt(gamesToCome) / 4;
  const prospects = teams.map((team) => team.wins + team.strength * WIN_SHARE_BY_STRENGTH * gamesToCome);
  const best = Math.max(...prospects);
  const weights = prospects.map((prospect) => Math.exp((prospect - best) / uncertainty));

  return markets.filter((market) => {
    const chances = chancesToFinishIn(placesOf(market), weights);
    return market.runners
      .map((runner, index) => setPrice(market, runner, chances[index] ?? 0))
      .some((hasChanged) => hasChanged);
  });
}

export function settleFutures(markets: readonly Market[], { teams }: League) {
  const table = teams.toSorted((a, b) => b.wins - a.wins);
  for (const market of markets) {
    const places = placesOf(market);
    // Who is level with the last place shares what the better ones leave.
    const lastWins = table[places - 1]?.wins ?? 0;
    const better = table.filter(({ wins }) => wins > lastWins).length;
    const level = table.filter(({ wins }) => wins === lastWins).length;
    const isShared = better + level > places;
    market.status = 'CLOSED';
    for (const runner of market.runners) {
      const wins = table.find(({ side }) => side.teamId === runner.teamId)?.wins ?? 0;
      const result: RunnerResult = wins >= lastWins ? 'WINNER' : 'LOSER';
      Object.assign(runner, { status: 'REMOVED', result });
      if (isShared && wins === lastWins) runner.wonShare = (places - better) / level;
    }
  }
}

function placesOf({ marketType }: Market): number {
  return FUTURES.find((future) => future.marketType === marketType)?.places ?? 1;
}

/**
 * The teams race to the top, each as fast as its weight: the winner is one by weight, and the first few places are
 * filled at the time by which that many teams are expected to have arrived.
 */
function chancesToFinishIn(places: number, weights: readonly number[]): number[] {
  const sum = weights.reduce((total, weight) => total + weight, 0);
  if (places === 1) return weights.map((weight) => weight / sum);
  const arrivedBy = (time: number) => weights.map((weight) => 1 - Math.exp(-weight * time));
  let early = 0;
  let late = 1;
  const arrivals = (time: number) => arrivedBy(time).reduce((total, chance) => total + chance, 0);
  while (arrivals(late) < places && late < 1e12) late *= 2;
  for (let step = 0; step < 40; step += 1) {
    const middle = (early + late) / 2;
    if (arrivals(middle) < places) early = middle;
    else late = middle;
  }
  return arrivedBy(late);
}
