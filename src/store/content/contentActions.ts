import { createAction } from '@reduxjs/toolkit';
import type { ById, CompetitionRecord, EventRecord, MarketRecord } from './contentRecords';

/** Where a market update comes from. Only price answers move the prices of runners that have one. */
export const ReceiveMarketSource = {
  SMP: 'SMP',
  BOAPI: 'BOAPI',
  LiveBetting: 'LiveBetting',
  MarketFetcher: 'MarketFetcher',
  Pulse: 'Pulse',
  xSell: 'xSell',
  Unknown: 'Unknown',
} as const;
export type ReceiveMarketSource = (typeof ReceiveMarketSource)[keyof typeof ReceiveMarketSource];

export const RECEIVE_MARKETS = 'cms_content/RECEIVE_MARKETS';
export const RECEIVE_MARKETS_FAILED = 'cms_content/RECEIVE_MARKETS_FAILED';
export const RECEIVE_EVENTS = 'cms_content/RECEIVE_EVENT_RECORDS';
export const RECEIVE_COMPETITIONS = 'cms_content/RECEIVE_COMPETITION_RECORDS';
export const RECEIVE_ALL_EVENTS_IN_COMPETITION_FACET_SEARCH =
  'cms_content/RECEIVE_ALL_EVENTS_IN_COMPETITION_FACET_SEARCH';
export const RECEIVE_CASHOUT_MARKETS_ELIGIBILITY = 'cms_content/RECEIVE_CASHOUT_MARKETS_ELIGIBILITY';
export const RECEIVE_CASHOUT_MARKETS_ELIGIBILITY_ERROR = 'cms_content/RECEIVE_CASHOUT_MARKETS_ELIGIBILITY_ERROR';

export const EVENT_CONTENT_RECEIVED = 'EVENT_CONTENT_RECEIVED';
export const EVENT_UNMOUNT = 'EVENT_UNMOUNT';
export const RECEIVE_CUSTOM_PAGE_LAYOUT = 'cmp_content/RECEIVE_LAYOUT';
export const RECEIVE_SPORT_PAGE_LAYOUT = 'sportCMPContent/receiveSportPageLayout';
export const RECEIVE_HOME_PAGE_LAYOUT = 'homeCMPContent/receiveHomePageLayout';
export const RECEIVE_COMPETITION_LAYOUT = 'competitionContent/recieveCompetitionLayout';
export const RECEIVE_IN_PLAY_CONTENT = 'inPlay/receiveInPlayContent';

/** What a page brings along: all that its rows name by id. */
export interface PageRecords {
  markets?: ById<MarketRecord>;
  events?: ById<EventRecord>;
  competitions?: ById<CompetitionRecord>;
  cards?: ById<object>;
  coupons?: ById<object>;
  links?: ById<object>;
  promotions?: ById<object>;
}

export interface MarketsAnswer {
  markets: ById<MarketRecord>;
  /** Markets that have closed and leave the lists of interest. */
  marketsIdsToRemove: string[];
}

export interface ReceivedMarkets extends MarketsAnswer {
  /** Only markets that a page holds are updated. */
  mergeOnly: boolean;
  source: ReceiveMarketSource;
}

export const receiveMarkets = createAction(
  RECEIVE_MARKETS,
  (
    answer: MarketsAnswer,
    mergeOnly = false,
    source: ReceiveMarketSource = ReceiveMarketSource.Unknown,
  ): { payload: ReceivedMarkets } => ({ payload: { ...answer, mergeOnly, source } }),
);

export const receiveEventRecords = (payload: { events: ById<EventRecord> }) =>
  ({ type: RECEIVE_EVENTS, payload }) as const;

export const receiveCompetitionRecords = (payload: { competitions: ById<CompetitionRecord> }) =>
  ({ type: RECEIVE_COMPETITIONS, payload }) as const;

export const receiveFacetSearchEvents = (payload: { competitionName: string; events: ById<EventRecord> }) =>
  ({ type: RECEIVE_ALL_EVENTS_IN_COMPETITION_FACET_SEARCH, payload }) as const;

/**
 * Games and markets that nothing shows any longer go from all caches. The payload names those on mounted screens: what
 * else is in use the store knows by itself.
 */
export const unusedGamesForgotten = createAction<readonly (string | number)[]>('cms_content/UNUSED_GAMES_FORGOTTEN');

export const receiveCashoutMarketsEligibility = (payload: Readonly<Record<string, unknown>>) =>
  ({ type: RECEIVE_CASHOUT_MARKETS_ELIGIBILITY, payload }) as const;

export interface EventContentOptions {
  /** The tab that the route names. */
  selectedTabName?: string;
  /** A screen has mounted and shows its first document. */
  incrementMountCount?: boolean;
  preventBetsTab?: boolean;
}

export const eventContentReceived =
  (options: EventContentOptions = {}) =>
  <Document extends PageRecords & { page?: { eventId?: number } }>(document: Document) =>
    ({ type: EVENT_CONTENT_RECEIVED, payload: { ...document, ...options } }) as const;
export const eventUnmount = (payload: { eventId?: number }) => ({ type: EVENT_UNMOUNT, payload }) as const;

export type ContentAction =
  | ReturnType<typeof receiveMarkets>
  | ReturnType<typeof receiveEventRecords>
  | ReturnType<typeof receiveCompetitionRecords>
  | ReturnType<typeof receiveFacetSearchEvents>
  | ReturnType<typeof receiveCashoutMarketsEligibility>;
