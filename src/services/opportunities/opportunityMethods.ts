import { HostType } from '#/config/environment/hostTypes';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import type { ReplayHeaders } from '../replay/replayHeaders';
import type { DeveloperLog } from './buildCards';
import { transformBettingOpportunities as toHubResult } from './hubCards';
import type { OpportunitiesAnswer } from './opportunityDocuments';
import { transformBettingOpportunities as toPopularResult } from './popularCards';
import type { BettingOpportunitySource, BettingOpportunityType } from './vocabulary';

interface PopularOpportunitiesRequest {
  apiKey: string | undefined;
  replayHeaders?: ReplayHeaders;
  cardVersion?: string;
  competitionIds?: readonly number[];
  source?: readonly BettingOpportunitySource[];
  types?: readonly BettingOpportunityType[];
  withFilters?: boolean;
  filtersVersion?: string;
}

/** Of one tab of the parlay hub, or of one event. */
interface HubOpportunitiesRequest {
  apiKey: string | undefined;
  replayHeaders?: ReplayHeaders;
  bettingOpportunityType?: string | readonly string[];
  eventTypeId?: number;
  competitionIds?: readonly number[];
  /** Bounds of the combined decimal odds. */
  fromOdds?: number;
  toOdds?: number;
  eventId?: number;
}

type HubTabRequest = Omit<HubOpportunitiesRequest, 'replayHeaders'>;
export type HubQuery = Omit<HubTabRequest, 'apiKey' | 'eventId'>;

interface TrendingLeg {
  eventId: number;
  marketId: string;
  selectionId: number;
}

/** Ready-made bets, as two generations of cards. */
export function bettingOpportunities(api: HttpClient, analytics: DeveloperLog) {
  const { get, post } = requestsTo(api, { host: HostType.BOAPI, requiresRegion: true, requiresCohort: true });
  const toPopular = ({ data }: ServiceResponse<OpportunitiesAnswer>) => toPopularResult(data, analytics);
  const toHub = ({ data }: ServiceResponse<OpportunitiesAnswer>) => toHubResult(data, analytics);
  return {
    newMethods: {
      getBettingOpportunities({ apiKey, replayHeaders, ...request }: PopularOpportunitiesRequest) {
        const { competitionIds, cardVersion, source, types, withFilters, filtersVersion } = request;
        const query = { competitionIds, cardVersion, _ak: apiKey, source, types, withFilters, filtersVersion };
        return get('/betting-opportunities/home', { headers: replayHeaders, query }, toPopular);
      },
      /** Of one event, or of a tab of the parlay hub. */
      getHubOpportunities: ({ apiKey, ...filter }: HubTabRequest) =>
        get('/betting-opportunities/hub', { query: { _ak: apiKey, ...filter } }, toPopular),
    },
    legacyMethods: {
      getBettingOpportunities({ apiKey, replayHeaders, ...request }: HubOpportunitiesRequest) {
        const { bettingOpportunityType, eventTypeId, competitionIds, fromOdds, toOdds, eventId } = request;
        const filter = { bettingOpportunityType, eventTypeId, competitionIds, fromOdds, toOdds, eventId };
        const query = { _ak: apiKey, ...filter };
        return get('/betting-opportunities/hub', { headers: replayHeaders, query }, toHub);
      },
      /** What others bet on together with these. */
      getTrendingLegs: (
        apiKey: string | undefined,
        replayHeaders: ReplayHeaders | undefined,
        legs: readonly TrendingLeg[],
      ) =>
        post(
          '/betting-opportunities/trending-legs',
          { legs },
          { headers: replayHeaders, query: { _ak: apiKey } },
          toHub,
        ),
    },
  };
}
