/*
 * Changes the state of cards in place, as Redux Toolkit allows on its drafts. Two stores have to
 * agree: each experience lists choice ids by card key, while state.choices holds the choices
 * themselves by id. Options are set first, answers then fill the lists and the choices, and later
 * status updates touch only choices that are already known. Because several cards can show one
 * choice, switching pills checks the other cards before it deletes anything from state.choices.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { GraphExperience, StaticLine } from '#/services/betBuilder/graphExperience';
import { removeOldChoices } from '../choices/removeOldChoices';
import type { ObpState } from '../obpState';
import { type ChoiceAnswer, isValidChoice, type SelectedCardOptions } from './cardExperience';
import { splitCardKey } from './cardKeys';
import { CardType } from './cardTypes';
import { addNewCards, sanitizeStaticLine } from './initialOptions';

export interface CardOptionChange {
  /** "periods", "lines", "players", "teams" or "templates". */
  type: keyof SelectedCardOptions;
  /**
   * A number is meant for "lines"; the other types take a list, which applyOption copies.
   */
  newValue: readonly string[] | number;
  cardType?: string;
  /** By period. */
  staticLines?: Readonly<Record<string, StaticLine>>;
}

interface NewChoices {
  /**
   * placeholder
   */
  experienceKey: string;
  /** One for each answer, in the same order. */
  choiceTemplateCards: readonly { cardKey: string }[];
  choiceResponse: readonly ChoiceAnswer[];
}

interface SelectedPill {
  cardGroupId: string;
  pillId: string;
  experienceKey: string;
  storeKey: string;
  shouldClearChoicesFromOtherPills?: boolean;
}

/**
 * The order matters: a static line is swapped for the one of the new period, and a line bound to a
 * player or period is dropped, before the new value is written. For such a card, a new line of 45
 * therefore becomes { value: 45 } without the old limits, whereas a static line from 10 to 90
 * keeps them.
 */
function applyOption(options: SelectedCardOptions, { type, newValue, cardType, staticLines }: CardOptionChange) {
  if (cardType === CardType.StaticLine && type === 'periods' && Array.isArray(newValue)) {
    const line = staticLines?.[newValue[0]];
    if (line) options.lines = sanitizeStaticLine(line);
  }
  // A line belongs to the player or period that it was made for.
  if (cardType === CardType.PlayerProps || cardType === CardType.DynamicLine) delete options.lines;
  if (type === 'lines') options.lines = { ...options.lines, value: Number(newValue) };
  else options[type] = [...(newValue as readonly string[])];
}

/** The choices of a group's other cards go, but for those that are selected or stand elsewhere, too. */
function getUnselectedPillChoicesToRemove(
  state: ObpState,
  { experienceKey, storeKey, pillId, cardGroupId }: SelectedPill,
) {
  const selected = state.selectedChoices[storeKey] ?? [];
  const choicesToRemove: string[] = [];
  const otherVisibleChoiceIds: string[] = [];
  const experience = state.experiences[experienceKey];
  // Object.entries takes a snapshot, so deleting a card's entry inside the loop skips none of the
  // others.
  for (const [cardKey, { choices }] of Object.entries(experience?.choicesForCard ?? {})) {
    const place = splitCardKey(cardKey);
    const present = choices.filter((id) => id !== undefined);
    // With group "2" and pill "7", the key "CARD_9" counts as visible elsewhere, while
    // "CARDGROUP_2:CARD_8" loses its entry and offers its unselected ids for removal.
    if (place.cardGroupId !== cardGroupId) otherVisibleChoiceIds.push(...present);
    else if (place.cardId !== pillId) {
      choicesToRemove.push(...present.filter((id) => !selected.includes(id)));
      delete experience?.choicesForCard[cardKey];
    }
  }
  // The lists are compared by the caller, after the loop, because a later card may still show an
  // id that was collected early.
  return { choicesToRemove, otherVisibleChoiceIds };
}

export const cardReducers = {
  setSelectedOptionsForNewCards(
    state: ObpState,
    { payload: { experience, experienceKey } }: PayloadAction<{ experience: GraphExperience; experienceKey: string }>,
  ) {
    state.experiences[experienceKey] = addNewCards(experience, state.experiences[experienceKey]);
  },
  /** What they offered was for other options. */
  clearChoicesOfCards(
    state: ObpState,
    { payload: { experienceKey, cardKeys } }: PayloadAction<{ experienceKey: string; cardKeys: readonly string[] }>,
  ) {
    // Only the card's list of ids goes; the choices stay in state.choices.
    for (const cardKey of cardKeys) delete state.experiences[experienceKey]?.choicesForCard[cardKey];
  },
  setNewChoices(state: ObpState, { payload }: PayloadAction<NewChoices>) {
    const { experienceKey, choiceTemplateCards, choiceResponse } = payload;
    const experience = state.experiences[experienceKey];
    // One card may have several templates: cards A, A, B with answers x, y, z give A the list x, y
    // and B the list z. A missing answer becomes an empty object and so keeps its place.
    const answersByCard = new Map<string, ChoiceAnswer[]>();
    choiceTemplateCards.forEach(({ cardKey }, index) => {
      answersByCard.set(cardKey, [...(answersByCard.get(cardKey) ?? []), choiceResponse[index] ?? {}]);
    });
    for (const [cardKey, answers] of answersByCard) {
      const options = experience?.selectedOptions[cardKey];
      for (const { selectedOptions } of answers) {
        // Merged over the present line, so fields that the answer leaves out, such as a limit,
        // survive.
        if (options && selectedOptions?.lines?.value) options.lines = { ...options.lines, ...selectedOptions.lines };
      }
      if (experience) {
        const choices = answers.map(({ id, status }) => (id && status ? id : undefined));
        experience.choicesForCard[cardKey] = { choices };
      }
    }
    // Fresh answers are spread last and replace a kept choice of the same id. Incomplete answers
    // are not stored as choices.
    state.choices = {
      ...removeOldChoices(state, [...answersByCard.keys()]),
      ...Object.fromEntries(choiceResponse.filter(isValidChoice).map((choice) => [choice.id, choice])),
    };
    if (experience) experience.status = 'fetched_choices';
  },
  setNewChoicesError(
    state: ObpState,
    { payload: { experienceKey, cardKeys } }: PayloadAction<{ experienceKey: string; cardKeys: readonly string[] }>,
  ) {
    const experience = state.experiences[experienceKey];
    if (!experience) return;
    for (const cardKey of cardKeys) {
      const former = experience.choicesForCard[cardKey];
      // The list keeps its length: three places become three empty ones.
      if (former) experience.choicesForCard[cardKey] = { error: true, choices: former.choices.map(() => undefined) };
      experience.status = 'fetched_choices';
    }
  },
  setSelectedOptions(
    state: ObpState,
    { payload }: PayloadAction<{ experienceKey: string; cardKeys: readonly string[]; newOptions: CardOptionChange }>,
  ) {
    for (const cardKey of payload.cardKeys) {
      const options = state.experiences[payload.experienceKey]?.selectedOptions[cardKey];
      if (options) applyOption(options, payload.newOptions);
    }
  },
  setSelectedCardGroupPill(state: ObpState, { payload }: PayloadAction<SelectedPill>) {
    const group = state.experiences[payload.experienceKey]?.cardGroups[payload.cardGroupId];
    if (!group) return;
    group.selectedPill = payload.pillId;
    if (!payload.shouldClearChoicesFromOtherPills) return;
    const { choicesToRemove, otherVisibleChoiceIds } = getUnselectedPillChoicesToRemove(state, payload);
    // A choice that a card outside the group still shows stays, even though its pill is no longer
    // selected.
    for (const id of choicesToRemove) if (!otherVisibleChoiceIds.includes(id)) delete state.choices[id];
  },
  updateChoicesStatus(state: ObpState, { payload }: PayloadAction<readonly { id?: string; status?: string }[]>) {
    for (const { id, status } of payload) {
      const choice = state.choices[id ?? ''];
      if (choice && status) choice.status = status;
    }
  },
  receiveValidatedChoices(
    state: ObpState,
    { payload }: PayloadAction<Readonly<Record<string, { status?: string } | undefined>>>,
  ) {
    for (const [id, validated] of Object.entries(payload)) {
      const choice = state.choices[id];
      // A validation that ended in "ERROR" says nothing new, so the last known status remains.
      if (choice && validated?.status && validated.status !== 'ERROR') choice.status = validated.status;
    }
  },
};
