/*
 * Creates a choice from a template, the card or row that an app names, together with a leg
 * position and the options set by the customer. The template is translated into a card id and
 * selected options, the card or row is dealt afresh, and the leg at that position names the
 * choice. The dealing is the same as for the page itself, so both lead to the same markets.
 */
import * as v from 'valibot';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type { BuilderLeg, LineOption, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import type { World } from '../../../world/worldTypes.ts';
import { findEvent } from '../../live/findEvent.ts';
import { dealCard, dealSubCard } from '../cards.ts';
import { partOf } from '../choices.ts';
import { BOTH_TEAMS } from '../teamCards.ts';
import { toCardId } from './plainIds.ts';

/**
 * The default spares the code below any check for missing lists.
 */
const ids = v.optional(v.array(v.string()), []);

/** One leg of a card, with what the customer has set there. */
export const choiceTemplate = v.object({
  /** A card, or a row of it: "winner", "props:points". */
  choiceTemplateId: v.string(),
  /** Which of the card's legs, from 0. */
  position: v.optional(v.pipe(v.string(), v.digits(), v.transform(Number)), '0'),
  sportexEventId: v.union([v.number(), v.string()]),
  selectedOptions: v.optional(
    v.object({ periods: ids, players: ids, teams: ids, lines: v.optional(v.object({ value: v.number() })) }),
    {},
  ),
});
type ChoiceTemplate = v.InferOutput<typeof choiceTemplate>;

function toSelectedOptions({ periods, players, teams, lines }: ChoiceTemplate['selectedOptions']): SelectedOptions {
  // Two or more teams stand for the one option BOTH_TEAMS, and players are then ignored. Otherwise
  // the first id is the participant and the rest are the opponents: players "11" and "22" become
  // 11 versus 22.
  const [first, ...others] = teams.length > 1 ? [BOTH_TEAMS] : [...teams, ...players];
  return {
    ...(periods.length > 0 && { periods }),
    participants: first === undefined ? [] : [{ id: first }],
    participantsVersus: others.map((id) => ({ id })),
    lines,
  };
}

/**
 * Lines are filled in for rows alone; createChoice finds another source for whole cards.
 */
interface DealtLegs {
  legs: readonly BuilderLeg[];
  choices: readonly Choice[];
  lines?: LineOption;
}

function dealLegs(world: World, template: ChoiceTemplate): DealtLegs | undefined {
  const event = findEvent(world, template.sportexEventId);
  // "props:points" is the row "points" of the card "props". With no colon the first player names
  // the row, as on cards that have a row for each player.
  const [name = '', part = template.selectedOptions.players[0]] = template.choiceTemplateId.split(':');
  const id = toCardId(name);
  const selected = toSelectedOptions(template.selectedOptions);
  const whole = dealCard(world, event, id, selected);
  // A card with legs of its own is complete. One without them keeps its legs in rows, whose ids
  // are the card's id followed by the part.
  if (whole?.card.legs) return { legs: whole.card.legs, choices: whole.choices };
  const row = dealSubCard(world, event, id, `${id}${part}`, selected);
  return row && { legs: row.subCard.legs ?? [], choices: row.choices, lines: row.subCard.selectedOptions?.lines };
}

/** Nothing where there is nothing to bet on. */
export function createChoice(world: World, template: ChoiceTemplate): Partial<Choice> {
  const { choiceTemplateId, position } = template;
  const dealt = dealLegs(world, template);
  // The schema has already made position a number. Beyond the last leg there is no choice id to
  // match, so the template id goes back alone.
  const choice = dealt?.choices.find(({ id }) => id === dealt.legs[position]?.choiceId);
  if (!choice) return { choiceTemplateId };
  const { marketId, selectionId } = partOf(choice.id);
  const value = world.markets.get(marketId)?.runners.find((runner) => runner.selectionId === selectionId)?.handicap;
  // A row's own line option is preferred. Failing that, the runner's handicap serves as the value,
  // and where that is 0 or missing no selectedOptions are sent.
  const lines = dealt?.lines ?? (value ? { value } : undefined);
  return { ...choice, choiceTemplateId, ...(lines && { selectedOptions: { lines } }) };
}
