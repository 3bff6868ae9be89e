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
  // The same answer comes twice to those who press “search” after it: first to what they were writing.
  const { query, selectedTab, selectedPill, startIndex } = response?.header ?? {};
  const answered = response && [query, selectedTab, selectedPill, startIndex].join();
  useWhenOpened(answered, () => log.searchResultsReturnedLogger());
}
