import type { ById } from '#/store/content/contentRecords';
import type { CardType } from '../content';
import type { PageTab } from './pageDocuments';

/** By card id. */
export function filterCardsByType<Card extends { id: number | string; type?: CardType }>(
  cards: ById<Card>,
  types: readonly CardType[],
): ById<Card> {
  const kept: Record<string, Card> = {};
  for (const card of Object.values(cards)) if (card?.type && types.includes(card.type)) kept[card.id] = card;
  return kept;
}

/** The tabs with only these cards, each once. A tab stays even when nothing is left in it. */
export function filteredTabsByCardIds(tabs: ById<PageTab>, cardIds: readonly string[]): ById<PageTab> {
  const known = new Set(cardIds);
  return Object.fromEntries(
    Object.entries(tabs).flatMap(([key, tab]) => {
      if (!tab) return [];
      const ids = new Set((tab.cards ?? []).map(({ id }) => String(id)).filter((id) => known.has(id)));
      return [[key, { ...tab, cards: [...ids].map((id) => ({ id })) }] as const];
    }),
  );
}
