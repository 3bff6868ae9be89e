import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type { CardOptions } from '#/services/betBuilder/graphExperience';

/** What a card shows now; the first of each list counts. */
export interface SelectedCardOptions extends Omit<CardOptions, 'lines'> {
  lines?: Partial<NonNullable<CardOptions['lines']>>;
}

export interface CardChoices {
  /** By position; empty where there is nothing to bet on. */
  choices: (string | undefined)[];
  error?: boolean;
}

export interface CardGroupState {
  /** A card's id. */
  selectedPill?: string;
}

/** A game's cards as the customer has set them, while the app itself puts their choices together. */
export interface ExperienceState {
  status: 'initial' | 'new_choices_to_fetch' | 'fetched_choices';
  /** By card key. */
  selectedOptions: Record<string, SelectedCardOptions>;
  choicesForCard: Record<string, CardChoices>;
  /** By group id. */
  cardGroups: Record<string, CardGroupState>;
}

/** What the service says of one template of a card; anything may be missing. */
export type ChoiceAnswer = Partial<Choice> & { selectedOptions?: { lines?: SelectedCardOptions['lines'] } };

export const isValidChoice = (choice: ChoiceAnswer): choice is Choice =>
  Boolean(choice.id && choice.choiceTemplateId && choice.status && choice.description);
