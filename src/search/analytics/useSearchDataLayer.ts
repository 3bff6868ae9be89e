import { EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';

/** What is told of the customer's search. */
export const useSearchDataLayer = ({ log }: Pick<Analytics, 'log'>) => ({
  /** Positions count from 1. */
  searchAutocompleteTermSelected: (position: number, keyword: string) =>
    log(EventNames.SEARCH_AUTOCOMPLETE_TERM_SELECTED, { Position: position, SearchKeyword: keyword }),
  searchTrendingTermSelected: (position: number, keyword: string) =>
    log(EventNames.SEARCH_TRENDING_TERM_SELECTED, { Position: position, SearchKeyword: keyword }),
  searchBarClearedLogger: () => log(EventNames.SEARCH_BAR_CLEARED, {}),
  recentSearchAllCleared: () => log(EventNames.RECENT_SEARCHES_ALL_CLEARED, { module: 'recent_search' }),
  clearContextualSearchLogger: () => log(EventNames.CONTEXTUAL_SEARCH_CLEARED, { searchType: 'search' }),
});
