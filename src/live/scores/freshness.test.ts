import { expect, test } from 'vitest';
import { calcRemainingTtl, calcScoreInterval, calcScoreStaleTime } from './freshness';
import { structuralSharingByEtag, structuralSharingScoreByDAL } from './structuralSharing';

test.each([
  [{ maxAge: 10, age: 3 }, 7000],
  [{ maxAge: 1, age: 0 }, 2000],
  [{ maxAge: 0 }, 2000],
  [{ maxAge: 5, age: 9 }, 2000],
  [{}, 2000],
  [undefined, 2000],
])('an answer with %o is asked for again after %i ms', (answer, delay) => {
  expect(calcRemainingTtl(answer, 2000)).toBe(delay);
  expect(calcScoreInterval({ data: answer, dataUpdateCount: 9 }, true)).toBe(delay);
});

test('a score that doesn’t move is kept; a status falls back to its own pace', () => {
  const final = (dataUpdateCount: number) => calcScoreInterval({ data: { maxAge: 10 }, dataUpdateCount }, false);
  expect([final(1), final(2)]).toEqual([10_000, false]);
  expect(calcScoreStaleTime({ maxAge: 10 }, false)).toBe(300_000);
  expect(calcRemainingTtl({}, 2000, 60_000)).toBe(60_000);
});

const score = (etag: string | undefined, timestamp: number, home: number, maxAge: number) => ({
  etag,
  maxAge,
  age: 0,
  dataViz: { timestamp, ball: 'midfield' },
  footballDetails: { home: { score: home } },
});

test('an answer that says nothing new stays the same object and takes over the new pace', () => {
  const first = score('a', 1, 0, 2);
  expect(structuralSharingScoreByDAL(undefined, first)).toBe(first);
  expect(structuralSharingScoreByDAL(first, score('a', 1, 0, 9))).toBe(first);
  expect(structuralSharingScoreByDAL(first, score('b', 2, 0, 7))).toBe(first);
  expect(first.maxAge).toBe(7);
});

test('a goal is never held back, however still the drawing of the game stands', () => {
  const goal = score('b', 2, 1, 2);
  expect(structuralSharingScoreByDAL(score('a', 1, 0, 2), goal)).toBe(goal);
  const withoutDrawing = { etag: 'b' };
  expect(structuralSharingScoreByDAL({ etag: 'a' }, withoutDrawing)).toBe(withoutDrawing);
  const untagged = { etag: '' };
  expect(structuralSharingByEtag({ etag: '' }, untagged)).toBe(untagged);
});
