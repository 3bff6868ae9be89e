import type { RouteName } from '#/config/routes/routeNames';
import type { EventContentDisplayTypes } from '#/services/documents/content';
import type { ProminentData } from '#/services/documents/records/cardRecords';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import type { SearchResultDocument } from '#/services/search/searchDocuments';
import type { MarketRecord } from '#/store/content/contentRecords';
import type { AnyMarketLayoutType } from '../layout/layoutKinds';
import type { MarketLayoutListItem } from '../layout/layoutRecords';

// The rows that content screens are made of: flat lists of records, each with an id of its own and the kind that draws
// it.

type Kinds = typeof EventContentDisplayTypes;

export interface MarketNameRow {
  type: Kinds['MarketName'];
  id: string;
  title: string;
  marketIds: readonly string[];
  /** The layouts of the rows that follow it. */
  childMarketLayoutTypes: readonly AnyMarketLayoutType[];
}

export interface MarketBlurbRow {
  type: Kinds['MarketBlurb'];
  id: string;
  parentItemId: string;
  marketId: string;
  eventId: number;
  marketName: string;
  competitionId: number;
  marketTypes: readonly string[];
}

/** Stands for a market whose prices have not come yet. */
interface PlaceHolderMarketRow {
  type: Kinds['PlaceHolderMarket'];
  id: string;
  marketId: string;
  eventName: string;
  marketDetails?: MarketRecord;
  layoutType?: string;
}

export interface CouponHeaderRow {
  type: Kinds['CouponHeader'];
  id: string;
  couponId: number | string;
  couponGroupId: string;
  /** Each may have several markets. */
  numberOfGames: number;
  boldText?: boolean;
  collapsedBottomBorderOnly?: boolean;
}

/** Rows with a text or nothing: what they are is all that they say. */
interface PlainRow {
  type:
    | Kinds['Pill']
    | Kinds['Spacer']
    | Kinds['EmptySection']
    | Kinds['CardSectionTitle']
    | Kinds['UnresolvedMarketName'];
  id: string;
  title?: string;
}

/** Markets side by side. */
export interface MarketContainerRow {
  type: Kinds['MarketContainer'];
  id: string;
  /** Closed with this header. */
  parentItemId: string;
  eventDisplayObjects: readonly ContentRow[];
  /** Goes with the report that it has been scrolled. */
  analyticsParams?: { payload: object };
}

/** Where a card's cells begin: a pill leads here. */
interface CardStart {
  id: string;
  pillId: string;
}

export interface CardTitleRow extends CardStart {
  type: Kinds['CardTitle'];
  cardIndex: string;
  cardId: string;
  linkId?: number | string;
  title: string;
  showBottomBorder: boolean;
  /** Opens and closes the rows that name it as theirs. */
  expansionId?: string;
}

export interface ProminentBannerRow extends CardStart, ProminentData {
  type: Kinds['ProminentBanner'];
}

interface PromotionRow extends CardStart {
  type: Kinds['Promotion'];
  cardId: string;
}

export interface CardLinkFooterRow {
  type: Kinds['CardLinkFooter'];
  id: string;
  linkId?: number | string;
  /** A way that the app knows without the service. */
  quickLink?: { title: string; routeName: RouteName; tab: string };
}

export interface QuickLinkRow {
  type: Kinds['QuickLink'];
  id: string;
  linkId?: number | string;
  competitionId?: number;
  containingSectionTitle: string;
  isFirstQuickLinkInCard: boolean;
}

export interface UpcomingRacesCardRow {
  type: Kinds['UpcomingRacesCard'];
  id: string;
  upcomingRaceCard: UpcomingRaceRecord;
}

interface UpcomingRacesContainerRow {
  type: Kinds['UpcomingRacesContainer'];
  id: string;
  eventDisplayObjects: readonly UpcomingRacesCardRow[];
}

interface HomePulseRow {
  type: Kinds['HomePulse'];
  id: string;
  /** Closed with its card's title. */
  parentItemId: string;
  tabName?: string;
}

/** What the page of an event says of it beside its markets. */
interface EventFeatureRow {
  type: Kinds['Pulse'] | Kinds['Kelvora'] | Kinds['QuickBets'];
  id: string;
  eventId: number | string;
  title?: string;
}

/** What a search has found beside markets. */
export interface SearchLinkRow {
  type: Kinds['SearchCompetitionLink'] | Kinds['SearchCompetitionSublink'];
  id: string;
  result: SearchResultDocument;
}

/** Rows that the rooms above markets draw. */
export type FeatureRow =
  | CardTitleRow
  | ProminentBannerRow
  | PromotionRow
  | CardLinkFooterRow
  | QuickLinkRow
  | UpcomingRacesCardRow
  | UpcomingRacesContainerRow
  | HomePulseRow
  | EventFeatureRow
  | SearchLinkRow;

export type ContentRow =
  | MarketLayoutListItem
  | MarketNameRow
  | MarketBlurbRow
  | PlaceHolderMarketRow
  | CouponHeaderRow
  | PlainRow
  | MarketContainerRow
  | FeatureRow;
