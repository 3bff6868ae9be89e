import type { EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { ScorerDisplay } from '#/services/documents/records/cardRecords';
import type { MarketRecord, SbcLayoutData } from '#/store/content/contentRecords';
import type { MarketHeaderTitleType, MarketLayoutTypes, PartialMarketLayoutTypes } from './layoutKinds';

/** A runner as market rows keep it: its price is read from the store by the odds button. */
export interface RunnerEntry {
  selectionId: number;
  runnerName?: string;
  logo?: string;
  secondaryLogo?: string;
  nameAbbr?: string;
  playerNumber?: string | number;
  isPlayerSelection?: boolean;
}

interface LayoutRecord {
  eventId?: number;
  marketName?: string;
  eventTypeId?: number;
  competitionId?: number;
}

/** The part of a market that home-and-away rows keep. */
export type SomeMarketDetails = Pick<MarketRecord, 'marketId' | 'marketName' | 'eventId' | 'inPlay' | 'marketStatus'>;

interface RunnerListRecord extends LayoutRecord {
  id: string;
  parentItemId: string;
  marketId: string;
  runners: readonly RunnerEntry[];
  entitiesLimit?: number;
}

export interface SingleSelectionLayout extends RunnerListRecord {
  type: typeof PartialMarketLayoutTypes.SingleSelection;
  canBeMultiColumn: boolean;
  cellIndex: number;
  shouldDisplayStatsInRunner?: boolean;
}

export interface VerticalLayout extends RunnerListRecord {
  type: typeof PartialMarketLayoutTypes.VerticalMarket;
  canBeMultiColumn: boolean;
  cellIndex: number;
}

export interface OddsBoostRunnerLayout extends RunnerListRecord {
  type: typeof PartialMarketLayoutTypes.OddsBoostRunner;
  cellIndex: number;
}

export interface SBCGridLayout extends RunnerListRecord {
  type: typeof PartialMarketLayoutTypes.SBCGridMarket;
  canBeMultiColumn: false;
  cellIndex: 0;
  shouldDisplayStatsInRunner?: boolean;
  sbcLayoutData: SbcLayoutData;
}

/** A line of a handicap market: "+3.5" with its team, or the whole name where it holds no handicap. */
export interface HandicapCell {
  selectionId: number;
  runnerName: string;
  team?: string;
}

export interface ScoreCell {
  selectionId: number;
  runnerName: string;
}

/** Columns side by side, cut into rows; a gap where a column is shorter. */
export interface SelectionGrid<Cell> {
  maxColumnLength: number;
  rowsData: readonly (readonly (Cell | undefined)[])[];
}

export interface ScoreGrid extends SelectionGrid<ScoreCell> {
  hasDrawColumn: boolean;
}

interface GridRecord extends LayoutRecord {
  id: string;
  marketId: string;
  entitiesLimit?: number;
}
export interface InternalDoublesLayout extends GridRecord {
  type: typeof MarketLayoutTypes.InternalDoubles;
  layoutData: SelectionGrid<HandicapCell>;
  headerDisplayProps?: MarketLayoutListItem;
}
export interface InternalTriplesLayout extends GridRecord {
  type: typeof MarketLayoutTypes.InternalTriples;
  layoutData: ScoreGrid;
}

/** One side of a two- or three-way market, or the draw. */
export type OrderedRunner = Pick<RunnerEntry, 'selectionId' | 'runnerName' | 'logo' | 'nameAbbr'>;

interface HomeAndAwayRecord extends LayoutRecord {
  id: string;
  market: SomeMarketDetails;
  orderedRunners: readonly OrderedRunner[];
  headerDisplayProps?: MarketLayoutListItem;
}
export interface WinTieWinLayout extends HomeAndAwayRecord {
  type: typeof MarketLayoutTypes.WinTieWin;
}
export interface HeadToHeadLayout extends HomeAndAwayRecord {
  type: typeof MarketLayoutTypes.HeadToHead;
}

export interface GamelinesLayout extends LayoutRecord {
  id: string;
  type: typeof MarketLayoutTypes.Gamelines;
  defaultMarket: SomeMarketDetails;
  orderedMarketIds: readonly string[];
}

export interface ExternalDoublesLayout extends LayoutRecord {
  id: string;
  type: typeof MarketLayoutTypes.ExternalDoubles;
  marketId: string;
  marketTitleOverride?: string;
  /** Selection ids in the order of the columns; one may be missing. */
  orderedRunners: readonly (number | undefined)[];
  headerDisplayProps?: MarketLayoutListItem;
  inPlay?: boolean;
}

export interface SBCDoublesLayout extends LayoutRecord {
  id: string;
  type: typeof MarketLayoutTypes.SBCDoublesMarket;
  marketId: string;
  orderedRunners: readonly (number | undefined)[];
  inPlay?: boolean;
  sbcLayoutData: SbcLayoutData;
}

export interface ExternalDoublesListLayout extends LayoutRecord {
  type: typeof MarketLayoutTypes.ExternalDoublesList;
  parentItemId: string;
  entitiesLimit?: number;
  externalDoubleRows: readonly ExternalDoublesLayout[];
  headerDisplayProps?: MarketLayoutListItem;
}

/** Three selections to a line, whose columns are not those of a game's result. */
export interface ExternalTriplesLayout extends LayoutRecord {
  id: string;
  type: typeof MarketLayoutTypes.ExternalTriples;
  marketId: string;
  orderedRunners: readonly (number | undefined)[];
  maxRows: number;
}

export interface ScorerRow {
  selectionId: number;
  runnerName: string;
  logo?: string;
  secondaryLogo?: string;
  playerNumber?: string | number;
}

export interface ScorerLayout extends LayoutRecord {
  id: string;
  type: typeof MarketLayoutTypes.ScorerMarketLayout;
  parentItemId: string;
  entitiesLimit: number;
  rows: readonly ScorerRow[];
  columns: NonNullable<ScorerDisplay['columns']>;
}

/** What a market row draws; its `type` chooses the height and the drawing. */
export type MarketLayout =
  | SingleSelectionLayout
  | VerticalLayout
  | OddsBoostRunnerLayout
  | SBCGridLayout
  | InternalDoublesLayout
  | InternalTriplesLayout
  | WinTieWinLayout
  | HeadToHeadLayout
  | GamelinesLayout
  | ExternalDoublesLayout
  | SBCDoublesLayout
  | ExternalDoublesListLayout
  | ExternalTriplesLayout
  | ScorerLayout;

/** What a header row draws above a market of the same `type`. */
export interface MarketHeaderLayout extends LayoutRecord {
  id: string;
  type: MarketLayout['type'];
  headerTitleType?: MarketHeaderTitleType;
  marketIds?: readonly string[];
  columns?: readonly string[];
  columnLabels?: readonly string[];
}

interface ListItem {
  /** Unique in the list, and the same at each build. */
  id: string;
  /** The row that owns the group; what "show all" remembers goes by it. */
  parentItemId: string;
}

export type MarketLayoutListItem = ListItem &
  (
    | { type: typeof EventContentDisplayTypes.MarketHeader; layoutProps: MarketHeaderLayout }
    | { type: typeof EventContentDisplayTypes.Market; layoutProps: MarketLayout }
    | { type: typeof EventContentDisplayTypes.MarketToggleAll; layoutProps: MarketLayout }
  );

/** One group of markets that is laid out together. */
export interface MarketLayoutRequest {
  display?: MarketLayoutTemplate;
  id: string;
  parentItemId: string;
  marketDetails: readonly MarketRecord[];
  entitiesLimit?: number;
  /** For home-and-away layouts. */
  eventName?: string;
  /** For the game lines. */
  orderedMarketIds?: readonly string[];
  scorerDisplay?: ScorerDisplay;
  /** For lists of markets: the list's name. */
  marketName?: string;
  /** For totals: the title of a line from its market's name. Without it a line is named after its event. */
  lineTitleOf?(marketName: string): string;
}
