import { resultNow } from './markets/marketBook.ts';
import { claimAt, probabilityOf } from './model/claims.ts';
import { findDependence } from './model/sharedCounts.ts';
import { rulesOf } from './sports/sports.ts';
import type { Claim, Runner, RunnerResult, SportEvent, World } from './worldTypes.ts';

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
    // What happens next in a game can be combined with other games only.
    if (event && !claim && selections.some((other) => other !== selection && isOn(world, event, other))) return 0;
    if (event && claim) claimsByEvent.set(event, [...(claimsByEvent.get(event) ?? []), claim]);
    else probability *= runner?.probability ?? 0;
  }
  for (const [event, allClaims] of claimsByEvent) {
    const claims = mergeClaims(allClaims);
    const rules = rulesOf(event.eventTypeId);
    const forecast = rules.forecast(event);
    const alone = claims.map((claim) => probabilityOf(claim, forecast(claim.quantity)));
    const together = claims.length > 1 ? rules.jointProbability(event, claims) * findDependence(claims, forecast) : 1;
    probability *= Math.min(together, ...alone);
  }
  return probability;
}

const isOn = ({ markets }: World, { eventId }: SportEvent, { marketId }: Selection) =>
  markets.get(marketId)?.eventId === eventId;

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
