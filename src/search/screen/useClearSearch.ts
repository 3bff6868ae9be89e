import { useEffect } from 'react';
import { isLoggedOut } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { searchActions } from '../model/searchSlice';

/** The next customer begins with an empty search, and so does the next visit. */
export function useClearSearch() {
  const dispatch = useStoreDispatch();
  const hasNobody = useStateSelector(isLoggedOut);
  useEffect(() => {
    if (hasNobody) dispatch(searchActions.clearSearchState());
  }, [hasNobody, dispatch]);
  useEffect(() => () => void dispatch(searchActions.clearSearchState()), [dispatch]);
}
