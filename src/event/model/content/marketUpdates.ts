/*
 * Edits the rows of an event's tabs without a new document, when markets close or when prices
 * arrive for markets that were waiting. Both updates go through `changePills`, which applies a
 * change tab by tab and then works out the page's totals again. An untouched tab returns the very
 * object it came with, and that identity decides whether the record is renewed.
 */
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { generateLayoutDataForMarketsWithPrices } from '#/markets/model/rows/marketGroupRows';
import { shouldHideMarketNameCell } from '#/markets/model/rows/shouldHideMarketNameCell';
import { EventContentDisplayTypes, type MarketLayoutTemplate } from '#/services/documents/content';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import { emptyMarketIds, type EventContentRecord, type PillDisplayData, type PillRow } from './eventContentRecords';
import { emptySectionItems, sumUp } from './pillRows';

// How the rows of an event's page change between two documents.

const Kinds = EventContentDisplayTypes;
/**
 * A row of these kinds starts something new and so ends the removal of the group before it.
 */
const groupEnds: readonly string[] = [Kinds.MarketName, Kinds.PlaceHolderMarket, Kinds.QuickBets, Kinds.Kelvora];
/**
 * Placeholders aren't listed: a tab left with nothing but those also shows the empty section, as
 * `rowsOfTab` does for a new document.
 */
const content: readonly string[] = [Kinds.MarketName, Kinds.EmptySection, Kinds.QuickBets, Kinds.Kelvora];

function removeMarketsFromListData(rows: readonly ContentRow[], closedIds: readonly string[], pill: PillRow) {
  let isRemoving = false;
  const kept = rows.filter((row) => {
    if (row.type === Kinds.Pill) return true;
    if (groupEnds.includes(row.type)) {
      // The answer given at a name holds for the rows after it, up to the next group. With market
      // 1 closed, its name, header and market go, and the seven rows of a tab with markets 1 and 2
      // become four.
      isRemoving =
        row.type === Kinds.MarketName && shouldHideMarketNameCell(row.marketIds, row.childMarketLayoutTypes, closedIds);
      if (row.type === Kinds.PlaceHolderMarket) return !closedIds.includes(row.marketId);
    }
    return !isRemoving;
  });
  const hasContent = kept.some(({ type }) => content.includes(type));
  return kept.length === 0 || hasContent ? kept : [...kept, ...emptySectionItems(pill.id, pill.title)];
}

/**
 * Returns the same array when there is nothing to remove; `withoutClosedMarkets` relies on that
 * identity.
 */
const without = (ids: string[], removed: readonly string[]) =>
  ids.some((id) => removed.includes(id)) ? ids.filter((id) => !removed.includes(id)) : ids;

/** Changes each tab that the page knows; the same record where no tab has changed. */
function changePills(
  record: EventContentRecord,
  change: (pill: PillDisplayData, row: PillRow) => PillDisplayData,
): EventContentRecord {
  const changed = { ...record.displayDataPerPill };
  let isChanged = false;
  for (const row of record.pills) {
    const pill = changed[row.title];
    if (!pill) continue;
    const next = change(pill, row);
    changed[row.title] = next;
    isChanged ||= next !== pill;
  }
  if (!isChanged) return record;
  // When no ids are left, the shared `emptyMarketIds` is stored and not the fresh array, as the
  // reducer recognises a finished page by it.
  const totals = sumUp(record.pills.flatMap(({ title }) => changed[title] ?? []));
  return {
    ...record,
    displayDataPerPill: changed,
    marketsMissingPrices: totals.marketsMissingPrices,
    allMarketIds: totals.allMarketIds.length > 0 ? totals.allMarketIds : emptyMarketIds,
  };
}

/** Takes closed markets off the page, with the names of groups that have none left. */
export const withoutClosedMarkets = (record: EventContentRecord, closedIds: readonly string[]) =>
  changePills(record, (pill, row) => {
    const allMarketIds = without(pill.allMarketIds, closedIds);
    // Loaded tabs of one document share their id list, so a closing in one of them renews the
    // others as well.
    if (allMarketIds === pill.allMarketIds) return pill;
    return {
      listData: removeMarketsFromListData(pill.listData, closedIds, row),
      allMarketIds,
      marketsMissingPrices: without(pill.marketsMissingPrices, closedIds),
    };
  });

function layOutPlaceholder(row: ContentRow, pillId: string, marketBlurbs: MarketBlurbs): ContentRow[] {
  if (row.type !== Kinds.PlaceHolderMarket || !row.marketDetails) return [];
  const { marketId, marketDetails, layoutType, eventName } = row;
  const rows = generateLayoutDataForMarketsWithPrices({
    marketLayoutTemplate: layoutType as MarketLayoutTemplate | undefined,
    marketRow: { marketIds: [marketId], eventId: marketDetails.eventId },
    markets: { [marketId]: marketDetails },
    pillId,
    eventName,
    marketBlurbs,
  });
  return rows?.listData ?? [];
}

function withoutEmptySection(rows: readonly ContentRow[]): ContentRow[] {
  const index = rows.findIndex(({ type }) => type === Kinds.EmptySection);
  if (index < 0) return [...rows];
  // The spacer goes along if it follows directly: with the section at 5 and the spacer at 6, `end`
  // is 7.
  const end = rows[index + 1]?.type === Kinds.Spacer ? index + 2 : index + 1;
  return [...rows.slice(0, index), ...rows.slice(end)];
}

/** Markets whose prices have come take the place that was held for them. */
export const withPricedMarkets = (record: EventContentRecord, pricedIds: readonly string[]) =>
  changePills(record, (pill, { id }) => {
    const arrived = pill.marketsMissingPrices.filter((marketId) => pricedIds.includes(marketId));
    if (arrived.length === 0) return pill;
    // The empty section goes only if rows were really made. A placeholder that gives none
    // vanishes, and the section stays.
    let hasNewRows = false;
    const listData = pill.listData.flatMap((row) => {
      if (row.type !== Kinds.PlaceHolderMarket || !arrived.includes(row.marketId)) return [row];
      const rows = layOutPlaceholder(row, id, record.marketBlurbs);
      hasNewRows ||= rows.length > 0;
      return rows;
    });
    return {
      ...pill,
      listData: hasNewRows ? withoutEmptySection(listData) : listData,
      marketsMissingPrices: without(pill.marketsMissingPrices, arrived),
    };
  });
