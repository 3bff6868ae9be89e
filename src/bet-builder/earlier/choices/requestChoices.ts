/*
 * Turns what the customer does with a card into requests for choices, and the choices into
 * requests for prices. Both thunks follow one path: they write the new selection to the state,
 * work out which cards it touches, and hand those to requestChoicesAndPrices. They don't wait for
 * the answer, which reaches the cards through the store.
 */
import type { GraphCard, GraphExperience, GraphSubCard } from '#/services/betBuilder/graphExperience';
import { Flag } from '#/config/flags/flag';
import type { AppDispatch, AppThunk } from '#/store/storeTypes';
import { logFilterAppliedThunk } from '../../analytics/cardEvents';
import { buildCardKey } from '../../model/cards/cardKeys';
import type { CardOptionChange } from '../../model/cards/cardReducers';
import { obpActions } from '../../model/obpSlice';
import { findCardOrCardGroupCard } from '../experience/sortedCards';
import { getCardsToRequestForPill, getCardsWithChanges, listCardKeys } from './cardsWithChanges';
import { type ChoicesRequest, getChoicesThunk } from './getChoices';

type QuoteChoices = (choiceIds: readonly string[]) => unknown;

/** The choices first, then a price for each. */
export function requestChoicesAndPrices(dispatch: AppDispatch, quoteChoices: QuoteChoices, request: ChoicesRequest) {
  // A choice without an id can't be priced and is left out. When the service fails,
  // getChoicesThunk gives an empty list instead of rejecting, so quoteChoices is then called with
  // no ids.
  void dispatch(getChoicesThunk(request)).then((choices) => quoteChoices(choices.flatMap(({ id }) => id || [])));
}

interface OptionsChange {
  /** The card's, or that of its sub card. */
  cardKey: string;
  card: GraphCard | GraphSubCard;
  cardGroupId?: string;
  newOptions: CardOptionChange;
  experience: GraphExperience;
  experienceKey: string;
  quoteChoices: QuoteChoices;
}

/** The customer has chosen another period, team or line. Of a card it holds for its sub cards, too. */
export const handleCardOptionsChangeThunk =
  (change: OptionsChange): AppThunk =>
  (dispatch) => {
    const { cardKey, card, cardGroupId, newOptions, experience, experienceKey, quoteChoices } = change;
    const cardKeys = listCardKeys(cardKey, card, cardGroupId);
    // Stored before the request goes out: getChoicesThunk lays newOptions over the stored options
    // of each card to find its templates.
    dispatch(obpActions.setSelectedOptions({ cardKeys, newOptions, experienceKey }));
    const cardsWithChanges = getCardsWithChanges(cardKeys, newOptions);
    // Without isRepeated the choices made for the former options are cleared at once, so none of
    // them can be sold while the answer is under way.
    requestChoicesAndPrices(dispatch, quoteChoices, { experience, experienceKey, cardsWithChanges });
  };

interface SelectedPill {
  cardGroupId: string;
  /** The id of the card behind it. */
  pillId: string;
  experience: GraphExperience;
  experienceKey: string;
  storeKey: string;
  quoteChoices: QuoteChoices;
}

/** The customer has chosen another card of a group. */
export const handleSelectPillThunk =
  ({ experience, quoteChoices, ...pill }: SelectedPill): AppThunk =>
  (dispatch, getState, { featureFlags }) => {
    const { cardGroupId, pillId, experienceKey } = pill;
    const shouldClearChoicesFromOtherPills = featureFlags.get(Flag.ZEP_ENABLE_CLEAR_PILL_CHOICES);
    dispatch(obpActions.setSelectedCardGroupPill({ ...pill, shouldClearChoicesFromOtherPills }));
    const card = findCardOrCardGroupCard(experience.content, pillId, cardGroupId);
    // The pill stays selected even when the content has no such card; there is just nothing to log
    // or to ask for.
    if (!card) return;
    const filter = { filterType: 'pills', filterName: 'market', filterValue: card.title, cardType: card.type } as const;
    dispatch(logFilterAppliedThunk(filter));
    const cardKeys = listCardKeys(buildCardKey({ cardId: pillId, cardGroupId }), card, cardGroupId);
    // The state is read anew here, after the pill's selection has been stored, so the list is made
    // from what that has left.
    const cardsWithChanges = getCardsToRequestForPill(getState(), cardKeys);
    // Another pill changes no option, so the thunk is told not to clear what these cards offer
    // while it asks.
    const request = { experience, experienceKey, cardsWithChanges, isRepeated: true };
    requestChoicesAndPrices(dispatch, quoteChoices, request);
  };
