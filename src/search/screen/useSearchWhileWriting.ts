import { useEffect } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { searchActions } from '../model/searchSlice';

/** Where no suggestions are made, the search follows the customer's writing. */
export function useSearchWhileWriting(isOn: boolean) {
  const dispatch = useStoreDispatch();
  const { searchTerm, isWriting, debounceDelay } = useStateSelector((state) => state.cache.search);
  const isDue = isOn && isWriting;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => dispatch(searchActions.setShouldDoSearch(true)), debounceDelay);
    return () => clearTimeout(timer);
  }, [isDue, searchTerm, debounceDelay, dispatch]);
}
