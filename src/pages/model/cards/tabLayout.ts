/*
 * Lays out the cards of a tab as rows, and derives from the same cards which coupons start open
 * and which markets a promotion carousel needs. For each card id in order, the layout either
 * builds new rows, reuses those of the previous tab, or puts in a placeholder. The group id ties
 * this together: it names a card's rows, finds them again in the previous list, and is the base of
 * the keys for the coupon states. Ids gathered on the way are made unique at the end.
 */
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { spacerWithID } from '#/markets/model/rows/marketGroupRows';
import { CardType, EventContentDisplayTypes } from '#/services/documents/content';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import type { LayoutCard } from '#/services/documents/records/cardRecords';
import type { ById } from '#/store/content/contentRecords';
import { createCardGroupId, createCouponGroupId } from './cardIds';
import { buildCardLayoutCells } from './cardLayout';
import { type CardDocument, type CardRows, keepWhatIsSame } from './cardRows';
import { unique } from './couponRows';

// Turns the cards of a page's tab into one flat list of rows.

/** What a tab showed before a new document. */
interface PreviousTab extends CardRows {
  /**
   * Needed besides the rows, because a card may have been known and yet have shown none.
   */
  cardIds: readonly string[];
}

interface TabRequest {
  pillId: string;
  cardIds: readonly string[];
  document: CardDocument;
  previous?: PreviousTab;
  tabName?: string;
  /** Markets whose prices the tab needs though no row shows them. */
  extraMarketIds?: readonly string[];
}

/** These say something new with each document. */
const alwaysNew: readonly (CardType | undefined)[] = [CardType.FUTURE_RACING, CardType.PULSE];

/**
 * The dash keeps similar ids apart: group "a-1" owns the rows "a-1" and "a-1-spacer", but not
 * "a-12".
 */
const belongsTo = (groupId: string) => (row: ContentRow) => row.id === groupId || row.id.startsWith(`${groupId}-`);

/** All rows of one tab. A card that this document doesn't hold keeps the rows that it had. */
export function createAllCardDataFromLayout({
  pillId,
  cardIds,
  document,
  previous,
  tabName,
  extraMarketIds = [],
}: TabRequest): CardRows {
  // The extra ids are copied, because the loop pushes into this array and must not change the
  // caller's.
  const tab: CardRows = { list: [], allMarketIds: [...extraMarketIds], allLiveEventIds: [] };
  for (const [index, cardId] of cardIds.entries()) {
    const groupId = createCardGroupId(pillId, index, cardId);
    const card = document.cards[cardId];
    const wasKnown = previous?.cardIds.includes(cardId) ?? false;
    // A card that depends on attachments counts as missing until they are fully loaded, even
    // though the document holds it.
    const isMissing = !card || (card.attachmentsDependent === true && !card.attachmentsFullyLoaded);
    const oldRows = isMissing && wasKnown ? (previous?.list.filter(belongsTo(groupId)) ?? []) : [];
    // For a card that the document lacks, the type is undefined and so never among alwaysNew. That
    // list matters only for a card that is here but waits for attachments: it is built anew from
    // what there is.
    if (oldRows.length > 0 && !alwaysNew.includes(card?.type)) {
      tab.list.push(...oldRows);
      // Ids are kept per tab and not per card, so the whole earlier set comes along. The repeats
      // go when the result is made.
      tab.allMarketIds.push(...(previous?.allMarketIds ?? []));
      tab.allLiveEventIds.push(...(previous?.allLiveEventIds ?? []));
    } else if (card) {
      const rows = buildCardLayoutCells({ groupId, card, document, tabName });
      // The spacer's id begins with the group id, so belongsTo finds it with the card's rows. That
      // is why the branch for old rows adds no spacer.
      if (rows.list.length > 0) tab.list.push(...rows.list, spacerWithID(`${groupId}-spacer`));
      tab.allMarketIds.push(...rows.allMarketIds);
      tab.allLiveEventIds.push(...rows.allLiveEventIds);
    } else if (!wasKnown) {
      // Holds the place of a card not seen before. Its id is the bare group id, which belongsTo
      // matches too, so the placeholder can itself be kept as an old row. A known card that had no
      // rows adds nothing.
      tab.list.push(
        { type: EventContentDisplayTypes.UnresolvedMarketName, id: groupId },
        spacerWithID(`${groupId}-spacer`),
      );
    }
  }
  return keepWhatIsSame(previous, {
    list: tab.list,
    allMarketIds: unique(tab.allMarketIds),
    allLiveEventIds: unique(tab.allLiveEventIds),
  });
}

interface TabCards {
  id: number | string;
  cards?: readonly { id: number | string }[];
}

/** By coupon group, of those that can be closed. */
export function getInitialCouponExpandedStates(
  cards: ById<LayoutCard>,
  tabRecords: readonly TabCards[],
): Record<string, boolean> {
  const states: Record<string, boolean> = {};
  for (const tab of tabRecords) {
    for (const [cardIndex, { id }] of (tab.cards ?? []).entries()) {
      const groupId = createCardGroupId(tab.id, cardIndex, id);
      for (const [index, coupon] of (cards[id]?.coupons ?? []).entries()) {
        // The index counts fixed coupons too. If the first coupon is fixed and the second is
        // collapsible and collapsed, the only entry is for index 1, with false. A collapsible
        // coupon that doesn't say whether it is collapsed starts open.
        if (coupon.isCollapsible) states[createCouponGroupId(groupId, index, coupon.id)] = !coupon.isCollapsed;
      }
    }
  }
  return states;
}

/** The markets that the promotions of a page's carousel bet on. */
export function getPromoCarouselMarketIds(
  { cards, promotions, links }: Pick<ContentManagedPage, 'cards' | 'promotions' | 'links'>,
  promoCardId: number | string | undefined,
): string[] {
  const card = promoCardId === undefined ? undefined : cards[promoCardId];
  return (card?.promotions ?? []).flatMap(({ id }) => {
    const link = promotions[id]?.contentLink;
    // A promotion without a link, or whose link names no market, gives an empty list, which
    // flatMap drops.
    return (link !== undefined && links[link]?.linkIdentifier?.marketId) || [];
  });
}
