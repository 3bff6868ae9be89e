import type { QuickBetsMarket, QuickBetsSelection } from '#/services/documents/live/quickBets';
import type { RowType } from './quickBetsVocabulary';

interface RowBase {
  /** Unique in the list. */
  key: string;
  /** Estimated height. */
  size: number;
  market: QuickBetsMarket;
}

export interface PlainRow extends RowBase {
  type: RowType.Spacer | RowType.MarketSuspendedBanner;
}

export interface MarketHeaderRow extends RowBase {
  type: RowType.MarketHeader;
  isSGPMarket: boolean;
}

export interface StatsBannerRow extends RowBase, Pick<QuickBetsMarket, 'options' | 'statsBar'> {
  type: RowType.StatsBanner;
}

export interface MarketBlurbsRow extends RowBase {
  type: RowType.MarketBlurbs;
  marketBlurbs: readonly string[];
}

export interface ShowMoreRow extends RowBase {
  type: RowType.ShowMoreLessButton;
  isShowMoreSelectionsExpanded: boolean;
  toggleExpanded: () => void;
}

/** Where a row with a label stands among those of its market, and its market among those under the same header. */
export interface RowPlace {
  isAggregateMarket: boolean;
  isFirstAggregateMarketRow: boolean;
  isLastAggregateMarketRow: boolean;
  isFirstRowOfMarket: boolean;
}

export interface SelectionsRow extends RowBase, RowPlace, Pick<QuickBetsMarket, 'options'> {
  type:
    | RowType.SelectionRow
    | RowType.SelectionRowWithLabel
    | RowType.ScrollingSelectionRowWithLabel
    | RowType.AnyByOneCompact
    | RowType.SelectionRowWithLabelWithStepper;
  selections: readonly QuickBetsSelection[];
  isCompact: boolean;
}

export interface GridRow extends RowBase {
  type: RowType.AnyByAnyGrid;
  /** Their names. */
  columns: readonly string[];
  /** The cells by column; a line may lack some. */
  lines: readonly { label: string; cells: readonly (QuickBetsSelection | undefined)[] }[];
}

export type QuickBetsRow =
  | PlainRow
  | MarketHeaderRow
  | StatsBannerRow
  | MarketBlurbsRow
  | ShowMoreRow
  | SelectionsRow
  | GridRow;
