/*
 * Translates between the world's markets and the choices of the bet builder. A choice id is made
 * of a market id and a selection id, and partOf takes it apart again, so no table of choices is
 * needed. Whether a choice can be bet on is asked of the bookmaker, whose reasons become failure
 * codes and then one of three statuses.
 */
import { type Choice, ChoiceFailureCode } from '#/services/betBuilder/choiceDocuments';
import { Status } from '#/services/betBuilder/experienceDocuments';
import type { RequestedPart, SelectionFailure } from '../../world/book/oddsMaker.ts';
import type { Market, Runner, World } from '../../world/worldTypes.ts';
import { bookmakerOf } from '../service.ts';

/** A choice is a selection under one name: "734.1001-2". */
export const choiceIdOf = ({ marketId, selectionId }: RequestedPart) => `${marketId}-${selectionId}`;

/** A name that is no choice's leads to a market that doesn't exist. */
export function partOf(choiceId: string): RequestedPart {
  // "734.1001-2" gives market "734.1001" and selection 2. Without a dash the selection becomes
  // NaN, which equals no selection id.
  const [marketId = '', selectionId] = choiceId.split('-');
  return { marketId, selectionId: Number(selectionId) };
}

/**
 * The Record type demands an entry for each reason, so a new one in SelectionFailure won't compile
 * until it has a code here.
 */
const failureCodes: Record<SelectionFailure, ChoiceFailureCode> = {
  MARKET_NOT_FOUND: ChoiceFailureCode.CHOICE_CLOSED,
  MARKET_SUSPENDED: ChoiceFailureCode.CHOICE_SUSPENDED,
  RUNNER_SUSPENDED: ChoiceFailureCode.CHOICE_SUSPENDED,
  // Nobody need wait for it.
  COUNTRY: ChoiceFailureCode.CHOICE_CLOSED,
  PRICE: ChoiceFailureCode.PRICE_OUTSIDE_VALID_RANGE,
  HANDICAP: ChoiceFailureCode.CHOICE_NOT_FOUND,
  TEASER: ChoiceFailureCode.INVALID_COMBINABLE_CHOICE,
};

/** Why the choice can't be bet on now; nothing when it can. */
export function findFailure(world: World, choiceId: string, country?: string): ChoiceFailureCode | undefined {
  const part = partOf(choiceId);
  // This must come before the bookmaker is asked: a market that was never there is
  // CHOICE_NOT_FOUND, whereas the bookmaker's MARKET_NOT_FOUND becomes CHOICE_CLOSED.
  if (!world.markets.has(part.marketId)) return ChoiceFailureCode.CHOICE_NOT_FOUND;
  const failure = bookmakerOf(world).findFailure({ ...part, country });
  return failure && failureCodes[failure];
}

export function statusOf(world: World, choiceId: string): Status {
  const failure = findFailure(world, choiceId);
  if (!failure) return Status.Active;
  // Suspension is the one failure that may pass, so all others, an unknown choice included, count
  // as closed.
  return failure === ChoiceFailureCode.CHOICE_SUSPENDED ? Status.Suspended : Status.Closed;
}

export function toChoice(world: World, market: Market, { selectionId, name, handicap }: Runner): Choice {
  const id = choiceIdOf({ marketId: market.marketId, selectionId });
  const eventId = String(market.eventId);
  // "Rafe Corvane 20+ Points" needs no "Yes".
  const outcome = name === 'Yes' ? '' : `: ${name}`;
  // The handicap is added unless the name already has it: "Over" at 45.5 ends in ": Over 45.5",
  // and a runner named "Over 45.5" reads the same. A handicap of 0 is not shown.
  return {
    id,
    status: statusOf(world, id),
    sportexEventId: eventId,
    rampEventId: eventId,
    description: `${market.marketName}${outcome}${handicap && !name.includes(String(handicap)) ? ` ${handicap}` : ''}`,
  };
}
