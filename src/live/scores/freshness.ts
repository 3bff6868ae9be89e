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

interface ScoreQuery {
  data?: ResponseAge;
  /** How many answers there were. */
  dataUpdateCount: number;
}

/** The first answer after the end can be a moment older than the last point: the final score is asked for twice. */
export const calcScoreInterval = ({ data, dataUpdateCount }: ScoreQuery, inPlay: boolean): number | false =>
  (inPlay || dataUpdateCount < 2) && calcRemainingTtl(data, SHORTEST_POLL_IN_MS);

export const calcScoreStaleTime = (data: ResponseAge | undefined, inPlay: boolean): number =>
  inPlay ? calcRemainingTtl(data, SHORTEST_POLL_IN_MS) : FINISHED_SCORE_LASTS_IN_MS;
