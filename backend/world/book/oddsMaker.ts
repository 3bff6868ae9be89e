import { EventTypeId } from '#/config/sports/eventTypeId';
import { roundOdds } from '../odds.ts';
import { findParent, isEvent } from '../parents.ts';
import { combinedProbability } from '../selections.ts';
import type { Market, Runner, World } from '../worldTypes.ts';
import type { BetLeg, BetPart } from './bookTypes.ts';
import { isBlockedIn } from './countryRules.ts';

export type SelectionFailure =
  | 'MARKET_NOT_FOUND'
  | 'MARKET_SUSPENDED'
  | 'RUNNER_SUSPENDED'
  | 'COUNTRY'
  | 'PRICE'
  | 'HANDICAP'
  | 'TEASER';

export interface RequestedPart {
  marketId: string;
  selectionId: number;
  /** What the customer saw; left out, the present one is taken. */
  handicap?: number;
  decimalOdds?: number;
  /** Moves the line by so many points in the customer's favour. */
  teaserPoints?: number;
  /** Where the customer is; left out, no country's rules hold. */
  country?: string;
}

export interface RefusedPart {
  marketId: string;
  selectionId: number;
  reason: SelectionFailure;
}

/** Several selections of one event give the house a little more. */
const sameGameMargin = 0.08;
const smallestOdds = 1.01;

export const TEASER_POINTS: readonly number[] = [6, 6.5, 7];
export const TEASER_SPORTS: readonly number[] = [EventTypeId.AMERICAN_FOOTBALL, EventTypeId.BASKETBALL];
/** Only lines that follow the event can be moved, only where a game has points enough, and only until it begins. */
export const canTease = ({ market, parent }: Pick<BetPart, 'market' | 'parent'>) =>
  market.lineStep !== undefined &&
  isEvent(parent) &&
  parent.phase === 'upcoming' &&
  TEASER_SPORTS.includes(parent.eventTypeId);

const toOdds = (value: number) => roundOdds(Math.max(smallestOdds, value));

/** Products of the same prices differ by a hair when they are made in another order. */
export const hasFallen = (seen = 0, now = Infinity) => now < seen * (1 - 1e-9);

function findChange(
  { handicap, decimalOdds }: RequestedPart,
  now: Pick<Runner, 'handicap' | 'decimalOdds'>,
  acceptsLowerOdds: boolean,
): SelectionFailure | undefined {
  if (handicap !== undefined && handicap !== now.handicap) return 'HANDICAP';
  return hasFallen(decimalOdds, now.decimalOdds) && !acceptsLowerOdds ? 'PRICE' : undefined;
}

interface PriceTogether {
  /** The prices of the selections that it was made from. */
  basis: string;
  decimalOdds: number | undefined;
}

/**
 * Of selections in one game, kept with one of their markets. They stand as long as the prices of the selections do: made
 * anew with each second of a running clock, they would have fallen before a bet arrives.
 */
const pricesTogether = new WeakMap<Market, Map<string, PriceTogether>>();

/** Says what can be bet on now, and at which price. */
export class OddsMaker {
  constructor(protected readonly world: World) {}

  /** The present price of a leg: nothing while one of its selections can't be bet on. */
  priceLeg(parts: readonly RequestedPart[]): BetLeg | undefined {
    const priced = parts.map((part) => this.pricePart(part));
    if (priced.some((part) => typeof part === 'string')) return undefined;
    const taken = priced as BetPart[];
    const [first, ...others] = taken;
    if (!first) return undefined;
    if (others.length === 0) return { parts: taken, decimalOdds: first.decimalOdds };
    const decimalOdds = this.priceTogether(taken, first);
    return decimalOdds === undefined ? undefined : { parts: taken, decimalOdds };
  }

  private priceTogether(parts: readonly BetPart[], first: BetPart): number | undefined {
    // A player has one id in all markets.
    const sorted = parts.toSorted((a, b) => a.selectionId - b.selectionId || a.marketId.localeCompare(b.marketId));
    const key = sorted.map(({ marketId, selectionId }) => `${marketId}:${selectionId}`).join();
    const basis = sorted
      .flatMap(({ market, handicap, decimalOdds }) => [market.changedAt, handicap, decimalOdds])
      .join();
    const { market } = sorted[0] ?? first;
    const ofMarket = pricesTogether.get(market) ?? new Map<string, PriceTogether>();
    pricesTogether.set(market, ofMarket);
    const known = ofMarket.get(key);
    if (known?.basis === basis) return known.decimalOdds;
    const decimalOdds = this.combine(parts, first);
    ofMarket.set(key, { basis, decimalOdds });
    return decimalOdds;
  }

  private combine(parts: readonly BetPart[], first: BetPart): number | undefined {
    const probability = combinedProbability(this.world, parts);
    if (probability <= 0) return undefined;
    const longest = parts.reduce((one, other) => (other.decimalOdds > one.decimalOdds ? other : one), first);
    // What follows from the longest one adds nothing to its price.
    const chanceOfOthers = probability / combinedProbability(this.world, [longest]);
    return Math.max(longest.decimalOdds, toOdds((longest.decimalOdds * (1 - sameGameMargin)) / chanceOfOthers));
  }

  /** Why the selection can't be bet on now; nothing when it can. */
  findFailure(part: RequestedPart): SelectionFailure | undefined {
    const priced = this.pricePart(part);
    return typeof priced === 'string' ? priced : undefined;
  }

  private findRunner({ marketId, selectionId }: RequestedPart) {
    const market = this.world.markets.get(marketId);
    return { market, runner: market?.runners.find((runner) => runner.selectionId === selectionId) };
  }

  private pricePart(part: RequestedPart): BetPart | SelectionFailure {
    const { market, runner } = this.findRunner(part);
    if (!market || !runner || market.status === 'CLOSED') return 'MARKET_NOT_FOUND';
    if (market.status !== 'OPEN') return 'MARKET_SUSPENDED';
    if (runner.status !== 'ACTIVE') return 'RUNNER_SUSPENDED';
    const { selectionId, handicap, decimalOdds } = runner;
    const parent = findParent(this.world, market.eventId);
    if (isBlockedIn(part.country, parent?.competitionId)) return 'COUNTRY';
    const taken = { marketId: market.marketId, selectionId, handicap, decimalOdds, market, parent };
    return part.teaserPoints === undefined ? taken : this.tease(taken, runner, part.teaserPoints);
  }

  private tease(part: BetPart, { claim, side }: Runner, points: number): BetPart | SelectionFailure {
    if (!claim || !canTease(part) || !TEASER_POINTS.includes(points)) return 'TEASER';
    const handicap = part.handicap + (side === 'over' ? -points : points);
    const probability = combinedProbability(this.world, [{ ...part, handicap }]);
    return probability > 0 ? { ...part, handicap, decimalOdds: toOdds((1 - sameGameMargin) / probability) } : 'TEASER';
  }

  protected refusePart(part: RequestedPart, acceptsLowerOdds: boolean): RefusedPart[] {
    const priced = this.pricePart(part);
    const { runner } = this.findRunner(part);
    const reason = typeof priced === 'string' ? priced : runner && findChange(part, runner, acceptsLowerOdds);
    return reason ? [{ marketId: part.marketId, selectionId: part.selectionId, reason }] : [];
  }
}
