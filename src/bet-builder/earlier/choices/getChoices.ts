import { HostType } from '#/config/environment/hostTypes';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type { GraphExperience } from '#/services/betBuilder/graphExperience';
import { describeFailure } from '#/services/http/describeFailure';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { splitCardKey } from '../../model/cards/cardKeys';
import { obpActions } from '../../model/obpSlice';
import { findCardOrCardGroupCard } from '../experience/sortedCards';
import type { CardWithChanges } from './cardsWithChanges';

export interface ChoicesRequest {
  experience: GraphExperience;
  experienceKey: string;
  cardsWithChanges: readonly CardWithChanges[];
  /** For the same options as before: what the cards offer, or say of a failure, stays until the answer comes. */
  isRepeated?: boolean;
}

/** One leg of a card, in the order of its choices. */
interface ChoiceTemplate {
  cardKey: string;
  /** Without it there is no choice to be had, but the leg keeps its place. */
  choiceTemplateId: string | undefined;
  position: string;
  selectedOptions: object;
}

/** A card has choices for the options that were chosen last: answers come in any order. */
const newestRequests = new Map<string, number>();
let requestCount = 0;

function listTemplates(state: RootState, request: ChoicesRequest): ChoiceTemplate[] {
  const { experience, experienceKey, cardsWithChanges } = request;
  const known = state.obp.experiences[experienceKey]?.selectedOptions ?? {};
  return cardsWithChanges.flatMap(({ cardKey, newOptions }) => {
    const { cardId, cardGroupId, subCardId } = splitCardKey(cardKey);
    const card = findCardOrCardGroupCard(experience.content, cardId, cardGroupId);
    const { choiceStructure = [] } = (subCardId ? card?.subCards?.find(({ id }) => id === subCardId) : card) ?? {};
    const { templates = [], ...selectedOptions } = { ...known[cardKey], ...newOptions };
    return choiceStructure.map(({ template = templates[0], position }, index) => ({
      cardKey,
      choiceTemplateId: template,
      position: position ?? String(index),
      selectedOptions,
    }));
  });
}

/** Has the choices of cards made from their options. Gives those that are still wanted when they come. */
export const getChoicesThunk =
  (request: ChoicesRequest): AppThunk<Promise<Choice[]>> =>
  async (dispatch, getState, { methods }) => {
    const { experience, experienceKey, cardsWithChanges } = request;
    const cardKeys = cardsWithChanges.map(({ cardKey }) => cardKey);
    requestCount += 1;
    const number = requestCount;
    const keyOf = (cardKey: string) => `${experienceKey} ${cardKey}`;
    for (const cardKey of cardKeys) newestRequests.set(keyOf(cardKey), number);
    const isWanted = (cardKey: string) => newestRequests.get(keyOf(cardKey)) === number;
    const templates = listTemplates(getState(), request);
    const asked = templates.filter(({ choiceTemplateId }) => choiceTemplateId);
    // A card must not sell what it offered before the change.
    if (!request.isRepeated) dispatch(obpActions.clearChoicesOfCards({ experienceKey, cardKeys }));

    function receive(answers: readonly (Choice | undefined)[]): Choice[] {
      const choiceTemplateCards = templates.filter(({ cardKey }) => isWanted(cardKey));
      const choices = choiceTemplateCards.map((template) => answers[asked.indexOf(template)]);
      const choiceResponse = choices.map((choice) => choice ?? {});
      dispatch(obpActions.setNewChoices({ experienceKey, choiceTemplateCards, choiceResponse }));
      return choices.flatMap((choice) => choice ?? []);
    }
    try {
      const { sportexEventId } = experience;
      const options = asked.map(({ cardKey: _cardKey, ...template }) => ({ ...template, sportexEventId }));
      return receive(options.length > 0 ? await methods[HostType.CTS].createChoicesFromOptions(options).promise : []);
    } catch (error) {
      console.warn('CTS request error', describeFailure(error));
      // First an empty place for each choice: only a card that has places can say that they couldn't be filled.
      receive([]);
      dispatch(obpActions.setNewChoicesError({ experienceKey, cardKeys: cardKeys.filter(isWanted) }));
      return [];
    }
  };
