/*
 * Checks the scale chosen for different values, and the line's position on it, without rendering.
 */
import { expect, test } from 'vitest';
import { calculateGraphValues } from './calculateGraphValues';

const scale = (lineValue: number, values: number[]) =>
  calculateGraphValues(
    lineValue,
    values.map((value) => ({ value })),
    5,
    110,
    2,
  );

// From -3 to 7, steps of 1 and 2 reach only 2 and 6; a step of 3 reaches 12.
test.each([
  { values: [0, 1, 4, 6], line: 0, axis: [10, 8, 6, 4, 2], lower: 0 },
  { values: [3, 1], line: 2.5, axis: [5, 4, 3, 2, 1], lower: 0 },
  { values: [210, 288], line: 224.5, axis: [300, 240, 180, 120, 60], lower: 0 },
  { values: [0.5, 0.8], line: 0, axis: [1, 0.8, 0.6, 0.4, 0.2], lower: 0 },
  { values: [-3, 7], line: 0, axis: [12, 9, 6, 3, 0], lower: -3 },
  { values: [], line: 0, axis: [5, 4, 3, 2, 1], lower: 0 },
  { values: [NaN, Infinity], line: 0, axis: [5, 4, 3, 2, 1], lower: 0 },
])('$values with a line at $line stand on rows of $axis', ({ values, line, axis, lower }) => {
  expect(scale(line, values)).toMatchObject({ axisValues: axis, axisLowerRange: lower });
});

test('the line lies at the height of its value, inside the graph', () => {
  // Unclamped, the tops would be 109, 54 and -1.
  const tops = [0, 5, 10].map((line) => scale(line, [10]).keyValueLineYPosition);
  expect(tops).toEqual([108, 54, 0]);
});
