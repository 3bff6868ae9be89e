import type { ResponseAge } from '#/services/http/answers';

/** Scores are asked for this often at most, and this often while the service doesn't say how long an answer lasts. */
export const SHORTEST_POLL_IN_MS = 2000;
const FINISHED_SCORE_LASTS_IN_MS = 300_000;

/** How long an answer stays fresh from now on. */
export function calcRemainingTtl(
  data: ResponseAge | undefined,
  minimumInMs: number,
  fallbackInMs = minimumInMs,
): number {
  if (data?.maxAge === undefined) return fallbackInMs;
  return Math.max(minimumInMs, (data.maxAge - (data.age ?? 0)) * 1000);
}

export const calcScoreInterval = (data: ResponseAge | undefined, inPlay: boolean): number | false =>
  inPlay && calcRemainingTtl(data, SHORTEST_POLL_IN_MS);

export const calcScoreStaleTime = (data: ResponseAge | undefined, inPlay: boolean): number =>
  inPlay ? calcRemainingTtl(data, SHORTEST_POLL_IN_MS) : FINISHED_SCORE_LASTS_IN_MS;
