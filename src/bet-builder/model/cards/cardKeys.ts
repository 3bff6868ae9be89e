/**
 * Builds and reads the string keys under which card state is stored. Both directions share the
 * prefixes, and ids must not contain ":", since splitting would cut them apart.
 */
const CARDGROUP_PREFIX = 'CARDGROUP_';
const CARD_PREFIX = 'CARD_';
const SUBCARD_PREFIX = 'SUBCARD_';

interface CardPlace {
  cardId: string;
  cardGroupId?: string;
  subCardId?: string;
}

/** Names a card, also as one of a group, or one of its sub cards: "CARDGROUP_2:CARD_7:SUBCARD_p9". */
export function buildCardKey({ cardId, cardGroupId, subCardId }: CardPlace): string {
  const parts = [
    cardGroupId && CARDGROUP_PREFIX + cardGroupId,
    CARD_PREFIX + cardId,
    subCardId && SUBCARD_PREFIX + subCardId,
  ];
  // Absent parts drop out: card 7 without group or sub card gives just "CARD_7".
  return parts.filter(Boolean).join(':');
}

export function splitCardKey(cardKey: string): Partial<CardPlace> {
  const parts = cardKey.split(':');
  // Parts are found by prefix, not position, so "CARD_7" yields cardId "7" and undefined for the
  // other two.
  const idAfter = (prefix: string) => parts.find((part) => part.startsWith(prefix))?.slice(prefix.length);
  return {
    cardGroupId: idAfter(CARDGROUP_PREFIX),
    cardId: idAfter(CARD_PREFIX),
    subCardId: idAfter(SUBCARD_PREFIX),
  };
}
