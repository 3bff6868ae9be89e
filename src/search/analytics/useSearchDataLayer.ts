import { EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { SearchResponse } from '#/services/search/searchDocuments';
import { AnalyticsSearchTypes, type SearchSource } from '../model/searchConstants';

/** What stood on screen. */
const describeAnswer = ({ header }: SearchResponse) => ({
  SearchKeyword: header.query,
  SearchResults: header.totalResults,
  SearchTab: header.selectedTab,
});

/** What is told of the customer's search. Positions count from 1. */
export function useSearchDataLayer(analytics: Pick<Analytics, 'log'>, response?: SearchResponse) {
  const log = (event: EventName, fields = {}) =>
    analytics.log(event, () => ({ ...(response && describeAnswer(response)), ...fields }));
  const logTerm = (event: EventName) => (position: number, keyword: string) =>
    log(event, { Position: position, SearchKeyword: keyword });
  return {
    searchInitializedLogger: (searchType: AnalyticsSearchTypes) => log(EventNames.SEARCH_INITIALIZED, { searchType }),
    searchStartedLogger: (keyword: string, source: SearchSource) =>
      log(EventNames.SEARCH_STARTED, { SearchKeyword: keyword, source }),
    searchResultsReturnedLogger: () => log(EventNames.SEARCH_RESULTS_RETURNED),
    searchResultSelectedLogger: (result: {
      position: string;
      type: string;
      resultId: string;
      sport?: string;
      competition?: string;
      tabPosition?: string;
    }) => log(EventNames.SEARCH_RESULT_SELECTED, result),
    searchPromotionBannerClicked: (promotionId: string, searchType: AnalyticsSearchTypes, promotionTitle: string) =>
      log(EventNames.SEARCH_PROMOTION_BANNER_CLICKED, { promotionId, searchType, promotionTitle }),
    searchAutocompleteTermSelected: logTerm(EventNames.SEARCH_AUTOCOMPLETE_TERM_SELECTED),
    searchTrendingTermSelected: logTerm(EventNames.SEARCH_TRENDING_TERM_SELECTED),
    recentSearchSelected: logTerm(EventNames.RECENT_SEARCH_SELECTED),
    recentSearchCleared: logTerm(EventNames.RECENT_SEARCH_CLEARED),
    recentSearchAllCleared: () => log(EventNames.RECENT_SEARCHES_ALL_CLEARED, { module: 'recent_search' }),
    searchBarClearedLogger: () => log(EventNames.SEARCH_BAR_CLEARED),
    clearContextualSearchLogger: () =>
      log(EventNames.CONTEXTUAL_SEARCH_CLEARED, { searchType: AnalyticsSearchTypes.SEARCH }),
    searchModalClosed: () => log(EventNames.SEARCH_MODAL_CLOSED),
  };
}
