import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';
import type { CardChoices, SelectedCardOptions } from '../cards/cardExperience';
import { buildCardKey } from '../cards/cardKeys';

// About the experience on screen, where the app itself puts the choices of its cards together.

const noOptions: Readonly<Record<string, SelectedCardOptions>> = {};
const noChoices: Readonly<Record<string, CardChoices>> = {};

export const getCurrentExperienceKey = ({ obp }: RootState) => obp.currentExperience;
export const getObpExperiences = ({ obp }: RootState) => obp.experiences;
const getExperience = ({ obp }: RootState) => obp.experiences[obp.currentExperience ?? ''];

export const getSelectedOptions = (state: RootState) => getExperience(state)?.selectedOptions ?? noOptions;
export const getSelectedOptionsForCard = (state: RootState, cardKey: string): SelectedCardOptions | undefined =>
  getSelectedOptions(state)[cardKey];
/** By card key. */
export const getSelectedTemplateForCards = createSelector([getSelectedOptions], (options) =>
  Object.fromEntries(Object.entries(options).map(([cardKey, { templates }]) => [cardKey, templates?.[0]])),
);

export const getExperienceChoices = (state: RootState) => getExperience(state)?.choicesForCard ?? noChoices;

interface CardInState {
  choicesForCards: Readonly<Record<string, CardChoices>>;
  cardKey: string;
}

export function isSingleCardInErrorState({ choicesForCards, cardKey }: CardInState): boolean {
  const card = choicesForCards[cardKey];
  return card !== undefined && (card.error === true || card.choices.every((id) => !id));
}

/** A card of sub cards fails with the last of them. */
export function getIsCardInErrorState(
  state: RootState,
  card: { id: string; subCards?: readonly { id: string }[] },
  cardGroupId?: string,
): boolean {
  const choicesForCards = getExperienceChoices(state);
  const isInError = (subCardId?: string) =>
    isSingleCardInErrorState({ choicesForCards, cardKey: buildCardKey({ cardId: card.id, cardGroupId, subCardId }) });
  return card.subCards?.length ? card.subCards.every(({ id }) => isInError(id)) : isInError();
}

export const getCardGroupSelectedPill = (state: RootState, cardGroupId: string): string | undefined =>
  getExperience(state)?.cardGroups[cardGroupId]?.selectedPill;
