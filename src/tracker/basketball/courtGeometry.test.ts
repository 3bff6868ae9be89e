/*
 * Checks the mapping from feed coordinates to the drawn court and the shift of misses from under
 * the basket.
 */
import { expect, test } from 'vitest';
import { getSrcCoordXShotAnimation, measureCourt } from './courtGeometry';

test('the corners of the service’s court lie on those of the drawn one, its middle further up than half', () => {
  // Twice the drawing's size, so expected corners are doubled drawing corners: 49.92 becomes
  // 99.84.
  const { calculatePosition, rims } = measureCourt({ width: 666, height: 186 });
  // Rounded, as the perspective calculation may leave tiny floating point remainders.
  const place = (x: number, y: number) => {
    const position = calculatePosition({ x, y });
    return [Number(position.x.toFixed(2)), Number(position.y.toFixed(2))];
  };
  expect(place(0, 0)).toEqual([99.84, 40.6]);
  expect(place(1128, 0)).toEqual([566.2, 40.6]);
  expect(place(0, 600)).toEqual([11.28, 166.8]);
  expect(place(1128, 600)).toEqual([654.84, 166.8]);
  expect(place(564, 300)[1]).toBeLessThan((40.6 + 166.8) / 2);
  expect(rims.left).toEqual({ x: 94.88, y: 41.2 });
});

test('a shot that missed from below the basket has a way to fly', () => {
  // At y 300, x is held between 100 and 1028; at y 100, outside the band, 40 stays 40.
  const starts = [40, 1090, 500].map((x) => getSrcCoordXShotAnimation({ x, y: 300 }));
  expect(starts).toEqual([100, 1028, 500]);
  expect(getSrcCoordXShotAnimation({ x: 40, y: 100 })).toBe(40);
});
