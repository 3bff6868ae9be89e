import { useEffect } from 'react';
import { afterPaint } from '#/config/rendering/afterPaint';
import type { useReadingOrder as useOrderOnPhone } from './useReadingOrder';

/** Not while somebody scrolls. */
const AT_REST_AFTER_MS = 300;
/** The browser lays out and paints anew what has moved: all rows in one go would hold a slow phone up. */
const MOVES_AT_ONCE = 8;

const indexes = new WeakMap<Element, number>();
const sorting = new WeakMap<Element, () => void>();
const indexOf = (row: Element) => indexes.get(row) ?? 0;

function sortRows(list: Element) {
  const rows = [...list.children].toSorted((one, other) => indexOf(one) - indexOf(other));
  // Moved, a row would lose the focus: the others are moved around it.
  const resting = rows.find((row) => row.contains(document.activeElement));
  let next: Element | null = null;
  let moves = 0;
  for (const row of rows.toReversed()) {
    if (row !== resting && row.nextElementSibling !== next) {
      if (moves === MOVES_AT_ONCE) {
        const callOff = afterPaint(() => sortRows(list));
        sorting.set(list, callOff);
        return;
      }
      list.insertBefore(row, next);
      moves += 1;
    }
    next = row;
  }
}

/**
 * A recycling list puts the views of rows that have scrolled out where others come in. Browsers read a page and go through
 * it with the keyboard in the order of its elements, wherever they stand.
 */
export const useReadingOrder: typeof useOrderOnPhone = (cell, index) => {
  useEffect(() => {
    const row = cell.current as Element | null;
    const list = row?.parentElement;
    if (!list) return;
    indexes.set(row, index);
    sorting.get(list)?.();
    const timer = setTimeout(() => sortRows(list), AT_REST_AFTER_MS);
    sorting.set(list, () => clearTimeout(timer));
  }, [cell, index]);
};
