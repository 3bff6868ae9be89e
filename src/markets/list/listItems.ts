import { EventContentDisplayTypes } from '#/services/documents/content';
import type { ContentRow } from '../model/rows/contentRows';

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

/** A market's name or a row under it: the list draws a card in parts, as far as it is seen. */
export interface CardPart {
  id: string;
  type: 'CARD_PART';
  row: ContentRow;
  isFirst: boolean;
  isLast: boolean;
}
export type ListedItem = ContentRow | CardPart;

/** The items that a list draws. Rows of coupons and markets that the customer has closed are not among them. */
export function listItems(rows: readonly ContentRow[], isHeaderIdExpanded: (id: string) => boolean): ListedItem[] {
  const items: ListedItem[] = [];
  for (let index = 0; index < rows.length; index += 1) {
    const row = rows[index];
    if (!row) continue;
    if (row.type === Kinds.MarketName) {
      const children = nextItemsUpToSpacer(index, rows);
      const parts = isHeaderIdExpanded(row.id) ? [row, ...children] : [row];
      for (const [place, part] of parts.entries()) {
        const ends = { isFirst: place === 0, isLast: place === parts.length - 1 };
        items.push({ id: part.id, type: 'CARD_PART', row: part, ...ends });
      }
      index += children.length;
    } else if (!('parentItemId' in row) || isHeaderIdExpanded(row.parentItemId)) items.push(row);
  }
  return items;
}
