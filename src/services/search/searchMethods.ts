/*
 * Offers completions, trending terms and the search itself. A search takes one of two ways: with a
 * usable context it asks the contextual address, limited to the page the customer came from, and
 * otherwise the address with tabs, where competition pills may be added. Both ways end in
 * `parseSearchResponse`, so callers get the same document. All the requests are marked so that a
 * later one does not cancel them.
 */
import { currentIANAForState } from '#/config/dates/regionZones';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { AppRouteNames } from '#/config/routes/routeNames';
import type { Needs } from '../documents/needs';
import { path, type QueryParameters, type QueryValue, RefusedPath, type RequestPath } from '../http/addresses';
import type { HttpClient, OperationHandle } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { parseSearchResponse, type SearchAnswer } from './searchDocuments';

/** The pages that a search can be limited to, by the route that shows them. */
export const ContextualSearchPageType = {
  EVENT: AppRouteNames.EVENT,
  COMPETITION: AppRouteNames.COMPETITION,
  SPORT: AppRouteNames.SPORT,
  CUSTOM: AppRouteNames.CUSTOM_CMS_PAGE,
} as const;
/**
 * Value and type share one name: the object lists the pages, and the type is the union of its
 * values.
 */
export type ContextualSearchPageType = (typeof ContextualSearchPageType)[keyof typeof ContextualSearchPageType];

/**
 * Each value is both the member of a `SearchContext` that holds the ids and the name of the query
 * parameter that carries them.
 */
export const SearchContextDataKey = {
  COMPETITION_IDS: 'competitionIds',
  EVENT_TYPE_IDS: 'eventTypeIds',
  EVENT_IDS: 'eventIds',
} as const;
export type SearchContextDataKey = (typeof SearchContextDataKey)[keyof typeof SearchContextDataKey];

type Scope = number | string | readonly (number | string)[];

/** The page that the customer came from, and what it is about. */
export type SearchContext = {
  /**
   * Counts only together with `dataKey` and the ids stored under that key; otherwise the search is
   * not limited.
   */
  pageType?: ContextualSearchPageType;
  dataKey?: SearchContextDataKey;
} & Partial<Record<SearchContextDataKey, Scope>>;

/**
 * A sport page with `dataKey` 'eventTypeIds' and the ids [1, 2] gives that page type and
 * `eventTypeIds: '1,2'`.
 */
function toScopeQuery(context: SearchContext | undefined): Record<string, QueryValue> | undefined {
  const { pageType, dataKey } = context ?? {};
  const scope = dataKey && context?.[dataKey];
  // A single id of 0 counts as no scope. An empty list passes, as a list is truthy, and is joined
  // to an empty string.
  if (!pageType || !dataKey || !scope) return undefined;
  return {
    pageType: pageType === ContextualSearchPageType.CUSTOM ? 'custom' : pageType,
    // A page that is about nothing in particular says so.
    [dataKey]: Array.isArray(scope) ? scope.join(',') : scope,
  };
}

/** A term of dots alone can't be part of a path; nothing would be found for it. */
function addTerm(base: string, term: string | undefined): RequestPath {
  // The term 'nba' makes '/search/tabs' into '/search/tabs/nba'. Without a term, or with a refused
  // one, the base is asked for alone.
  const segment = term ? path`/${term}` : '';
  return segment instanceof RefusedPath ? base : base + segment;
}

/** A search that is still under way may bring its answer: the last one to arrive counts. */
const sideBySide = <Result>(handle: OperationHandle<Result>) => ({ ...handle, preventInFlightCancel: true });

export function searchMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.SEARCH_SERVICE, requiresRegion: true });
  // `parseSearchResponse` maps over `results` unchecked, so the answer must bring it.
  const needs: Needs<SearchAnswer> = { response: { results: [{}] } };
  return {
    getAutoComplete: {
      fetch: (parameters: QueryParameters) =>
        sideBySide(
          get<{ autocompleteResults: string[] }>('/search/autocomplete', {
            needs: { autocompleteResults: [] },
            query: parameters,
          }),
        ),
    },
    getTrendingItems: {
      fetch: () => sideBySide(get<{ trendingTerms: string[] }>('/search/trending', { needs: { trendingTerms: [] } })),
    },
    getSearchTerm: {
      fetch(
        parameters: QueryParameters,
        region: string,
        term?: string,
        context?: SearchContext,
        competitionPill?: string,
      ) {
        // The zone is looked up by the region in capitals; where none is found the parameter is
        // undefined.
        const timezone = currentIANAForState(region.toUpperCase()) || undefined;
        const scope = toScopeQuery(context);
        if (scope) {
          // Taken out so that the contextual search is sent without it; the search with tabs
          // passes it on.
          const { expandedEvents: _expandedEvents, ...others } = parameters;
          // The scope comes last and so wins over parameters of the same name. The competition
          // pill has no part in this search.
          const query = { ...others, includeMarketBlurbs: true, timezone, ...scope };
          return sideBySide(get(addTerm('/search/contextual', term), { needs, query }, parseSearchResponse));
        }
        // Read at each search, so a change of the flag counts from the next one.
        const hasPills = QVFeatureFlags.get(Flag.SOLVA_SEARCH_PILL_BAR);
        // With the flag off both pill members are undefined, even if the caller names a pill. The
        // members after `parameters` override those the caller set.
        const query = {
          ...parameters,
          timezone,
          withMarkets: true,
          includeMarketResults: true,
          includeMarketBlurbs: true,
          includeCompetitionPills: hasPills || undefined,
          competitionPill: (hasPills && competitionPill) || undefined,
        };
        return sideBySide(get(addTerm('/search/tabs', term), { needs, query }, parseSearchResponse));
      },
    },
  };
}
