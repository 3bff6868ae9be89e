import type { PulseItem } from '#/content-components/pulse/pulseTypes';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { EventLayout } from '#/services/documents/pages/eventLayout';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import type { EventContentOptions } from '#/store/content/contentActions';
import type { TabbedContent } from '#/store/content/tabbedContent';

export type EventDocument = EventLayout & EventContentOptions;

/** What one tab of an event's page shows. */
export interface PillDisplayData {
  listData: ContentRow[];
  allMarketIds: string[];
  /** Markets that are shown as being on their way. */
  marketsMissingPrices: string[];
}

/** By the title of the tab. */
export type DisplayDataPerPill = Record<string, PillDisplayData | undefined>;

export interface PillRow {
  type: 'PILL';
  id: string;
  title: string;
}

export interface EventContentRecord extends TabbedContent {
  /** Of all tabs but the customer's bets. */
  pills: PillRow[];
  displayDataPerPill: DisplayDataPerPill;
  allMarketIds: string[];
  marketsMissingPrices: string[];
  /** Of all documents: each brings those of its own markets only. */
  marketBlurbs: MarketBlurbs;
  selectedTabName: string;
  /** A link leads to the customer's bets, which come after the page. */
  opensBets?: boolean;
  eventBets?: { activeBets: MyBetDetails[]; settledBets: MyBetDetails[] };
  pulse?: { pulseItems: readonly PulseItem[]; loaded: boolean };
  /** How many screens show the event. */
  mountCount?: number;
}

/** By event id. */
export type EventRecords = Readonly<Record<string, EventContentRecord | undefined>>;

/** Stands in a record whose last market has closed. A document without markets has an empty list of its own. */
export const emptyMarketIds: string[] = [];
