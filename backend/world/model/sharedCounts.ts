import type { Claim, Quantity } from '../worldTypes.ts';
import { type Forecast, resultOf } from './claims.ts';

type PlayerQuantity = Extract<Quantity, { of: 'player' | 'players' }>;
type PlayerClaim = Claim & { quantity: PlayerQuantity };

const GAMES = 4000;

const isOnPlayers = (claim: Claim): claim is PlayerClaim =>
  claim.quantity.of === 'player' || claim.quantity.of === 'players';

/** Whose counts the claim adds up, and whose it takes off. */
function termsOf({ quantity }: PlayerClaim): { playerId: number; sign: 1 | -1 }[] {
  if (quantity.of === 'player') return [{ playerId: quantity.playerId, sign: 1 }];
  return [
    ...quantity.playerIds.map((playerId) => ({ playerId, sign: 1 as const })),
    ...quantity.against.map((playerId) => ({ playerId, sign: -1 as const })),
  ];
}

const sharesCount = (claim: PlayerClaim, other: PlayerClaim) =>
  claim.quantity.statistic === other.quantity.statistic &&
  termsOf(claim).some(({ playerId }) => termsOf(other).some((term) => term.playerId === playerId));

const rangeOf = ({ quantity }: PlayerClaim) => quantity.periods ?? ([1, Infinity] as const);

/** The parts of the event that all claims are made of. */
function listRanges(claims: readonly PlayerClaim[]): (readonly [number, number])[] {
  const starts = claims.flatMap((claim) => [rangeOf(claim)[0], rangeOf(claim)[1] + 1]);
  const sorted = [...new Set([1, ...starts])].sort((a, b) => a - b);
  return sorted.slice(0, -1).map((start, index) => [start, (sorted[index + 1] ?? Infinity) - 1] as const);
}

/**
 * How much likelier the claims are to win together than if they had nothing to do with each other: 20 points and 10 of
 * them in the first half count the same baskets. The same games are played out each time, so the answer is steady.
 */
export function findDependence(claims: readonly Claim[], forecast: Forecast): number {
  const onPlayers = claims.filter(isOnPlayers);
  const related = onPlayers.filter((claim) => onPlayers.some((other) => other !== claim && sharesCount(claim, other)));
  if (related.length === 0) return 1;

  const ranges = listRanges(related);
  const counts = new Map<string, (game: number) => number>();
  const countOf = (playerId: number, { statistic }: PlayerQuantity, periods: readonly [number, number]) => {
    const key = `${playerId} ${statistic} ${periods[0]}`;
    const count = counts.get(key) ?? playOut(forecast({ of: 'player', playerId, statistic, periods }), counts.size);
    counts.set(key, count);
    return count;
  };
  const values = related.map((claim) => {
    const [first, last] = rangeOf(claim);
    const parts = ranges.filter(([start]) => start >= first && start <= last);
    const terms = termsOf(claim).flatMap(({ playerId, sign }) =>
      parts.map((periods) => ({ sign, count: countOf(playerId, claim.quantity, periods) })),
    );
    return (game: number) => terms.reduce((sum, { sign, count }) => sum + sign * count(game), 0);
  });

  let counted = 0;
  let together = 0;
  const alone = related.map(() => 0);
  for (let game = 0; game < GAMES; game += 1) {
    const results = related.map((claim, index) => resultOf(claim, values[index]?.(game) ?? 0));
    if (results.includes('PUSH')) continue;
    counted += 1;
    if (!results.includes('LOSER')) together += 1;
    results.forEach((result, index) => {
      if (result === 'WINNER') alone[index] = (alone[index] ?? 0) + 1;
    });
  }
  if (together === 0) return 0;
  return alone.reduce((ratio, wins) => ratio * (counted / wins), together / counted);
}

/** The count in each of many games that are spread evenly over all that can happen. */
function playOut(tail: (value: number) => number, place: number): (game: number) => number {
  const step = Math.sqrt([2, 3, 5, 7, 11, 13, 17, 19, 23, 29, 31, 37, 41, 43, 47, 53][place % 16] ?? 2);
  const chances: number[] = [];
  for (let chance = tail(0); chance > 1 / GAMES / 10; chance = tail(chances.length)) chances.push(chance);
  return (game) => {
    const luck = ((game + 0.5) * step) % 1;
    let low = 0;
    let high = chances.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((chances[middle] ?? 0) > luck) low = middle + 1;
      else high = middle;
    }
    return low;
  };
}
