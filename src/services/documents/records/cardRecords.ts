/*
 * Brings the cards and coupons of content pages into the shape that the store's users expect, with
 * missing lists filled in. Each card is read together with the page's coupon records, because the
 * competitions it stands for may be known only through its coupons. Filtering by readiness is a
 * separate step that works on anything carrying the two attachment marks, and the conversion keeps
 * those marks on cards but not on coupons.
 */
import type { ById } from '#/store/content/contentRecords';
import type { CardType, MarketLayoutTemplate } from '../content';
import { mapRecords } from './marketRecords';

/** What a table of players adds to its markets. */
export interface ScorerDisplay {
  title?: string;
  columns?: readonly { marketId: string; title?: string }[];
  selectionRows?: readonly { selectionId: number; runnerName?: string }[];
}

export interface DisplayRow {
  eventId?: number;
  marketIds?: string[];
  scorerDisplay?: ScorerDisplay;
}

export interface CardDisplay {
  marketLayoutTemplate?: MarketLayoutTemplate;
  competitionId?: number;
  rows?: DisplayRow[];
}

export interface CouponRecord {
  title?: string;
  display?: CardDisplay[];
  selectedRunners?: unknown;
  competitionIds?: number[];
}

interface CardCouponEntry {
  id: number | string;
  isCollapsible?: boolean;
  isCollapsed?: boolean;
  /** How many rows show before the rest is folded away. */
  entitiesLimit?: number;
  /**
   * In a converted card this comes from the coupon's record as soon as the page has any such
   * records.
   */
  competitionIds?: number[];
}

/** For the banner that may take the place of a card's header. */
export interface ProminentData {
  leftLogo: string;
  rightLogo: string;
  startTime: string;
  inPlay: boolean;
  eventId: number;
}

/**
 * Without the first mark an item counts as independent; without the second, as not fully loaded.
 */
interface ReadyMarks {
  attachmentsDependent?: boolean;
  attachmentsFullyLoaded?: boolean;
}

export interface LayoutCard extends ReadyMarks {
  id: string;
  title?: string;
  type?: CardType;
  coupons: CardCouponEntry[];
  link?: number;
  links: { id: number | string }[];
  competitionIds: number[];
  promotions: { id: number | string }[];
  eventId?: number;
  display?: CardDisplay[];
  prominentData?: ProminentData;
}

/** A card as the content service sends it: every list may be missing. */
export type WireCard = Partial<Omit<LayoutCard, 'id'>> & { id: number | string };

/** What needs attachments shows only once this document carries all of them. */
export function attachmentsDependentAndFullyLoaded<Item extends ReadyMarks>(items: ById<Item>): ById<Item> {
  // An item with no marks stays, while one with only `attachmentsDependent: true` goes. An
  // undefined item stays too, since the optional chaining makes the first condition true.
  return Object.fromEntries(
    Object.entries(items).filter(([, item]) => !item?.attachmentsDependent || item.attachmentsFullyLoaded),
  );
}

/**
 * One missing logo or start time costs the card the whole record. Only the types of the texts are
 * checked, so empty ones pass, and so does an event id of 0.
 */
function prominentDataTypeGuard(data: Partial<ProminentData> | undefined): data is ProminentData {
  return (
    typeof data === 'object' &&
    typeof data.leftLogo === 'string' &&
    typeof data.rightLogo === 'string' &&
    typeof data.startTime === 'string' &&
    data.eventId !== undefined
  );
}

/** The card's own competitions, else those of its coupons, else that of its first display. */
function getPromoMerchCompetitionIds(
  { competitionIds, display }: Pick<WireCard, 'competitionIds' | 'display'>,
  coupons: readonly CardCouponEntry[],
): number[] {
  // Checks the length, so an empty list falls through to the coupons just as a missing one does.
  if (competitionIds?.length) return competitionIds;
  // The set drops repeats and keeps the order of first appearance: coupons with [4, 9] and [9, 2]
  // give [4, 9, 2].
  const ofCoupons = [...new Set(coupons.flatMap((coupon) => coupon.competitionIds ?? []))];
  if (ofCoupons.length > 0) return ofCoupons;
  const ofDisplay = display?.[0]?.competitionId;
  // Only the first display is asked, and a competition id of 0 counts as none.
  return ofDisplay ? [ofDisplay] : [];
}

function toLayoutCardData(card: WireCard, couponRecords: ById<CouponRecord> = {}): LayoutCard {
  // With any coupon records at hand they are the only source: a coupon without a record gets no
  // competitions, even if the card's entry names some. With none at all, the entry's own are kept.
  const hasRecords = Object.keys(couponRecords).length > 0;
  const coupons = (card.coupons ?? []).map(({ id, isCollapsible, isCollapsed, entitiesLimit, competitionIds }) => ({
    id,
    isCollapsible,
    isCollapsed,
    entitiesLimit,
    competitionIds: hasRecords ? couponRecords[id]?.competitionIds : competitionIds,
  }));
  // The competitions are worked out from the converted coupons, not from `card.coupons`, so that
  // ids found in the coupon records count. The card's id becomes a text here, whichever way it
  // arrived.
  return {
    id: String(card.id),
    title: card.title,
    type: card.type,
    coupons,
    link: card.link,
    links: card.links?.map(({ id }) => ({ id })) ?? [],
    attachmentsDependent: card.attachmentsDependent,
    attachmentsFullyLoaded: card.attachmentsFullyLoaded,
    competitionIds: getPromoMerchCompetitionIds(card, coupons),
    promotions: card.promotions ?? [],
    eventId: card.eventId,
    display: card.display,
    prominentData: prominentDataTypeGuard(card.prominentData) ? card.prominentData : undefined,
  };
}

/** By card id. */
export const toCardRecords = (cards: ById<WireCard> = {}, coupons?: ById<CouponRecord>): ById<LayoutCard> =>
  mapRecords(cards, (card) => toLayoutCardData(card, coupons));

/** By coupon id. */
export const toCouponRecords = (coupons: ById<CouponRecord> = {}): ById<CouponRecord> =>
  mapRecords(coupons, ({ title, display = [], selectedRunners, competitionIds }) => ({
    title,
    display,
    selectedRunners,
    competitionIds,
  }));
