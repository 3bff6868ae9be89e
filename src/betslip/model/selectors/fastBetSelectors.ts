import { createSelector } from '@reduxjs/toolkit';
import { getMarket } from '#/store/content/marketSelectors';
import { BetInputField, type BetKey, BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { getHasWagerOfKind } from './betKeySelectors';
import { getBetFromBetKey } from './betLookup';
import { calculateTotalWagerAmount } from './betslipTotals';
import { getValidBets } from './mainBets';
import { getRunnerInfos, isClosedOrSuspendedSingleRunner } from '#/store/prices/runnerSelectors';
import { CurrentBetType } from '../betslipTypes';
import { getClosedOrSuspendedRunners, isParlayRefused } from './mainSelectors';
import { getSGPEventId, hasSGPError, hasSGPMultiplesErrorV2 } from './sgpSelectors';

const betStateIdOfType: Partial<Record<CurrentBetType, BetStateId>> = {
  [CurrentBetType.PARLAY]: BetStateId.PARLAY,
  [CurrentBetType.SGP]: BetStateId.SAME_GAME,
  [CurrentBetType.SGP_PLUS]: BetStateId.SAME_GAME_MULTIPLE,
};

/** The kind of bet that stands above the tab bar while the betslip is closed. One selection needs no price to tell. */
export function getFastBetStateId(state: RootState): BetStateId | undefined {
  const { betslip } = state;
  if (betslip.selectionCount === 0) return undefined;
  if (betslip.selectionCount === 1) return BetStateId.SINGLE;
  // While the selection beside a same game parlay can't be bet on, that is what the others make.
  if (betslip.stoppedAtPricing.length > 0 && hasSGPMultiplesErrorV2(state)) return BetStateId.SAME_GAME;
  return betStateIdOfType[betslip.currentBetType] ?? BetStateId.SINGLE;
}

/**
 * The selection that a single fast bet is about: the first that can be bet on, if there is one. One that can be bet on
 * again waits for the next price: it would take the place of the bet that the customer is about to place.
 */
export function getFastBetSelection({ betslip, cache }: RootState) {
  const selections = Object.values(betslip.selections);
  const open = selections.filter(({ id }) => !isClosedOrSuspendedSingleRunner(cache.runnerInfos, id));
  return open.find(({ id }) => !betslip.stoppedAtPricing.includes(id)) ?? open[0] ?? selections[0];
}

export const getFastBetKey = createSelector(
  getFastBetStateId,
  getSGPEventId,
  (state: RootState) => getFastBetSelection(state)?.id ?? '',
  (id, eventId, marketSelectionId): BetKey | undefined => {
    switch (id) {
      case BetStateId.SINGLE:
        return { id, marketSelectionId };
      case BetStateId.SAME_GAME:
        return eventId === undefined ? undefined : { id, eventId };
      case BetStateId.PARLAY:
      case BetStateId.SAME_GAME_MULTIPLE:
        return { id };
      default:
        return undefined;
    }
  },
);

/** What the bets of the main view cost, in dollars: the one on all selections, and those in the list below it. */
export function getWagersByPlace(state: RootState) {
  const betKey = getFastBetKey(state);
  // Nothing lies over a selection that is alone.
  if (!betKey || state.betslip.selectionCount < 2) return { onAll: 0, inList: 0 };
  // Beside a selection that keeps them from being one bet, what the others make stands in the list.
  const isInList = betKey.id === BetStateId.SINGLE || hasSGPMultiplesErrorV2(state);
  const betOnAll = isInList ? undefined : getBetFromBetKey(betKey)(state);
  const bets = getValidBets(state.betslip, getRunnerInfos(state));
  return {
    onAll: calculateTotalWagerAmount(bets.filter(({ bet }) => bet === betOnAll)),
    inList: calculateTotalWagerAmount(bets.filter(({ bet }) => bet !== betOnAll)),
  };
}

function getFastBetWager(state: RootState) {
  const betKey = getFastBetKey(state);
  return betKey && getBetFromBetKey(betKey)(state)?.entryValue[BetInputField.WAGER];
}
export const getFastBetHasWager = (state: RootState) => (getFastBetWager(state)?.decimal ?? 0) > 0;
export const getFastBetHasWagerFocus = (state: RootState) => getFastBetWager(state)?.isFocused === true;

/**
 * Money is on it, or is about to be. A preview may leave the singles at their former price, and one with a wager takes
 * the place of a parlay as soon as that has lost a selection. Nor does a preview say what the others make together when
 * one can't be bet on.
 */
export const getNeedsExactPrice = (state: RootState) =>
  getClosedOrSuspendedRunners(state).length > 0 ||
  getFastBetHasWager(state) ||
  getFastBetHasWagerFocus(state) ||
  getHasWagerOfKind(BetStateId.SINGLE)(state);

export type FastBetError = 'conflict' | 'suspended';

function hasConflict(state: RootState, { id }: BetKey): boolean {
  if (id === BetStateId.SAME_GAME) return hasSGPError(state);
  if (id === BetStateId.SAME_GAME_MULTIPLE) return hasSGPMultiplesErrorV2(state);
  return id === BetStateId.SINGLE && isParlayRefused(state);
}

/** Why the bet can't be placed as it stands. A suspended selection also keeps the others from being combined. */
export const getFastBetErrorFromBetKey =
  (betKey?: BetKey) =>
  (state: RootState): FastBetError | undefined => {
    if (!betKey) return undefined;
    if (getClosedOrSuspendedRunners(state).length > 0) return 'suspended';
    return hasConflict(state, betKey) ? 'conflict' : undefined;
  };

export const getSingleFastBetMarketName = (betKey: BetKey) => (state: RootState) => {
  const leg = getBetFromBetKey(betKey)(state)?.legs[0];
  return (leg && getMarket(state, leg.marketId)?.marketName) ?? '';
};
