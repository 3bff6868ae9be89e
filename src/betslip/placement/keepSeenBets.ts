import type { BetDefinition } from '#/services/betting/betDefinitions';
import { PlaceBetResultCode, RunnerFailureCode, RunnerStatus } from '#/services/documents/betting';
import { getRunnerId } from '#/store/core/getRunnerId';
import { OddsChange } from '#/store/prices/movement';
import { getRunnerHandicapChange, getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { getSingles } from '../model/selectors/betslipSelectors';
import { hasAnyHandicapChanged } from '../model/selectors/mainSelectors';
import type { BetDefinitionsGenerator, BetsToPlace } from './betDefinitions';

export const listRunners = ({ legs = [] }: BetDefinition) =>
  legs.flatMap(({ betRunners = [] }) => betRunners.map(({ runner }) => getRunnerId(runner)));

/** The same before and after a pricing, for as long as the bet has the same legs, in whatever order. */
export const nameBet = (bet: BetDefinition) => [bet.betType, ...listRunners(bet).sort()].join();

/**
 * The bets that the customer has pressed for, at the stake, price, line and fee that they saw: the service refuses what
 * it no longer offers. Only the references are of now. They are incomplete when one has other legs by now, or has gone.
 */
export function keepSeenBets(seen: BetsToPlace, now: BetsToPlace): BetsToPlace {
  const references = new Map(now.betDefinitions.map((bet) => [nameBet(bet), bet.betReference]));
  return {
    betDefinitions: seen.betDefinitions.map((bet) => ({ ...bet, betReference: references.get(nameBet(bet)) })),
    isIncomplete: now.isIncomplete || seen.betDefinitions.some((bet) => !references.has(nameBet(bet))),
  };
}

/** The customer has taken selections of these bets off the betslip. */
export const areTakenBack = (bets: readonly BetDefinition[], state: RootState) =>
  bets.some((bet) => listRunners(bet).some((id) => !getSingles(state)[id]));

/** A fee is agreed once it has been on screen. One that came with the last price has not. */
export function hasUnseenFee(seen: BetsToPlace, now: BetsToPlace): boolean {
  const fees = new Map(seen.betDefinitions.map((bet) => [nameBet(bet), bet.betFee?.value]));
  return now.betDefinitions.some((bet) => bet.betFee && fees.get(nameBet(bet)) !== bet.betFee.value);
}

/** Another line is another bet, though its odds be the same: it is accepted like other odds. */
export function hasAnyLineMoved(state: RootState, getBetsToPlace: BetDefinitionsGenerator | undefined): boolean {
  if (!getBetsToPlace || !hasAnyHandicapChanged(state)) return false;
  const infos = getRunnerInfos(state);
  const ids = getBetsToPlace(state).betDefinitions.flatMap(listRunners);
  return ids.some((marketSelectionId) => getRunnerHandicapChange(infos, { marketSelectionId }) !== OddsChange.NONE);
}

/** What the customer is told of bets that have other legs than they saw. */
export function findReasonOfChange(state: RootState): string {
  const infos = getRunnerInfos(state);
  const isSuspended = Object.keys(getSingles(state)).some((id) => infos[id]?.runnerStatus !== RunnerStatus.ACTIVE);
  return isSuspended ? RunnerFailureCode.MARKET_SUSPENDED : PlaceBetResultCode.INVALID_BET_TYPE;
}
