/*
 * Turns the cards of the pulse service into the items that a page draws. Cards are first filtered
 * by the page's rules, then put in an experiment's order if there is one, and only then converted,
 * so that positions count the cards as shown.
 */
import { PulseCardType, type PulseItem } from '#/content-components/pulse/pulseTypes';
import type { PulseCard } from '#/services/documents/live/pulseCards';

export const PULSE_PAGE_TYPES = { home: 'HOME', event: 'EVENT', live: 'LIVE' } as const;
export type PulsePageType = (typeof PULSE_PAGE_TYPES)[keyof typeof PULSE_PAGE_TYPES];

const AUTOMATED = 'pulse_automated';

interface PulseRules {
  pageType: PulsePageType;
  eventId?: number;
  onlyManual: boolean;
  onlyPublished: boolean;
  /** The kinds that come first, where an experiment puts them there. */
  order?: readonly PulseCardType[];
}

export const SGP_FIRST = [PulseCardType.SGP, PulseCardType.PARLAY, PulseCardType.SINGLE];
export const SINGLES_FIRST = [PulseCardType.SINGLE, PulseCardType.PARLAY, PulseCardType.SGP];

/**
 * Asks for the enum's own keys, so an inherited name such as toString isn't taken for a kind.
 */
const isKnownKind = (kind: string): kind is PulseCardType => Object.hasOwn(PulseCardType, kind);

/**
 * Gives a list of one item or none, so that flatMap in createPulseItems can drop a card that can't
 * be drawn: one of an unknown kind or without legs. A card without a kind is treated as a single.
 * Only a single takes its market and selection from its first leg; the others get an empty market
 * and selection 0.
 */
function toPulseItem(card: PulseCard, position: number, { pageType, eventId }: PulseRules): PulseItem[] {
  const { cardType = PulseCardType.SINGLE, legs = [], imageUrl, publishedTo: _published, ...details } = card;
  const [leg] = legs;
  if (!isKnownKind(cardType) || !leg) return [];
  const isSingle = cardType === PulseCardType.SINGLE;
  const item = {
    ...details,
    title: card.title ?? '',
    cardType: card.cardType as PulseCardType | undefined,
    legs: legs.map(({ selectionId = 0, ...leg }) => ({ ...leg, selectionId })),
    imageURL: imageUrl,
    position,
    pageType,
    ...(eventId && { eventId }),
    options: isSingle && card.options?.length ? (card.options as PulseItem['options']) : undefined,
    marketId: isSingle ? leg.marketId : '',
    selectionId: isSingle ? (leg.selectionId ?? 0) : 0,
    isLocked: isSingle ? false : card.isLocked,
  };
  return [item];
}

/** The cards of a page, as its pulse strip draws them. */
export function createPulseItems(cards: readonly PulseCard[], rules: PulseRules): PulseItem[] {
  const { pageType, onlyManual, onlyPublished, order } = rules;
  // Being published must be said outright for this very page type: a card without publishedTo
  // fails where onlyPublished is set.
  const shown = cards.filter(
    ({ tags = [], publishedTo }) =>
      !(onlyManual && tags.includes(AUTOMATED)) && (!onlyPublished || publishedTo?.[pageType]?.published === true),
  );
  // Within a kind the service's order stays. With SINGLES_FIRST, an SGP a followed by singles b
  // and c becomes b, c, a.
  const inOrder = order ? order.flatMap((kind) => shown.filter(({ cardType }) => cardType === kind)) : shown;
  return inOrder.flatMap((card, position) => toPulseItem(card, position, rules));
}
