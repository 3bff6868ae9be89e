import { useEffect } from 'react';
import type { useReadingOrder as useOrderOnPhone } from './useReadingOrder';

/** Not while somebody scrolls. */
const AT_REST_AFTER_MS = 300;

const indexes = new WeakMap<Element, number>();
const sorting = new WeakMap<Element, ReturnType<typeof setTimeout>>();
const indexOf = (row: Element) => indexes.get(row) ?? 0;

function sortRows(list: Element) {
  const rows = [...list.children].toSorted((one, other) => indexOf(one) - indexOf(other));
  // Moved, a row would lose the focus: the others are moved around it.
  const resting = rows.find((row) => row.contains(document.activeElement));
  let next: Element | null = null;
  for (const row of rows.toReversed()) {
    if (row !== resting && row.nextElementSibling !== next) list.insertBefore(row, next);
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
    clearTimeout(sorting.get(list));
    sorting.set(
      list,
      setTimeout(() => sortRows(list), AT_REST_AFTER_MS),
    );
  }, [cell, index]);
};
