import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { SearchResponse } from '#/services/search/searchDocuments';
import type { SearchContext } from '#/services/search/searchMethods';
import { receiveCompetitionRecords, receiveEventRecords, receiveMarkets } from '#/store/content/contentActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { NUMBER_OF_EXPANDED_COUPONS, PAGINATION_INCREMENT, SEARCH_PILL_ALL } from '../model/searchConstants';
import { searchActions } from '../model/searchSlice';

/** Searches for the settled query and brings what is found into the store. */
export function useSearchAPI(context: SearchContext | undefined, onAnswer: (answer: SearchResponse) => void) {
  const dispatch = useStoreDispatch();
  const { getSearchTerm } = useDependencies().methods[HostType.SEARCH_SERVICE];
  const region = useStateSelector(getSportsbookRegion) ?? '';
  const { finalQuery, shouldDoSearch, selectedTabName, selectedPill, paginationIndex } = useStateSelector(
    (state) => state.cache.search,
  );
  const { data, isErrored, isLoading, makeRequest, cancelRequest } = useAPI<SearchResponse>();
  const isWanted = shouldDoSearch && finalQuery !== '';

  function search() {
    cancelRequest();
    if (!isWanted) return;
    const parameters = {
      startIndex: paginationIndex,
      pageSize: PAGINATION_INCREMENT,
      selectedTab: selectedTabName || undefined,
      expandedEvents: NUMBER_OF_EXPANDED_COUPONS,
    };
    const pill = selectedPill === SEARCH_PILL_ALL.title ? undefined : selectedPill;
    void makeRequest(() => getSearchTerm.fetch(parameters, region, finalQuery, context, pill));
  }
  const begin = useEffectEvent(search);
  useEffect(() => begin(), [isWanted, finalQuery, region, selectedTabName, selectedPill, paginationIndex, context]);

  const receive = useEffectEvent((answer: SearchResponse) => {
    const { markets, events, competitions } = answer;
    dispatch(receiveCompetitionRecords({ competitions }));
    dispatch(receiveEventRecords({ events }));
    dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }));
    dispatch(searchActions.receiveSearchAnswer(answer));
    onAnswer(answer);
  });
  useEffect(() => {
    if (data) receive(data);
  }, [data]);
  return { isErrored, isLoading, retry: search };
}
