import type { QuickBetsMarket, QuickBetsSelection } from '#/services/documents/live/quickBets';
import type { RowFeatures } from './getRowFeatures';
import { RowType, Type } from './quickBetsVocabulary';
import type {
  GridRow,
  MarketBlurbsRow,
  MarketHeaderRow,
  PlainRow,
  QuickBetsRow,
  SelectionsRow,
  StatsBannerRow,
} from './rowRecords';
import {
  BLURBS_SIZE,
  calculateHeightOfAnyByAny,
  MARKET_HEADER_SIZE,
  PLAYER_CARD_SIZE,
  SELECTION_ROW_SCROLLING_MIN_HEIGHT,
  STATS_BANNER_SIZE,
  SUSPENDED_BANNER_SIZE,
} from './rowSizes';

export const getMarketHeader = (isShown: boolean, market: QuickBetsMarket, isSGPMarket: boolean): MarketHeaderRow[] => {
  if (!isShown) return [];
  const size = market.options?.useNewPlayerHeader ? PLAYER_CARD_SIZE : MARKET_HEADER_SIZE;
  return [{ type: RowType.MarketHeader, key: `market-header-${market.key}`, size, market, isSGPMarket }];
};

/** It is there from the start, so that a suspension draws it without a new list. */
export const getMarketSuspendedBanner = (isShown: boolean, market: QuickBetsMarket): PlainRow[] =>
  isShown
    ? [
        {
          type: RowType.MarketSuspendedBanner,
          key: `market-suspended-${market.key}`,
          size: SUSPENDED_BANNER_SIZE,
          market,
        },
      ]
    : [];

export function getStatsBanner(isShown: boolean, market: QuickBetsMarket): StatsBannerRow[] {
  const { key, options, statsBar } = market;
  if (!isShown || !statsBar) return [];
  return [
    { type: RowType.StatsBanner, key: `stats-banner-${key}`, size: STATS_BANNER_SIZE, market, options, statsBar },
  ];
}

export function getMarketBlurbs(market: QuickBetsMarket): MarketBlurbsRow[] {
  const { key, marketBlurbs } = market;
  if (!marketBlurbs?.length) return [];
  return [{ type: RowType.MarketBlurbs, key: `market-blurbs-${key}`, size: BLURBS_SIZE, market, marketBlurbs }];
}

interface Layout {
  type: SelectionsRow['type'];
  /** Of the selections; without it all of them stand in one row. */
  perRow?: number;
}

const list: Layout = { type: RowType.SelectionRow, perRow: 1 };
const layouts: Readonly<Partial<Record<string, Layout>>> = {
  [Type.TwoByOne]: { type: RowType.SelectionRow, perRow: 2 },
  [Type.ThreeByOne]: { type: RowType.SelectionRow, perRow: 3 },
  [Type.TwoColumnList]: { type: RowType.SelectionRow, perRow: 2 },
  [Type.ThreeByOneWithLabel]: { type: RowType.SelectionRowWithLabel, perRow: 3 },
  [Type.TwoByOneWithLabel]: { type: RowType.SelectionRowWithLabel, perRow: 2 },
  [Type.AnyByOneWithLabel]: { type: RowType.ScrollingSelectionRowWithLabel },
  [Type.AnyByOneWithLabelWithStepper]: { type: RowType.SelectionRowWithLabelWithStepper },
  [Type.AnyByOneCompact]: { type: RowType.AnyByOneCompact },
};

const columnOf = ({ shortSelectionName = '' }: QuickBetsSelection) => shortSelectionName;

/**
 * Selections of one name make a line of the grid, named after them. Those of one short name stand below each other, and
 * where a line lacks one, its place stays empty.
 */
function toGrid(market: QuickBetsMarket, selections: readonly QuickBetsSelection[]): GridRow {
  const lines = [...new Set(selections.map(({ selectionName }) => selectionName))].map((label) => ({
    label,
    selections: selections.filter(({ selectionName }) => selectionName === label),
  }));
  const longest = lines.reduce((most, line) => (line.selections.length > most.selections.length ? line : most));
  const columns = longest.selections.map(columnOf);
  function align(line: readonly QuickBetsSelection[]) {
    const cells: QuickBetsSelection[] = [];
    for (const selection of line) {
      const place = columns.findIndex((column, index) => column === columnOf(selection) && !cells[index]);
      cells[place < 0 ? columns.push(columnOf(selection)) - 1 : place] = selection;
    }
    return cells;
  }
  return {
    type: RowType.AnyByAnyGrid,
    key: `grid-${market.key}`,
    size: calculateHeightOfAnyByAny(lines.length),
    market,
    lines: lines.map((line) => ({ label: line.label, cells: align(line.selections) })),
    columns,
  };
}

function toSelectionRows(
  market: QuickBetsMarket,
  selections: readonly QuickBetsSelection[],
  features: Partial<RowFeatures>,
): SelectionsRow[] {
  const { type, perRow = selections.length } = layouts[market.type] ?? list;
  const rowCount = Math.ceil(selections.length / perRow);
  return Array.from({ length: rowCount }, (_, index) => ({
    type,
    key: `${market.key}-selections-${index}`,
    size: SELECTION_ROW_SCROLLING_MIN_HEIGHT,
    market,
    selections: selections.slice(index * perRow, (index + 1) * perRow),
    options: market.options,
    isCompact: features.isCompact ?? false,
    isAggregateMarket: features.isAggregateMarket ?? false,
    isFirstAggregateMarketRow: index === 0 && features.isFirstAggregateMarketRow === true,
    isLastAggregateMarketRow: index === rowCount - 1 && features.isLastAggregateMarketRow === true,
    isFirstRowOfMarket: index === 0,
  }));
}

/** A market with the given selections, its header included. Without any of them it has no rows. */
export function getQuickBetsMarket(
  market: QuickBetsMarket,
  selections: readonly QuickBetsSelection[],
  features: Partial<RowFeatures> = {},
): QuickBetsRow[] {
  if (selections.length === 0) return [];
  const { hasHeader = false, hasStatsBanner = false, isSGPMarket = false } = features;
  return [
    ...getMarketHeader(hasHeader, market, isSGPMarket),
    ...getMarketSuspendedBanner(hasHeader, market),
    ...getStatsBanner(hasStatsBanner, market),
    ...(hasHeader ? getMarketBlurbs(market) : []),
    ...(market.type === Type.AnyByAnyWithLabel
      ? [toGrid(market, selections)]
      : toSelectionRows(market, selections, features)),
  ];
}
