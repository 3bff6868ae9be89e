import { useEffect } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { SEARCH_QUERY_ACTIVE_THRESHOLD } from '../model/searchConstants';
import { searchActions } from '../model/searchSlice';

/** Where no suggestions are made, the search follows the customer's writing. */
export function useSearchWhileWriting(isOn: boolean) {
  const dispatch = useStoreDispatch();
  const { searchTerm, isWriting, debounceDelay } = useStateSelector((state) => state.cache.search);
  const isDue = isOn && isWriting && searchTerm.trim().length >= SEARCH_QUERY_ACTIVE_THRESHOLD;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => dispatch(searchActions.setShouldDoSearch(true)), debounceDelay);
    return () => clearTimeout(timer);
  }, [isDue, searchTerm, debounceDelay, dispatch]);
}
