import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type {
  BuilderCard,
  BuilderLeg,
  BuilderSubCard,
  SelectedOptions,
} from '#/services/betBuilder/experienceDocuments';
import type { Market, Player, Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { choiceIdOf, toChoice } from './choices.ts';

/** A card and what can be chosen on it. */
export interface DealtCard {
  card: BuilderCard;
  choices: Choice[];
}

/** A row of a card, dealt by itself. */
export interface DealtSubCard {
  subCard: BuilderSubCard;
  choices: Choice[];
}

export interface Dealer {
  /** Nothing where the event offers no such card now. Options that it doesn't have give way to the first that it has. */
  deal(world: World, event: SportEvent, id: string, selected: SelectedOptions): DealtCard | undefined;
  /** The card's row of this id, for cards whose rows have options of their own. */
  dealRow?(world: World, event: SportEvent, subCardId: string, selected: SelectedOptions): DealtSubCard | undefined;
}

/** The option that was asked for, or the first one that there is. */
export const choose = <Option>(options: readonly Option[], asked: Option | undefined) =>
  options.find((option) => option === asked) ?? options[0];

export const toLeg = (
  { marketId }: Market,
  { selectionId }: Runner,
  label: string,
  accessibilityLabel = label,
): BuilderLeg => ({
  choiceId: choiceIdOf({ marketId, selectionId }),
  label,
  accessibilityLabel,
});

export const toChoices = (world: World, market: Market, runners = market.runners) =>
  runners.map((runner) => toChoice(world, market, runner));

export const toParticipants = (players: readonly Player[]) =>
  players.map(({ playerId }) => ({ id: String(playerId), type: 'PLAYER' as const }));

/** Rows below each other, in their order. */
export const toRows = (rows: readonly DealtSubCard[]): Pick<BuilderCard, 'subCards' | 'subCardDisplayOrder'> => ({
  subCards: Object.fromEntries(rows.map(({ subCard }) => [subCard.id, subCard])),
  subCardDisplayOrder: rows.map(({ subCard }) => subCard.id),
});
