/*
 * Turns the store's verdict on a card into a localised text chosen by the card's type, or into
 * undefined when the card is not in error.
 */
import { useStateSelector } from '#/store/useStateSelector';
import { CardType, isCardType } from '../../model/cards/cardTypes';
import { getIsCardInErrorState } from '../../model/selectors/cardSelectors';
import type { GraphCardProps } from './cardPlace';

const messages = {
  [CardType.TeamChoice]: 'obp.cardError.teamChoice',
  [CardType.HeadToHead]: 'obp.cardError.headToHead',
  [CardType.OverAndUnder]: 'obp.cardError.overUnder',
  [CardType.PlayerProps]: 'obp.cardError.playerProps',
  [CardType.StaticLine]: 'obp.cardError.staticLine',
  [CardType.Touchdowns]: 'obp.cardError.touchdowns',
  [CardType.DynamicLine]: 'obp.cardError.dynamicLine',
} as const;

/** What to say below a card that has nothing to bet on. */
export function useCardError({ card, cardGroupId }: GraphCardProps): string | undefined {
  // The group id goes along because the same card is looked up under a different key inside a
  // group.
  const isInError = useStateSelector((state) => getIsCardInErrorState(state, card, cardGroupId));
  if (!isInError) return undefined;
  // The type arrives as data and may be a kind without an entry in the table; such a card gets the
  // generic text instead of an empty lookup.
  return QVLocalisedString(isCardType(card.type) ? messages[card.type] : 'obp.cardError.generic');
}
