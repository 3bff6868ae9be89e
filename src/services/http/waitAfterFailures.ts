/** A single failure is repeated at once. */
const waitsInMs = [0, 5_000, 10_000, 20_000];
const LONGEST_WAIT_IN_MS = 30_000;

/** How long a loop that keeps something fresh waits before it asks again, by how many failures came in a row. */
export const waitAfterFailures = (failuresInARow: number): number =>
  waitsInMs[failuresInARow - 1] ?? LONGEST_WAIT_IN_MS;

/**
 * The same for a loop with a pace of its own, which no failure makes slower. It doesn't repeat at once: many a caller
 * has had a second try already.
 */
export const paceAfterFailures = (failuresInARow: number, usualInMs: number): number =>
  failuresInARow > 0 ? Math.min(usualInMs, waitAfterFailures(failuresInARow + 1)) : usualInMs;
