import type { Analytics } from '#/analytics/analyticsTypes';
import type { LayoutIcon } from '#/markets/odds/layoutIcons';
import type { ById, CompetitionRecord, EventRecord, MarketRecord } from '#/store/content/contentRecords';
import type { DataDrivenUiControlledContent, DDUI_PAGES } from './pageVocabulary';

type Id = number | string;

type Ownership = Partial<Record<DataDrivenUiControlledContent, boolean>>;

/** One item of a page document: a component by name, with its properties. */
export interface DataDrivenUiItem {
  component: string;
  id?: string;
  metadata?: Ownership & Readonly<Record<string, unknown>>;
  /** Drawn inside the item. */
  children?: readonly DataDrivenUiItem[];
  [property: string]: unknown;
}

export interface PillRecord {
  id: string;
  label: string;
  content?: readonly DataDrivenUiItem[];
  marketIds?: readonly string[];
}

export interface PillBarItem extends DataDrivenUiItem {
  items?: readonly PillRecord[];
}
export interface CollapsibleItem extends DataDrivenUiItem {
  isCollapsedByDefault?: boolean;
  content?: readonly DataDrivenUiItem[];
}
/** Popular parlays under the tabs: what they refer to is polled and stored with the tab. */
export interface ParlayCarouselItem extends DataDrivenUiItem {
  bo?: { attachments?: PricingRecords['parlay'] };
}
export interface TabBarItem extends DataDrivenUiItem {
  tabs?: readonly TabRecord[];
}

interface PricingRecords {
  tab: {
    events?: ById<EventRecord>;
    competitions?: ById<CompetitionRecord>;
    sportsBookMarkets?: ById<MarketRecord>;
  };
  parlay: {
    events?: ById<EventRecord>;
    competitions?: ById<CompetitionRecord>;
    markets?: ById<MarketRecord>;
  };
}

export interface TabMetadata extends Ownership {
  /** Counted by analytics; some documents send it as text. */
  position?: number | string;
  isPersonalized?: boolean;
  /** A tab that a feature draws, such as the customer's own bets. */
  conditionalTabComponentToRender?: string;
}

export interface TabRecord {
  id: string;
  label: string;
  /** Absent while only the list of tabs is known. */
  content?: readonly DataDrivenUiItem[];
  metadata?: TabMetadata;
  /** By which links name the tab. */
  deepLinkId?: string;
  competitionIds?: readonly Id[];
  type?: string;
  /** To be kept current while the tab is selected. */
  eventIds?: readonly number[];
  marketIds?: readonly string[];
  eventTypeIds?: readonly Id[];
  marketAttachmentsData?: PricingRecords['tab'];
  icon?: LayoutIcon;
  count?: number;
  cmsTabType?: string;
}

/** What a tab is about, for those in its content who have to know. */
export type RestrictionContext = Pick<TabRecord, 'eventIds' | 'marketIds' | 'eventTypeIds' | 'competitionIds'>;

export interface TabBarResponse {
  id?: string;
  tabs: readonly TabRecord[];
  analytics?: { onRender?: { key: string; props?: unknown } };
}
/** Tabs that were loaded ahead, by id. */
export type AdditionalTabs = Readonly<Record<string, TabRecord | undefined>>;

export interface TabBarData {
  tabBarId: string;
  selectedTabId: string;
  tabs: readonly TabRecord[];
}

export interface CollapsibleEntry {
  isCollapsed: boolean;
  component: CollapsibleItem;
}
export type CollapsibleData = Readonly<Record<string, CollapsibleEntry>>;

export interface ListData {
  /** In drawing order. */
  items: readonly DataDrivenUiItem[];
  estimatedSize: number;
  /** Entries that stay in sight while the list scrolls. */
  stickyIndices: readonly number[];
}

/** What one page shows, and the choices behind it. Members that a kind of page doesn't have are absent. */
export interface DduiScreenState {
  page: DDUI_PAGES;
  listData: ListData;
  collapsibleData: CollapsibleData;
  tabBarData?: TabBarData;
  topLevelTabBarData?: TabBarData & { index: number };
  subLevelTabBarData?: TabBarData;
  pillBarData?: { selectedPillId: string; pills: readonly PillRecord[]; selectedPillIndex: number };
  /** Of the selected tab, for the content cache. */
  pricingData: Required<PricingRecords['tab']>;
  /** Of the selected tab, to be kept current while the screen is in front. */
  interestedPollingData: { eventIds: readonly number[]; marketIds: readonly string[] };
}

export interface ScreenActionServices {
  analytics: Pick<Analytics, 'log' | 'getCurrentScreenParams'>;
  logScreenParam(name: string, value: unknown): void;
}

/** Gives the next state; the one that it was given stays as it is. */
export type ScreenActionHandler<Payload> = (
  state: DduiScreenState,
  action: { payload: Payload },
  services: ScreenActionServices,
) => DduiScreenState;
