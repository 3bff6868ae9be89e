import type { ById, CompetitionRecord, EventRecord } from '#/store/content/contentRecords';
import type { CouponRecord, WireCard } from '../records/cardRecords';
import type { ContentPromotion, WireLink } from '../records/linkRecords';
import type { WireMarket } from '../records/marketRecords';
import type { WireRace } from '../records/raceRecords';

/** Remarks beside markets: a market's own, or its competition's for the type of market. */
export interface MarketBlurbs {
  markets: ById<string[]>;
  competitions: ById<Readonly<Record<string, string[]>>>;
}
export const NO_BLURBS: MarketBlurbs = { competitions: {}, markets: {} };

export interface PageTab {
  id: number | string;
  title?: string;
  cards?: { id: number | string }[];
  /** The record of its text for search engines. */
  seo?: string;
  /** The event whose visualisation the tab shows. */
  dataVizEventId?: number | string;
}

/** What the betting content of a page points to. */
export interface Attachments {
  markets?: ById<WireMarket>;
  competitions?: ById<CompetitionRecord>;
  events?: ById<EventRecord>;
  eventTypes?: ById<{ eventTypeId?: number; name?: string }>;
  upcomingRaces?: readonly WireRace[];
}

/** A player whom the page of a competition presents, with the event that their card is about. */
export interface StarPlayer {
  id: string;
  name: string;
  image?: string;
  jersey?: { jerseyColor?: string; jerseyNumber: number | string; jerseyTextSize?: 'xs' | 'sm' | 'md' | 'lg' | 'xl' };
  teamLogo?: string;
  eventId: number;
}

export interface PageLayout {
  defaultTab?: string;
  tabs?: ById<PageTab>;
  tabsDisplayOrder?: (number | string)[];
  cards?: ById<WireCard>;
  coupons?: ById<CouponRecord & { attachmentsDependent?: boolean; attachmentsFullyLoaded?: boolean }>;
  links?: readonly WireLink[] | ById<WireLink>;
  promotions?: readonly ContentPromotion[] | ById<ContentPromotion>;
  marketBlurbs?: MarketBlurbs;
  /** Texts for search engines. */
  seo?: ById<{ title?: string; description?: string; footer?: string }>;
  page?: { eventId?: number; eventTypeId?: number; seo?: string; title?: string; cards?: { id: number | string }[] };
  starPlayers?: StarPlayer[];
}

/** How the content service answers every page request. Any member may be missing. */
export interface PageDocument {
  layout: PageLayout;
  attachments?: Attachments;
}

/** Of a page that is nothing but its tabs. One that has none says so. */
export type TabsLayout = PageLayout & Required<Pick<PageLayout, 'tabsDisplayOrder'>>;
export interface TabsDocument extends PageDocument {
  layout: TabsLayout;
}
