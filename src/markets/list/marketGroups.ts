import { EventContentDisplayTypes } from '#/services/documents/content';
import type { ContentRow, MarketNameRow } from '../model/rows/contentRows';

const Kinds = EventContentDisplayTypes;
const groupEnds: readonly string[] = [
  Kinds.MarketName,
  Kinds.CardSectionTitle,
  Kinds.Pill,
  Kinds.SearchCompetitionLink,
  Kinds.Spacer,
];

/** An explanation stands under the row. */
export const isNextItemABlurb = (rows: readonly ContentRow[], index: number) =>
  rows[index + 1]?.type === Kinds.MarketBlurb;

/** What belongs under a row: all until the next heading or gap. */
export function nextItemsUpToSpacer(index: number, rows: readonly ContentRow[]): ContentRow[] {
  let end = index + 1;
  while (end < rows.length && !groupEnds.includes(rows[end]?.type ?? '')) end += 1;
  return rows.slice(index + 1, end);
}

/** A market's name with the rows under it: one card of the list. */
export interface MarketGroup {
  id: string;
  type: 'MARKET_GROUP';
  name: MarketNameRow;
  rows: readonly ContentRow[];
}
export type ListedItem = ContentRow | MarketGroup;

/**
 * The items that a list draws. Rows of coupons that the customer has closed are not among them; those of closed markets
 * stay in their card, which opens in place.
 */
export function groupRows(rows: readonly ContentRow[], isHeaderIdExpanded: (id: string) => boolean): ListedItem[] {
  const items: ListedItem[] = [];
  for (let index = 0; index < rows.length; index += 1) {
    const row = rows[index];
    if (!row) continue;
    if (row.type === Kinds.MarketName) {
      const children = nextItemsUpToSpacer(index, rows);
      items.push({ id: row.id, type: 'MARKET_GROUP', name: row, rows: children });
      index += children.length;
    } else if (!('parentItemId' in row) || isHeaderIdExpanded(row.parentItemId)) items.push(row);
  }
  return items;
}
