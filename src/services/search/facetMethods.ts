/*
 * Puts three questions to one search address: which competition carries a name, which events a
 * competition has, and what belongs to given markets. Each body combines the common filter with
 * its own selection and the facets that its reader expects, and the answer goes straight to that
 * reader in `facetDocuments`. The facets asked for and the reader have to be changed together.
 */
import { HostType } from '#/config/environment/hostTypes';
import { AVB_EVENT } from '../documents/content';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import {
  type AttachedFacetAnswer,
  CompetitionNameFacetSearchDocument,
  type FoundFacetAnswer,
  getFacetSearchEventHeaderData,
  getFacetSearchMarketData,
} from './facetDocuments';

const FACET_URL = '/api/sports/navigation/facet/v1.0/search';

/** One catalogue serves all regions. */
const common = {
  contentGroup: { language: 'en', regionCode: 'NAMERICA' },
  productTypes: ['SPORTSBOOK'],
  maxResults: 0,
};
/**
 * Stands beside the filter in the body, not inside it, and so is kept apart from `common`.
 */
const currencyCode = 'USD';

/** Looks things up in the navigation data: hits by kind, with their records attached. */
export function mgaMethods(api: HttpClient) {
  // The query travels in the body of a POST; `onlyAsks` marks these calls as questions, which the
  // verb alone would not tell.
  const { post } = requestsTo(api, { host: HostType.MGA, requiresApplicationKey: true, onlyAsks: true });
  return {
    getCompetitionNameSearchData: {
      // The event type is nested under the competition because the parser takes the first
      // competition and then the first event type below it.
      fetch: (query: string, eventTypeIds: readonly number[]) =>
        post(
          FACET_URL,
          {
            textQuery: { query, facetsToSearch: ['COMPETITION'] },
            filter: { ...common, eventTypeIds, selectBy: 'RANK', attachments: [] },
            facets: [{ type: 'COMPETITION', next: { type: 'EVENT_TYPE' } }],
            currencyCode,
          },
          { needs: { facets: [{}] } },
          ({ data }: ServiceResponse<FoundFacetAnswer>) =>
            CompetitionNameFacetSearchDocument.Parser.parse({ response: data }),
        ),
    },
    getEventPageHeaderData: {
      // The nested `IN_PLAY` facet is where the in-play state of an event is read from. Without
      // it, the events in the facet would all come out as not in play.
      fetch: ({ competitionId }: { competitionId: number }) =>
        post(
          FACET_URL,
          {
            filter: {
              ...common,
              competitionIds: [competitionId],
              marketLevels: [AVB_EVENT],
              selectBy: 'FIRST_TO_START',
            },
            facets: [{ type: 'COMPETITION' }, { type: 'EVENT', next: { type: 'IN_PLAY' } }],
            currencyCode,
          },
          { needs: { attachments: {} } },
          ({ data }: ServiceResponse<AttachedFacetAnswer>) => getFacetSearchEventHeaderData(data),
        ),
    },
    getMarkets: {
      // The reader ignores the facets and uses the attachments, so the filter has to name all
      // three kinds of record. The key override applies to this call alone.
      fetch: (marketIds: readonly string[], apiKeyOverride?: string) =>
        post(
          FACET_URL,
          {
            filter: { ...common, marketIds, selectBy: 'RANK', attachments: ['COMPETITION', 'EVENT', 'MARKET'] },
            facets: [{ type: 'COMPETITION' }, { type: 'EVENT' }, { type: 'MARKET' }],
            currencyCode,
          },
          { needs: { attachments: {} }, apiKeyOverride },
          ({ data }: ServiceResponse<AttachedFacetAnswer>) => getFacetSearchMarketData(data),
        ),
    },
  };
}
