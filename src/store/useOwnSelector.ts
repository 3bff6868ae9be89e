import { useState } from 'react';
import type { RootState } from './storeTypes';
import { useStateSelector } from './useStateSelector';

/** Reads with a selector that this component alone uses, so that two of them never push each other's result out. */
export function useOwnSelector<Props, Result>(
  createSelector: () => (state: RootState, props: Props) => Result,
  props: Props,
): Result {
  const [select] = useState(createSelector);
  return useStateSelector((state) => select(state, props));
}
