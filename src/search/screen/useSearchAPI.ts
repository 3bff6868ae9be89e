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

interface SearchEvents {
  onStart(): void;
  onAnswer(answer: SearchResponse): void;
}

/** Searches for the settled query and brings what is found into the store. */
export function useSearchAPI(context: SearchContext | undefined, { onStart, onAnswer }: SearchEvents) {
  const dispatch = useStoreDispatch();
  const { getSearchTerm } = useDependencies().methods[HostType.SEARCH_SERVICE];
  const region = useStateSelector(getSportsbookRegion) ?? '';
  const { finalQuery, shouldDoSearch, searchNumber, selectedTabName, selectedPill, paginationIndex } = useStateSelector(
    (state) => state.cache.search,
  );
  const { data, bag, isErrored, makeRequest, cancelRequest } = useAPI<SearchResponse>();

  function search() {
    cancelRequest();
    if (!shouldDoSearch) return;
    onStart();
    const parameters = {
      startIndex: paginationIndex,
      pageSize: PAGINATION_INCREMENT,
      selectedTab: selectedTabName || undefined,
      expandedEvents: NUMBER_OF_EXPANDED_COUPONS,
    };
    const pill = selectedPill === SEARCH_PILL_ALL.title ? undefined : selectedPill;
    void makeRequest(() => ({
      ...getSearchTerm.fetch(parameters, region, finalQuery, context, pill),
      bag: searchNumber,
    }));
  }
  const begin = useEffectEvent(search);
  useEffect(() => begin(), [shouldDoSearch, searchNumber, region]);

  const receive = useEffectEvent((response: SearchResponse) => {
    const { markets, events, competitions } = response;
    dispatch(receiveCompetitionRecords({ competitions }));
    dispatch(receiveEventRecords({ events }));
    dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }));
    dispatch(searchActions.receiveSearchAnswer({ searchNumber: Number(bag), response }));
    onAnswer(response);
  });
  useEffect(() => {
    if (data) receive(data);
  }, [data]);
  useEffect(() => {
    if (isErrored) dispatch(searchActions.failSearch());
  }, [isErrored, dispatch]);
  return { isErrored, retry: search };
}
