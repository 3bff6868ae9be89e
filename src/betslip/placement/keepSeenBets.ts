import type { BetDefinition } from '#/services/betting/betDefinitions';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { BetsToPlace } from './betDefinitions';

/** The same before and after a pricing. */
const nameBet = ({ betType, legs = [] }: BetDefinition) =>
  [betType, ...legs.flatMap(({ betRunners = [] }) => betRunners.map(({ runner }) => getRunnerId(runner)))].join();

/**
 * The bets that the customer has pressed for, at the stake, price, line and fee that they saw: the service refuses what
 * it no longer offers. Only the references are of now. A bet that has gone meanwhile has none, and is refused, too.
 */
export function keepSeenBets(seen: BetsToPlace, now: BetsToPlace): BetsToPlace {
  const references = new Map(now.betDefinitions.map((bet) => [nameBet(bet), bet.betReference]));
  return {
    betDefinitions: seen.betDefinitions.map((bet) => ({ ...bet, betReference: references.get(nameBet(bet)) })),
    isIncomplete: seen.isIncomplete || now.isIncomplete,
  };
}
