import { resultNow } from './markets/marketBook.ts';
import { claimAt, probabilityOf } from './model/claims.ts';
import { findDependence } from './model/sharedCounts.ts';
import { rulesOf } from './sports/sports.ts';
import type { Claim, Runner, RunnerResult, SportEvent, Statistic, World } from './worldTypes.ts';

/** A selection as a bet holds it. */
export interface Selection {
  marketId: string;
  selectionId: number;
  /** The line at which the bet was taken; without it, the runner's present one. */
  handicap?: number;
}

/** How a bet's selection ended, at the line that the bet was taken at. Nothing while it is open. */
export function resultAt(world: World, selection: Selection): RunnerResult | undefined {
  const { runner, event, claim } = find(world, selection);
  if (!runner?.result || !event || !claim) return runner?.result;
  return resultNow(event, claim);
}

/**
 * The probability that all selections win, by the model that also makes the prices. Those on one event depend on each
 * other, so it is no mere product; it never exceeds the least likely of them. 0 when one is unknown.
 */
export function combinedProbability(world: World, selections: readonly Selection[]): number {
  const claimsByEvent = new Map<SportEvent, Claim[]>();
  let probability = 1;
  for (const selection of selections) {
    const { runner, event, claim } = find(world, selection);
    // What happens next in a game, or how a season ends, can be combined with other games only.
    if (!claim && selections.some((other) => other !== selection && isOnSame(world, selection, other))) return 0;
    if (event && claim) claimsByEvent.set(event, [...(claimsByEvent.get(event) ?? []), claim]);
    else probability *= runner?.probability ?? 0;
  }
  for (const [event, allClaims] of claimsByEvent) {
    if (allClaims.some((claim) => allClaims.some((other) => isCountedIn(claim, other)))) return 0;
    const claims = mergeClaims(allClaims);
    const rules = rulesOf(event.eventTypeId);
    const forecast = rules.forecast(event);
    const alone = claims.map((claim) => probabilityOf(claim, forecast(claim.quantity)));
    const together = claims.length > 1 ? rules.jointProbability(event, claims) * findDependence(claims, forecast) : 1;
    probability *= Math.min(together, ...alone);
  }
  return probability;
}

const isOnSame = ({ markets }: World, one: Selection, other: Selection) =>
  markets.get(one.marketId)?.eventId === markets.get(other.marketId)?.eventId;

const COUNTED_IN: Readonly<Partial<Record<Statistic, Statistic>>> = { goals: 'shots', homeRuns: 'hits' };

/** Each goal is a shot, too, and each home run a hit: one would say half of the other. */
const isCountedIn = ({ quantity: one }: Claim, { quantity: other }: Claim) =>
  one.of === 'player' &&
  other.of === 'player' &&
  one.playerId === other.playerId &&
  COUNTED_IN[one.statistic] === other.statistic;

/** Two claims on one quantity are one with narrower bounds: over 20.5 and under 30.5 points. */
function mergeClaims(claims: readonly Claim[]): Claim[] {
  const merged = new Map<string, Claim>();
  for (const claim of claims) {
    const key = JSON.stringify(claim.quantity);
    const known = merged.get(key) ?? claim;
    const above = Math.max(claim.above ?? -Infinity, known.above ?? -Infinity);
    const below = Math.min(claim.below ?? Infinity, known.below ?? Infinity);
    merged.set(key, {
      quantity: claim.quantity,
      ...(above > -Infinity && { above }),
      ...(below < Infinity && { below }),
    });
  }
  return [...merged.values()];
}

function find(world: World, { marketId, selectionId, handicap }: Selection) {
  const market = world.markets.get(marketId);
  const runner: Runner | undefined = market?.runners.find((candidate) => candidate.selectionId === selectionId);
  return {
    runner,
    event: market && world.events.get(market.eventId),
    claim: runner && claimAt(runner, handicap ?? runner.handicap),
  };
}
