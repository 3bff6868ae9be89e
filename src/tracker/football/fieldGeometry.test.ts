/*
 * Checks how yards land on a field of a given size, and that the arc of a kick keeps below the far
 * sideline.
 */
import { expect, test } from 'vitest';
import { bendFlight, Depth, measureField, placeMarker } from './fieldGeometry';

test('yards lie on the drawn field: midfield upright in its middle, the rest leans towards it', () => {
  const field = measureField({ width: 666, height: 186 });
  const midfield = placeMarker(50, field);
  expect([midfield.x, midfield.angle]).toEqual([expect.closeTo(333), expect.closeTo(0)]);
  const [left, right] = [placeMarker(0, field), placeMarker(100, field)];
  expect(left.angle).toBeGreaterThan(0);
  expect(right.angle).toBeCloseTo(-left.angle);
  expect(left.x + right.x).toBeCloseTo(666);
  expect(field.place(20, Depth.Near).x).toBeLessThan(field.place(20, Depth.Far).x);
});

test('even the longest kick stays under the words at the field’s upper edge', () => {
  const field = measureField({ width: 358, height: 100 });
  const [start, end] = [field.place(5, Depth.Middle), field.place(95, Depth.Middle)];
  const [{ y }] = bendFlight(start, end, field);
  // Ends at one depth and handles at one height put the top of a cubic curve three quarters of the
  // way up to the handles: the capped rise of 34.4 lifts the ball by 25.8 here.
  expect(start.y - (start.y - y) * 0.75).toBeGreaterThan(field.place(50, Depth.Far).y);
});
