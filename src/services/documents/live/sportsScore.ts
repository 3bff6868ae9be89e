import { parseSportDetails, type SportDetails } from './sportDetails';

interface Base {
  loaded?: boolean;
}

interface ScoreWithDetails extends Readonly<Record<string, unknown>> {
  /** Beside the details of the sport. */
  score?: Readonly<{ possession?: unknown; clock?: unknown }>;
}

/** The bases with a runner on them, by number. */
export function getLoadedBasesPositions(
  bases: Readonly<Partial<Record<'first' | 'second' | 'third', Base>>> | undefined,
): number[] {
  return [bases?.first, bases?.second, bases?.third].flatMap((base, index) => (base?.loaded ? [index + 1] : []));
}

const withInnings = (side: SportDetails['home']) => side && { ...side, runsPerInning: side.runsPerInning ?? [] };

export function parseBaseballScore(document: ScoreWithDetails): SportDetails | undefined {
  const { baseballDetails, score } = document;
  const details = baseballDetails ? parseSportDetails({ baseballDetails }) : undefined;
  return (
    details && {
      ...details,
      home: withInnings(details.home),
      away: withInnings(details.away),
      bases: getLoadedBasesPositions(details.bases as Parameters<typeof getLoadedBasesPositions>[0]),
      possession: score?.possession,
      clock: score?.clock,
    }
  );
}

const sportsMapping = { baseballDetails: parseBaseballScore };

/** For a screen whose document keeps a part of the score beside the details of the sport. */
export function parseSportsScore(document: ScoreWithDetails): SportDetails | undefined {
  const [, parse] = Object.entries(sportsMapping).find(([key]) => Object.hasOwn(document, key)) ?? [];
  return parse?.(document);
}
