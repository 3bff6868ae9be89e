/*
 * Describes the answer of the opportunities service as the card builders read it. An opportunity
 * holds ids, prices and selections, while names, markets and competitions lie in the attachments
 * and are found there by id. The literal type tells the three kinds of bet apart and lets a switch
 * narrow them.
 */
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';
import type { ById, CompetitionRecord, EventRecord, MarketRecord } from '#/store/content/contentRecords';
import type { LiveTeam } from '../documents/live/teams';

/** Any member may be missing. */
export type TeamLivery = Partial<LiveTeam>;

/**
 * The marketId finds the market's record, and the selectionId then finds the runner among that
 * market's runners.
 */
export interface OpportunitySelection {
  eventId: number;
  marketId: string;
  selectionId: number;
  isSelectionEditable?: boolean;
  /**
   * The popular parlay and same game cards show these names in place of the catalogue's, which
   * serve when they are missing or empty.
   */
  preferredRunnerName?: string;
  preferredMarketName?: string;
  teamLogo?: string;
  abbreviatedEventNameShort?: string;
  abbreviatedEventNameLong?: string;
}

interface Priced {
  /**
   * Required because the winnings are worked out from it: 3 gives 20 on a stake of 10. The other
   * two odds are only passed on.
   */
  trueOdds: number;
  americanOdds?: number;
  decimalOdds?: number;
}

interface OpportunityBase extends Priced {
  bettingOpportunityId: string;
  isEditable?: boolean;
  narrative?: string;
  /** How many customers have placed it. */
  totalBets?: number;
  isManuallyCreated?: boolean;
  influencerId?: string;
}

interface OfOneEvent {
  eventId: number;
  competitionId: number;
  homeTeam?: TeamLivery;
  awayTeam?: TeamLivery;
  abbreviatedEventNameShort?: string;
  abbreviatedEventNameLong?: string;
  selections: OpportunitySelection[];
}

export type ParlayOpportunity = OpportunityBase & { type: 'PARLAY'; selections: OpportunitySelection[] };
export type SameGameOpportunity = OpportunityBase & OfOneEvent & { type: 'SGP' };
/** Several selections of one event within a larger parlay. */
export type SameGameGroup = Priced & OfOneEvent & { type: 'SGP'; bettingOpportunityId?: string };
export type SameGamePlusOpportunity = OpportunityBase & {
  type: 'SGP_PLUS';
  /**
   * Single legs and same game groups may be mixed, so readers check each member's type.
   */
  selections: ((OpportunitySelection & { type: 'PARLAY' }) | SameGameGroup)[];
};
export type Opportunity = ParlayOpportunity | SameGameOpportunity | SameGamePlusOpportunity;

/** A partner whose picture and colours brand a card. */
export interface InfluencerCard {
  cardBackground?: { fromColor: string; toColor: string };
  image?: ImageEntity;
}

/**
 * Keyed by id in string form: event 5 lies under "5".
 */
export interface OpportunityAttachments {
  events?: ById<EventRecord>;
  competitions?: ById<CompetitionRecord>;
  markets?: ById<MarketRecord>;
}

/** The ready-made bets on one event. */
export interface EventIdGroup {
  eventId: number;
  bettingOpportunityIds: string[];
  homeTeam?: TeamLivery;
  awayTeam?: TeamLivery;
}

export interface OpportunityFilterOptions {
  competition?: { id: string; competitionIds: number[]; text: string }[];
  /**
   * Filters other than competition are passed on without being looked into.
   */
  [filter: string]: unknown;
}

export interface OpportunitiesAnswer {
  popularBettingOpportunities?: Opportunity[];
  attachments?: OpportunityAttachments;
  influencers?: ById<InfluencerCard>;
  /** Of the home page. */
  filters?: unknown;
  /** Of the parlay hub. */
  eventIdGroups?: EventIdGroup[];
  filterOptions?: OpportunityFilterOptions;
}
