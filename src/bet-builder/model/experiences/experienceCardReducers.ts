import type { PayloadAction } from '@reduxjs/toolkit';
import type {
  BuilderCard,
  BuilderLeg,
  BuilderSubCard,
  Choices,
  SelectedOptions,
} from '#/services/betBuilder/experienceDocuments';
import type { ObpState } from '../obpState';

const withoutChoice = ({ choiceId: _priced, ...leg }: BuilderLeg): BuilderLeg => leg;

/** What was on offer is not for the options that the customer has chosen now. */
const withoutChoices = <Card extends BuilderCard | BuilderSubCard>(card: Card): Card => ({
  ...card,
  ...(card.legs && { legs: card.legs.map(withoutChoice) }),
  ...('subCards' in card && {
    subCards: Object.fromEntries(
      Object.entries(card.subCards ?? {}).map(([id, subCard]) => [id, withoutChoices(subCard)]),
    ),
  }),
});

function withOptions<Card extends BuilderCard | BuilderSubCard>(card: Card, selectedOptions: SelectedOptions): Card {
  return {
    ...withoutChoices(card),
    selectedOptions: { ...card.selectedOptions, ...selectedOptions },
  };
}

function getCards(state: ObpState, eventId: string) {
  return state.experiencesV2[eventId]?.kelvora.experience?.content?.cards;
}

/** Where the game's cards are known. */
function putCard(state: ObpState, eventId: string, card: BuilderCard) {
  const experience = state.experiencesV2[eventId]?.kelvora.experience;
  if (!experience) return;
  experience.content = { ...experience.content, cards: { ...experience.content?.cards, [card.id]: card } };
}

/** "card:7:p1" is a part of "card:7:", "card:7:p10" none of "card:7:p1". */
const isSameOrPart = (id: string, ofId: string) => id === ofId || (ofId.endsWith(':') && id.startsWith(ofId));

/** Of a card and its sub cards, or of one sub card. */
function setAskedOptions(state: ObpState, eventId: string, id: string, asked?: SelectedOptions) {
  const kelvora = state.experiencesV2[eventId]?.kelvora;
  if (!kelvora) return;
  const others = Object.entries(kelvora.askedOptions ?? {}).filter(([otherId]) => !isSameOrPart(otherId, id));
  kelvora.askedOptions = { ...Object.fromEntries(others), ...(asked && { [id]: asked }) };
}

/** Cards come one by one, and again for other options. */
export const experienceCardReducers = {
  setNewChapiCard(
    state: ObpState,
    {
      payload: { response, eventId },
    }: PayloadAction<{ response: { card?: BuilderCard; choices?: Choices }; eventId: string }>,
  ) {
    const { card, choices } = response;
    Object.assign(state.choices, choices);
    if (!card) return;
    setAskedOptions(state, eventId, card.id);
    putCard(state, eventId, card);
  },
  setNewChapiSubCard(
    state: ObpState,
    {
      payload: { response, eventId, cardId },
    }: PayloadAction<{
      response: { subCard?: BuilderSubCard; choices?: Choices };
      eventId: string;
      cardId: string;
    }>,
  ) {
    const { subCard, choices } = response;
    Object.assign(state.choices, choices);
    const card = getCards(state, eventId)?.[cardId];
    if (subCard && card?.subCards) {
      setAskedOptions(state, eventId, subCard.id);
      putCard(state, eventId, { ...card, subCards: { ...card.subCards, [subCard.id]: subCard } });
    }
  },
  updateCardSelectedOptions(
    state: ObpState,
    {
      payload: { cardId, cardSelectedOptions, sportexEventId },
    }: PayloadAction<{ cardId: string; cardSelectedOptions: SelectedOptions; sportexEventId: string }>,
  ) {
    const card = getCards(state, sportexEventId)?.[cardId];
    if (!card?.selectedOptions) return;
    putCard(state, sportexEventId, withOptions(card, cardSelectedOptions));
    setAskedOptions(state, sportexEventId, cardId, cardSelectedOptions);
  },
  updateSubCardSelectedOptions(
    state: ObpState,
    {
      payload: { cardId, subCard, sportexEventId },
    }: PayloadAction<{
      cardId: string;
      subCard: { id: string; selectedOptions: SelectedOptions };
      sportexEventId: string;
    }>,
  ) {
    const card = getCards(state, sportexEventId)?.[cardId];
    const former = card?.subCards?.[subCard.id];
    if (!card || !former?.selectedOptions) return;
    const changed = withOptions(former, subCard.selectedOptions);
    putCard(state, sportexEventId, { ...card, subCards: { ...card.subCards, [subCard.id]: changed } });
    setAskedOptions(state, sportexEventId, subCard.id, subCard.selectedOptions);
  },
};
