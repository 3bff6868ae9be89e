export const AUTOCOMPLETE_PAGE_SIZE = 7;
export const WRITE_DEBOUNCE_MS = 200;
export const DELETE_DEBOUNCE_MS = 500;
/** Nobody looks further. */
export const MAX_SEARCH_RESULTS = 200;
/** So many results stand open at first; only open ones are kept live. */
export const NUMBER_OF_EXPANDED_COUPONS = 5;
export const MAX_SEARCH_LENGTH = 128;
/** From this many characters on, results replace the history. */
export const SEARCH_QUERY_ACTIVE_THRESHOLD = 3;
export const PAGINATION_INCREMENT = 20;
export const SEARCH_TABS_ROUTE_NAME = 'cache.search';
export const SEARCH_PILL_ALL = { id: 0, title: 'All' } as const;
/** Shorter ones get no suggestions. */
export const SHORTEST_SUGGESTED_QUERY = 2;

/** As analytics know them. */
export const AnalyticsSearchTypes = {
  SEARCH: 'search',
  /** Of one page's subject. */
  CONTEXTUAL_SEARCH: 'contextual search',
} as const;
export type AnalyticsSearchTypes = (typeof AnalyticsSearchTypes)[keyof typeof AnalyticsSearchTypes];

/** How the customer came to a term. */
export const SearchSource = {
  TYPED: 'typed',
  AUTOCOMPLETE: 'autocomplete',
  TRENDING_TERMS: 'trending_terms',
  HISTORY: 'recent_search',
} as const;
export type SearchSource = (typeof SearchSource)[keyof typeof SearchSource];
