import { shallowEqual } from 'react-redux';

/** For selectors of lists: prices move all the time, and a list that holds the same as before stays the same object. */
export const sameItems = { memoizeOptions: { resultEqualityCheck: shallowEqual } };
