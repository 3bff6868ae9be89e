import { dequal } from 'dequal';
import type { ResponseAge } from '#/services/http/answers';

// Which of two answers the cache keeps. With the earlier object nothing on screen is drawn again.

interface Answer extends ResponseAge {
  etag?: string;
  dataViz?: unknown;
}

/** The next question is timed by the latest answer, also when the earlier one stays. */
function keep<Kept extends Answer>(previous: Kept, { maxAge, age }: Answer): Kept {
  return Object.assign(previous, { maxAge, age });
}

export function structuralSharingByEtag<Kept extends Answer>(previous: Kept | undefined, latest: Kept): Kept {
  return previous?.etag && previous.etag === latest.etag ? keep(previous, latest) : latest;
}

const withoutTimes = ({ etag: _etag, maxAge: _maxAge, age: _age, dataViz, ...rest }: Answer) => {
  const { timestamp: _timestamp, ...drawing } = dataViz as { timestamp?: unknown };
  return { ...rest, drawing };
};

/** Answers that differ in nothing but the time at which they were written are one. */
export function structuralSharingByDatavizTimestamp<Kept extends Answer>(
  previous: Kept | undefined,
  latest: Kept,
): Kept {
  if (!previous?.dataViz || !latest.dataViz) return latest;
  return dequal(withoutTimes(previous), withoutTimes(latest)) ? keep(previous, latest) : latest;
}

const hasTimestamp = (dataViz: unknown) => typeof dataViz === 'object' && dataViz !== null && 'timestamp' in dataViz;

export function structuralSharingScoreByDAL<Kept extends Answer>(previous: Kept | undefined, latest: Kept): Kept {
  if (latest.etag && previous?.etag === latest.etag) return structuralSharingByEtag(previous, latest);
  return hasTimestamp(latest.dataViz) ? structuralSharingByDatavizTimestamp(previous, latest) : latest;
}
