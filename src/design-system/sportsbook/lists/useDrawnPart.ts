import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { afterPaint } from '#/config/rendering/afterPaint';

/**
 * How far beyond the visible part a recycling list keeps rows, in points. They are drawn while the list rests; whoever
 * scrolls then needs few new ones, and those that scroll out are used again.
 */
const FARTHEST = 1500;
const STEP = 200;

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one === other || (one.length === other.length && one.every((row, index) => row === other[index]));

const none: readonly unknown[] = [];

/**
 * A list draws all new rows that it has room for in one go, which holds a slow phone up. So one that opens grows in steps,
 * each when the last one stands on screen: from the top down to its whole height, then in the distance that it keeps rows
 * in. Of new rows in an open list those that can be seen come at once, and those around them follow.
 */
export function useDrawnPart(rows: readonly unknown[], opensAtOnce: boolean) {
  const { height } = useWindowDimensions();
  // What stands above or in place of rows is there already when they come.
  const [drawn, setDrawn] = useState({ rows: none, reach: opensAtOnce || rows.length === 0 ? height : STEP });
  const reach = isSame(drawn.rows, rows) ? drawn.reach : Math.min(drawn.reach, height);
  const isDone = reach >= height + FARTHEST;
  useEffect(() => {
    if (isDone) return undefined;
    return afterPaint(() => setDrawn({ rows, reach: reach + STEP }));
  }, [rows, reach, isDone]);
  return { maxHeight: reach < height ? reach : undefined, drawDistance: Math.max(0, reach - height) };
}
