import { dequal } from 'dequal';
import type { CardTitleRow, ContentRow } from '#/markets/model/rows/contentRows';
import { CardType, EventContentDisplayTypes } from '#/services/documents/content';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import type { LayoutCard } from '#/services/documents/records/cardRecords';
import { getIdsFromCardGroupId } from './cardIds';

export type CardDocument = Pick<
  ContentManagedPage,
  'cards' | 'links' | 'markets' | 'coupons' | 'events' | 'marketBlurbs' | 'upcomingRaces'
>;

/** What a tab shows, and whose prices and scores it needs. */
export interface CardRows {
  list: ContentRow[];
  allMarketIds: string[];
  allLiveEventIds: number[];
}

export const noRows: CardRows = { list: [], allMarketIds: [], allLiveEventIds: [] };
export const onlyRows = (list: ContentRow[]): CardRows => ({ ...noRows, list });

/** Equal lists stay the same object: what shows them isn't drawn again. */
export function keepWhatIsSame(previous: CardRows | undefined, next: CardRows): CardRows {
  if (!previous) return next;
  const keep = <Key extends keyof CardRows>(key: Key) => (dequal(previous[key], next[key]) ? previous[key] : next[key]);
  return { list: keep('list'), allMarketIds: keep('allMarketIds'), allLiveEventIds: keep('allLiveEventIds') };
}

export interface CardRequest {
  groupId: string;
  card: LayoutCard;
  document: CardDocument;
  tabName?: string;
}

export function createCardHeader({ groupId, card }: CardRequest, more: Partial<CardTitleRow> = {}): CardTitleRow {
  const { pillId, cardIndex, cardId } = getIdsFromCardGroupId(groupId);
  const { title = '', link } = card;
  return {
    type: EventContentDisplayTypes.CardTitle,
    id: `${groupId}-${title}`,
    pillId,
    cardIndex: String(cardIndex),
    cardId,
    linkId: link,
    title,
    showBottomBorder: card.type !== CardType.QUICKLINK,
    ...more,
  };
}
