import { shallowEqual } from 'react-redux';

/**
 * For selectors of rows, which make new records at every change of a price: rows with the same fields as before stay
 * the same objects, so the list has nothing to draw.
 */
export const sameRecords = {
  memoizeOptions: {
    resultEqualityCheck: (previous: readonly object[], next: readonly object[]) =>
      previous.length === next.length && next.every((record, index) => shallowEqual(record, previous[index])),
  },
};
