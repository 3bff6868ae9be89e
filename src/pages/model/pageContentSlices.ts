import { createSlice } from '@reduxjs/toolkit';
import type { TabbedContent } from '#/store/content/tabbedContent';

/** What one tab shows, and whose prices and scores it needs. */
export interface TabContent {
  list: object[];
  allMarketIds: string[];
  allLiveEventIds: number[];
}

/** A page that the content service lays out. */
export interface PageEntry extends TabbedContent {
  tabbedListData: Record<string, TabContent>;
  tabPromoIds: Record<string, string>;
  promoCarouselPageCardId?: string;
  /** By coupon group. */
  initialCouponExpandedStates: Record<string, boolean>;
}

export interface HomeContent extends Omit<TabContent, 'list'> {
  pillData: object[];
  listData: object[];
  initialCouponExpandedStates: Record<string, boolean>;
  pulse: { items: { tags?: string[] }[]; loaded: boolean };
}

export interface EventContentRecord extends TabbedContent {
  displayData: { pillData: object[]; listData: object[] };
  displayDataPerPill: Record<
    string,
    { listData: object[]; allMarketIds: string[]; marketsMissingPrices: string[] } | undefined
  >;
  allMarketIds: string[];
  marketsMissingPrices: string[];
  /** The empty text when the event has none. */
  primaryMarketId: string;
  selectedTabName: string;
  dataVizSelectionIsToggled: boolean;
  hasMultipleDataViz: boolean;
  eventBets?: { activeBets: object[]; settledBets: object[] };
  pulse?: { pulseItems: object[]; loaded: boolean };
  /** How many screens show the event. */
  mountCount?: number;
}

export interface CustomPageEntry extends PageEntry {
  eventTypeId?: number;
  competitionIds?: number[];
  title?: string;
  seoRecords?: object;
  pageSEOId?: string;
  visualizationToggled?: boolean;
  hasMultipleDataVizTypes?: boolean;
}

export interface InPlayContent extends TabbedContent {
  /** By event type id, as text. */
  records: Record<string, { list?: object[]; networkError?: boolean }>;
  lastInterestedSport?: string;
}

const createPageContentReducer = <Content>(name: string, initialState: Content) =>
  createSlice({ name, initialState, reducers: {} }).reducer;

export const homeCMPContentReducer = createPageContentReducer<HomeContent>('homeCMPContent', {
  pillData: [],
  listData: [],
  allMarketIds: [],
  allLiveEventIds: [],
  initialCouponExpandedStates: {},
  pulse: { items: [], loaded: false },
});
/** By event id. */
export const eventContentReducer = createPageContentReducer<Record<string, EventContentRecord>>('eventRecords', {});
/** By the competition's name in addresses. */
export const competitionContentReducer = createPageContentReducer<
  Record<string, PageEntry & { competitionId: number }>
>('competitionContent', {});
/** By custom page id. */
export const customPageContentReducer = createPageContentReducer<Record<string, CustomPageEntry>>(
  'customPageContent',
  {},
);
export const inPlayReducer = createPageContentReducer<InPlayContent>('inPlay', {
  tabs: { routeName: 'inPlay', tabRecords: [] },
  selectedTab: '',
  defaultTab: '',
  records: {},
});
