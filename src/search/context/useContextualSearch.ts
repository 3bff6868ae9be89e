import { useState } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStore } from 'react-redux';
import type { RootState } from '#/store/storeTypes';
import { findSearchContext, type SearchRouteParams } from './searchContext';

/** The page that the search is limited to, until the customer lifts that. */
export function useContextualSearch() {
  const params = useScreenRouteParams<SearchRouteParams>();
  const store = useStore<RootState>();
  // As it was when the search opened: the page below may go on to something else.
  const [context, setContext] = useState(() => findSearchContext(store.getState(), params));
  return { context, onClearContextualSearch: () => setContext(undefined) };
}
