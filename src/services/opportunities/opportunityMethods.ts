/*
 * Offers three requests for ready-made bets, all bound to one host and turned into cards by the
 * same transform. The home request is marked as the new module, hub and trending legs as legacy;
 * the mark goes into the log and decides whether the feature flag for same game parlays plus
 * applies.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import type { ReplayHeaders } from '../replay/replayHeaders';
import type { DeveloperLog, OpportunityModule } from './buildCards';
import type { OpportunitiesAnswer } from './opportunityDocuments';
import { transformBettingOpportunities } from './popularCards';
import type { BettingOpportunitySource, BettingOpportunityType } from './vocabulary';

interface OpportunitiesRequest {
  apiKey: string | undefined;
  replayHeaders?: ReplayHeaders;
}

interface PopularOpportunitiesRequest extends OpportunitiesRequest {
  cardVersion?: string;
  competitionIds?: readonly number[];
  source?: readonly BettingOpportunitySource[];
  types?: readonly BettingOpportunityType[];
  withFilters?: boolean;
  filtersVersion?: string;
}

/** What a tab of the parlay hub shows. */
export interface HubQuery {
  /**
   * These members are spread into the request's query under their own names, so renaming one here
   * changes what is sent.
   */
  bettingOpportunityType?: string | readonly string[];
  eventTypeId?: number;
  competitionIds?: readonly number[];
  /** Bounds of the combined decimal odds. */
  fromOdds?: number;
  toOdds?: number;
}

interface SelectionOnBetslip {
  eventId: number;
  marketId: string;
  selectionId: number;
}

/** Ready-made bets. */
export function bettingOpportunities(api: HttpClient, analytics: DeveloperLog) {
  const { get, post } = requestsTo(api, { host: HostType.BOAPI, requiresRegion: true, requiresCohort: true });
  // Takes the module first and gives back the function that reads a response, so each request can
  // fix its module before an answer exists.
  const toCards =
    (module: OpportunityModule) =>
    ({ data }: ServiceResponse<OpportunitiesAnswer>) =>
      transformBettingOpportunities(data, analytics, module);
  return {
    getBettingOpportunities({ apiKey, replayHeaders, ...request }: PopularOpportunitiesRequest) {
      const { competitionIds, cardVersion, source, types, withFilters, filtersVersion } = request;
      // Members are listed one by one, so a new member of the request type isn't sent until it is
      // added here too.
      const query = { competitionIds, cardVersion, _ak: apiKey, source, types, withFilters, filtersVersion };
      return get('/betting-opportunities/home', { needs: {}, headers: replayHeaders, query }, toCards('new'));
    },
    /** Of one event, or of a tab of the parlay hub. */
    getHubOpportunities: ({
      apiKey,
      replayHeaders,
      ...filter
    }: OpportunitiesRequest & HubQuery & { eventId?: number }) =>
      get(
        '/betting-opportunities/hub',
        { needs: {}, headers: replayHeaders, query: { _ak: apiKey, ...filter } },
        toCards('legacy'),
      ),
    /** What others bet on together with these. */
    getTrendingLegs: (apiKey: string | undefined, legs: readonly SelectionOnBetslip[]) =>
      post(
        '/betting-opportunities/trending-legs',
        { legs },
        { needs: {}, onlyAsks: true, query: { _ak: apiKey } },
        toCards('legacy'),
      ),
  };
}
