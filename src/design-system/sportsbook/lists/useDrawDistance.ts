import { useEffect, useState } from 'react';
import { afterPaint } from '#/config/rendering/afterPaint';

/**
 * How far beyond the visible part a recycling list keeps rows, in points. They are drawn while the list rests; whoever
 * scrolls then needs few new ones, and those that scroll out are used again.
 */
const FARTHEST = 1500;
const STEP = 250;

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one === other || (one.length === other.length && one.every((row, index) => row === other[index]));

const none: readonly unknown[] = [];

/**
 * New rows that can be seen come first. Those around them follow in steps, each when the last one stands on screen: a
 * list draws all rows of a step in one go.
 */
export function useDrawDistance(rows: readonly unknown[]): number {
  const [drawn, setDrawn] = useState({ rows: none, distance: 0 });
  const distance = isSame(drawn.rows, rows) ? drawn.distance : 0;
  useEffect(() => {
    if (distance === FARTHEST) return undefined;
    return afterPaint(() => setDrawn({ rows, distance: distance + STEP }));
  }, [rows, distance]);
  return distance;
}
