/** How a whole number from 0 up is distributed: entry n is the probability that it ends above n; 0 beyond the list. */
export type Distribution = readonly number[];

const NEGLIGIBLE = 1e-7;

export function above(distribution: Distribution, value: number): number {
  return value < 0 ? 1 : (distribution[Math.floor(value)] ?? 0);
}

export function exactly(distribution: Distribution, value: number): number {
  return above(distribution, value - 1) - above(distribution, value);
}

/**
 * Points that come in plays of several sizes at random moments: goals, runs, touchdowns and field goals.
 * `sizes` lists what a play is worth and how likely that is.
 */
export function scoringPlays(expected: number, sizes: readonly (readonly [points: number, share: number])[]) {
  if (expected <= 0) return [];
  const plays = expected / sizes.reduce((sum, [points, share]) => sum + points * share, 0);
  // Panjer's recursion for a compound Poisson distribution.
  const mass = [Math.exp(-plays)];
  let tail = 1 - Math.exp(-plays);
  const distribution = [tail];
  for (let total = 1; tail > NEGLIGIBLE || total < expected; total += 1) {
    let sum = 0;
    for (const [points, share] of sizes) {
      if (points <= total) sum += points * share * (mass[total - points] ?? 0);
    }
    const here = (plays / total) * sum;
    mass.push(here);
    tail = Math.max(tail - here, 0);
    distribution.push(tail);
  }
  return distribution;
}

export const COUNTED_SINGLY = [[1, 1]] as const;

/** Large numbers made of many small contributions: a basketball score, passing yards. */
export function bellCurve(expected: number, variance: number): Distribution {
  if (expected <= 0) return [];
  const deviation = Math.sqrt(variance);
  const last = Math.ceil(expected + 5 * deviation);
  const mass: number[] = [];
  let total = 0;
  for (let value = 0; value <= last; value += 1) {
    const distance = (value - expected) / deviation;
    const here = Math.exp(-0.5 * distance * distance);
    mass.push(here);
    total += here;
  }
  let tail = total;
  return mass.map((here) => Math.max((tail -= here), 0) / total);
}

/** The same for one number alone, without the list: the probability that it ends above a value. */
export function bellTail(expected: number, variance: number): (value: number) => number {
  if (expected <= 0) return (value) => (value < 0 ? 1 : 0);
  const tail = signedBellTail(expected, variance);
  return (value) => (value < 0 ? 1 : tail(value));
}

/** Of a number that may as well end below 0. */
function signedBellTail(expected: number, variance: number): (value: number) => number {
  const deviation = Math.sqrt(variance);
  return (value) => {
    const distance = (Math.floor(value) + 0.5 - expected) / deviation;
    // Within 0.0002 of the normal distribution.
    return 1 / (1 + Math.exp(1.5976 * distance + 0.07056 * distance ** 3));
  };
}

/** The number of times that something happens at random moments. */
export function countTail(expected: number): (value: number) => number {
  return (value) => {
    let mass = Math.exp(-Math.max(expected, 0));
    let tail = 1;
    for (let count = 0; count <= value; count += 1) {
      tail -= mass;
      mass *= Math.max(expected, 0) / (count + 1);
    }
    return Math.max(tail, 0);
  };
}

type Tail = (value: number) => number;

/** How likely each whole number from 0 up is. */
function massesOf(tail: Tail): number[] {
  const masses: number[] = [];
  for (let left = 1; left > NEGLIGIBLE;) {
    const next = tail(masses.length);
    masses.push(left - next);
    left = next;
  }
  return masses;
}

function convolve(some: readonly number[], others: readonly number[]): number[] {
  const sums = Array.from({ length: some.length + others.length - 1 }, () => 0);
  some.forEach((mass, count) => {
    others.forEach((other, more) => {
      sums[count + more] = (sums[count + more] ?? 0) + mass * other;
    });
  });
  return sums;
}

/** Sums of larger numbers, such as yards, are as good as a bell curve. */
const LARGE = 200;

function momentsOf(masses: readonly number[]) {
  const expected = masses.reduce((sum, mass, count) => sum + mass * count, 0);
  return { expected, variance: masses.reduce((sum, mass, count) => sum + mass * (count - expected) ** 2, 0) };
}

/** What several independent counts make together, less what others make. */
export function joinTails(tails: readonly Tail[], against: readonly Tail[]): Tail {
  const added = tails.map(massesOf);
  const lost = against.map(massesOf);
  const all = [...added, ...lost].map(momentsOf);
  if (added.concat(lost).reduce((sum, { length }) => sum + length, 0) > LARGE) {
    const expected = all.reduce((sum, moments, index) => sum + moments.expected * (index < added.length ? 1 : -1), 0);
    return signedBellTail(
      expected,
      all.reduce((sum, { variance }) => sum + variance, 0),
    );
  }
  const losses = lost.reduce(convolve, [1]);
  let left = 1;
  const distribution = convolve(added.reduce(convolve, [1]), losses.toReversed()).map((mass) =>
    Math.max((left -= mass), 0),
  );
  return (value) => above(distribution, value + losses.length - 1);
}
