/*
 * Reckons how high rows will be without drawing them, and from that where in a list a row or a
 * pill's part begins. A screen's settings are bound once into a function from row to height, which
 * the sums over a list then take as an argument. A row whose height can't be known gives
 * undefined, which the sums count as the estimate of 100. The remaining helpers tie rows to pills
 * by id.
 */
import { SPACER_CELL_HEIGHT } from '#/design-system/shared/lists/SpacerCell';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { MarketLayoutDisplayConfig } from '../model/layout/layoutDisplayConfig';
import {
  DEFAULT_ROW_HEIGHT,
  MARKET_BLURB_HEIGHT,
  MarketLayoutTypes,
  PartialMarketLayoutTypes,
} from '../model/layout/layoutKinds';
import type { MarketHeaderLayout } from '../model/layout/layoutRecords';
import type { ContentRow } from '../model/rows/contentRows';
import { hasToggleAll } from '../rows/footers/MarketToggleAll';
import { _getMarketLayoutHeight, getMarketHeaderLayoutHeight, type HeightSettings } from '../rows/rowHeights';

const Kinds = EventContentDisplayTypes;

/** What a row takes that nobody knows the height of yet. */
export const ESTIMATED_ROW_HEIGHT = 100;

interface HeightParameters extends HeightSettings {
  marketLayoutConfig: MarketLayoutDisplayConfig;
}

const sportsWithColumnLabel: readonly (number | undefined)[] = [EventTypeId.RUGBY_UNION, EventTypeId.AUSTRALIAN_RULES];
const headersOfOneColumn: readonly string[] = [MarketLayoutTypes.HeadToHead, PartialMarketLayoutTypes.SingleSelection];

/** A header without title and labels draws nothing. */
const isHeaderDrawn = ({ type, eventTypeId }: MarketHeaderLayout, hasTitles: boolean) =>
  hasTitles || !headersOfOneColumn.includes(type) || sportsWithColumnLabel.includes(eventTypeId);

/**
 * This has to agree with what the header draws: the list uses it as the row's least height, so a
 * header that draws nothing would leave a gap if it counted. An InternalDoubles header with a
 * market name counts twice while titles are shown: 40 becomes 80.
 */
function headerHeight(header: MarketHeaderLayout, config: MarketLayoutDisplayConfig) {
  const hasTitles = config.displayMarketHeaderTitle.shouldDisplayHeaderTitle;
  if (!isHeaderDrawn(header, hasTitles)) return 0;
  const hasOwnTitle = header.type === MarketLayoutTypes.InternalDoubles && hasTitles && Boolean(header.marketName);
  return getMarketHeaderLayoutHeight(header) * (hasOwnTitle ? 2 : 1);
}

/** Tables size themselves: how high a line of theirs gets depends on its texts. */
const selfSized: readonly string[] = [
  MarketLayoutTypes.ScorerMarketLayout,
  MarketLayoutTypes.SBCDoublesMarket,
  PartialMarketLayoutTypes.SBCGridMarket,
];

/** The heights of a list's rows, without drawing one; none for rows that the list has to measure. */
export function createHeightForRow({ marketLayoutConfig, ...settings }: HeightParameters) {
  // Zero and undefined mean different things: zero is a row that takes no room, undefined one
  // whose height is unknown. Callers must use ?? and not ||, or rows of no height would count as
  // 100.
  return (row: ContentRow): number | undefined => {
    switch (row.type) {
      case Kinds.Market:
        if (selfSized.includes(row.layoutProps.type)) return undefined;
        return _getMarketLayoutHeight(row.layoutProps, marketLayoutConfig, settings);
      case Kinds.MarketHeader:
        return headerHeight(row.layoutProps, marketLayoutConfig);
      case Kinds.MarketToggleAll:
        // The answer changes when the customer opens or closes the selections, so heights have to
        // be asked of a function made from the current settings.
        return hasToggleAll(row.layoutProps, settings.isMarketShowingAllSelections) ? DEFAULT_ROW_HEIGHT : 0;
      case Kinds.Spacer:
        return SPACER_CELL_HEIGHT;
      case Kinds.Pill:
        return 0;
      case Kinds.CardTitle:
        return row.title ? DEFAULT_ROW_HEIGHT : 0;
      case Kinds.CardSectionTitle:
      case Kinds.EmptySection:
      case Kinds.CouponHeader:
      case Kinds.CardLinkFooter:
      case Kinds.PlaceHolderMarket:
        return DEFAULT_ROW_HEIGHT;
      case Kinds.MarketBlurb:
        return MARKET_BLURB_HEIGHT;
      // Banners, promotions and market names end up here, among others.
      default:
        return undefined;
    }
  };
}

type HeightForRow = ReturnType<typeof createHeightForRow>;

// How high rows will be before they are drawn.
export const heightForList = (rows: readonly ContentRow[], heightForRow: HeightForRow) =>
  rows.reduce((height, row) => height + (heightForRow(row) ?? ESTIMATED_ROW_HEIGHT), 0);
/**
 * Adds up the rows before the index, without the row itself: heights of 48, undefined and 30 put
 * index 2 at 148, and index 0 is at 0.
 */
export const calculateYPosInList = (rows: readonly ContentRow[], index: number, heightForRow: HeightForRow) =>
  heightForList(rows.slice(0, index), heightForRow);

const anchorTypes: readonly string[] = [Kinds.Pill, Kinds.CardTitle, Kinds.ProminentBanner, Kinds.Promotion];

/**
 * A pill answers with its own id, another row with the pillId it carries, if it has one. That lets
 * a title or banner mark the start of a pill's part.
 */
const pillIdOf = (row: ContentRow) => (row.type === Kinds.Pill ? row.id : 'pillId' in row ? row.pillId : undefined);

/** Where in the list each pill's part begins. */
export const createPillYPositions = (offsetOf: (index: number) => number, rows: readonly ContentRow[]) =>
  rows.flatMap((row, index) =>
    anchorTypes.includes(row.type) ? [{ y: offsetOf(index), id: pillIdOf(row) ?? '' }] : [],
  );

/** The first row that belongs to a pill. */
export const findListItem = (rows: readonly ContentRow[], pillId: string) =>
  rows.find((row) => anchorTypes.includes(row.type) && pillIdOf(row) === pillId);

/** The pill to whose part of the list a row belongs. */
export function findPillOf(rows: readonly ContentRow[], rowId: string): string | undefined {
  // An unknown id gives -1, so the slice is empty and the result undefined. The + 1 keeps the row
  // itself in the search, which is how a pill finds itself.
  const index = rows.findIndex(({ id }) => id === rowId);
  const anchor = rows.slice(0, index + 1).findLast((row) => pillIdOf(row) !== undefined);
  return anchor && pillIdOf(anchor);
}
