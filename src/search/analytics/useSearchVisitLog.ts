import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useStateSelector } from '#/store/useStateSelector';
import { AnalyticsSearchTypes } from '../model/searchConstants';
import { useSearchDataLayer } from './useSearchDataLayer';

/** Tells when the search opens, what it answers, and when the customer leaves it. */
export function useSearchVisitLog(isContextualSearch: boolean) {
  const response = useStateSelector((state) => state.cache.search.response);
  const log = useSearchDataLayer(useDependencies().analytics, response);
  const { SEARCH, CONTEXTUAL_SEARCH } = AnalyticsSearchTypes;
  const begin = useEffectEvent(() => log.searchInitializedLogger(isContextualSearch ? CONTEXTUAL_SEARCH : SEARCH));
  const end = useEffectEvent(() => log.searchModalClosed());
  useEffect(() => {
    begin();
    return () => end();
  }, []);
  // The same answer may come twice: to what is being written, and to who then presses “search”.
  const answered = response && `${response.header.selectedTab}:${response.header.query}`;
  useWhenOpened(answered, () => log.searchResultsReturnedLogger());
}
