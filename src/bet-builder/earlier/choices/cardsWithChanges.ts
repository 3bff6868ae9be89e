/*
 * Works out which cards need choices, and with which options, as a list of card keys with options.
 * There is one way for each occasion: the opening of the page, cards that came later, a pill, or a
 * changed option. Sub cards have keys of their own beside that of their card, so a card with bets
 * takes up several entries.
 */
import type { GraphCard, GraphExperience, GraphSubCard } from '#/services/betBuilder/graphExperience';
import type { RootState } from '#/store/storeTypes';
import type { CardChoices, SelectedCardOptions } from '../../model/cards/cardExperience';
import { buildCardKey } from '../../model/cards/cardKeys';
import type { CardOptionChange } from '../../model/cards/cardReducers';
import { getSelectedOptionsForCard } from '../../model/selectors/cardSelectors';
import { getSortedCardsAndCardGroups, isCardGroup } from '../experience/sortedCards';

/** Whose choices are wanted, and for which options. */
export interface CardWithChanges {
  cardKey: string;
  newOptions: SelectedCardOptions;
}

type OptionsByCard = Readonly<Record<string, SelectedCardOptions>>;

/**
 * A sub card is told apart only by having no `type`. If it got one, it would be searched for sub
 * cards of its own.
 */
const isCard = (card: GraphCard | GraphSubCard): card is GraphCard => 'type' in card;

/** A card and its sub cards; a sub card stands for itself. */
export function listCardKeys(cardKey: string, card: GraphCard | GraphSubCard, cardGroupId?: string): string[] {
  const subCards = (isCard(card) && card.subCards) || [];
  // The card's own key comes first. A card with points, assists and blocks gives four keys.
  return [cardKey, ...subCards.map(({ id }) => buildCardKey({ cardId: card.id, subCardId: id, cardGroupId }))];
}

export const getAllCardsToRequest = (selectedOptions: OptionsByCard): CardWithChanges[] =>
  Object.entries(selectedOptions).map(([cardKey, newOptions]) => ({ cardKey, newOptions }));

/** What shows when the page opens: of a group its first card. */
export function getInitialCardsToRequest({
  experienceContent,
  selectedOptions,
}: {
  experienceContent: GraphExperience['content'];
  selectedOptions: OptionsByCard;
}): CardWithChanges[] {
  const cardKeys = getSortedCardsAndCardGroups(experienceContent).flatMap((item) => {
    // The other cards of a group are not requested here, and an empty group gives no keys at all.
    const card = isCardGroup(item) ? item.cards?.[0] : item;
    const cardGroupId = isCardGroup(item) ? item.id : undefined;
    return card ? listCardKeys(buildCardKey({ cardId: card.id, cardGroupId }), card, cardGroupId) : [];
  });
  return cardKeys.flatMap((cardKey) => {
    // A key without selected options is dropped, while the rest stay in the order of the page.
    const newOptions = selectedOptions[cardKey];
    return newOptions ? [{ cardKey, newOptions }] : [];
  });
}

/** Those that came later, and have no choices yet. */
export const getNewCardsToRequest = (
  selectedOptions: OptionsByCard,
  choicesForCard: Readonly<Record<string, CardChoices>>,
): CardWithChanges[] =>
  getAllCardsToRequest(selectedOptions).filter(({ cardKey }) => !choicesForCard[cardKey]?.choices.length);

/**
 * Here a card without selected options isn't dropped but asked for with empty ones, so the result
 * is as long as the list of keys.
 */
export const getCardsToRequestForPill = (state: RootState, cardKeys: readonly string[]): CardWithChanges[] =>
  cardKeys.map((cardKey) => ({ cardKey, newOptions: getSelectedOptionsForCard(state, cardKey) ?? {} }));

/** The same change for all. */
export function getCardsWithChanges(
  cardKeys: readonly string[],
  { type, newValue }: CardOptionChange,
): CardWithChanges[] {
  // Only the changed option is in here, not the full selection. A line may come as text: '30'
  // becomes { lines: { value: 30 } }, while other values are passed on as they are.
  const newOptions: SelectedCardOptions =
    type === 'lines' ? { lines: { value: Number(newValue) } } : { [type]: newValue };
  // All entries share one options object, so changing it for one card would change it for all.
  return cardKeys.map((cardKey) => ({ cardKey, newOptions }));
}
