import type { Claim, EventScore, Quantity, Runner, RunnerResult, SportEvent, Statistic } from '../worldTypes.ts';

/** The probability that a quantity ends above a value. */
export type Tail = (value: number) => number;
export type Forecast = (quantity: Quantity) => Tail;

type Score = Pick<EventScore, 'home' | 'away' | 'periods'>;

type PlayerCounts = Pick<SportEvent, 'statistics' | 'periodStatistics'>;
const noCounts: PlayerCounts = { statistics: {}, periodStatistics: [] };

/** What the player has made so far, in the whole event or in some of its periods. */
export function countOf(
  { statistics, periodStatistics }: PlayerCounts,
  playerId: number,
  { statistic, periods }: { statistic: Statistic; periods?: readonly [number, number] },
): number {
  const counts = periods ? periodStatistics.slice(periods[0] - 1, periods[1]) : [statistics];
  return counts.reduce((sum, players) => sum + (players[playerId]?.[statistic] ?? 0), 0);
}

/** What a quantity amounts to with this score. */
export function measure(score: Score, quantity: Quantity, counts = noCounts): number {
  if (quantity.of === 'player') return countOf(counts, quantity.playerId, quantity);
  if (quantity.of === 'players') {
    const sum = (playerIds: readonly number[]) =>
      playerIds.reduce((total, playerId) => total + countOf(counts, playerId, quantity), 0);
    return sum(quantity.playerIds) - sum(quantity.against);
  }
  if (quantity.of === 'score') return score.home === quantity.home && score.away === quantity.away ? 1 : 0;
  if (!quantity.periods) return combine(quantity.of, score.home, score.away);
  const [first, last] = quantity.periods;
  let home = 0;
  let away = 0;
  for (const period of score.periods.slice(first - 1, last)) {
    home += period.home;
    away += period.away;
  }
  return combine(quantity.of, home, away);
}

export function combine(of: 'home' | 'away' | 'lead' | 'total' | 'lower', home: number, away: number): number {
  switch (of) {
    case 'home':
      return home;
    case 'away':
      return away;
    case 'lead':
      return home - away;
    case 'total':
      return home + away;
    case 'lower':
      return Math.min(home, away);
  }
}

export function resultOf({ above = -Infinity, below = Infinity }: Claim, value: number): RunnerResult {
  if (value === above || value === below) return 'PUSH';
  return value > above && value < below ? 'WINNER' : 'LOSER';
}

/** The probability that the claim wins, provided that the bet isn't void. */
export function probabilityOf({ above, below }: Claim, tail: Tail): number {
  const isAbove = above === undefined ? 1 : tail(above);
  const isNotBelow = below === undefined ? 0 : tail(Math.ceil(below) - 1);
  const isVoid = massAt(above, tail) + massAt(below, tail);
  return isVoid < 1 ? Math.min(Math.max((isAbove - isNotBelow) / (1 - isVoid), 0), 1) : 0.5;
}

function massAt(bound: number | undefined, tail: Tail): number {
  return bound !== undefined && Number.isInteger(bound) ? tail(bound - 1) - tail(bound) : 0;
}

/** Whether nothing that may still happen can change the result: totals and counts only ever grow. */
export function isDecided({ quantity, above, below }: Claim, value: number): boolean {
  if (quantity.of === 'lead' || quantity.of === 'score') return false;
  if (quantity.of === 'players' && quantity.against.length > 0) return false;
  return below === undefined ? value > (above ?? Infinity) : value > below;
}

/** The runner's claim for a bet that was taken at another line. */
export function claimAt({ claim, handicap, side }: Runner, takenAt: number): Claim | undefined {
  if (!claim || takenAt === handicap) return claim;
  // A home side's handicap is what it may lose by; every other line is the bound itself.
  const shift = side === 'home' ? handicap - takenAt : takenAt - handicap;
  return {
    quantity: claim.quantity,
    ...(claim.above !== undefined && { above: claim.above + shift }),
    ...(claim.below !== undefined && { below: claim.below + shift }),
  };
}

/** The whole or half number that the quantity ends above about as often as below. */
export function balancedLine(tail: Tail, step: number): number {
  const offset = step === 1 ? 0.5 : 0;
  const lineAt = (position: number) => offset + position * step;
  const distance = (line: number) => Math.abs(probabilityOf({ quantity: { of: 'total' }, above: line }, tail) - 0.5);
  let low = -1024;
  let high = 1024;
  while (high - low > 1) {
    const middle = Math.floor((low + high) / 2);
    if (tail(lineAt(middle)) >= 0.5) low = middle;
    else high = middle;
  }
  const nearest = distance(lineAt(low)) < distance(lineAt(high)) ? lineAt(low) : lineAt(high);
  // A whole line that a total has reached can't be won from below any more; half a point above it both sides still can.
  const isReached = tail(nearest - 0.5) === 1 && tail(nearest) > 0;
  const line = isReached ? nearest + 0.5 : nearest;
  const favourite = tail(0) >= 0.5 ? 1 : -1;
  if (!isHandicap(line, tail)) return favourite * (step === 1 ? 1.5 : 1);
  // A line of 0 can't be told from no line.
  return line === 0 ? favourite * step : line;
}

/** Where one side must win, a line within a point of level is none. */
export function isHandicap(line: number, tail: Tail): boolean {
  return Math.abs(line) >= 1 || tail(-1) !== tail(0);
}
