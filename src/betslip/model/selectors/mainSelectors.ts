import { createSelector } from '@reduxjs/toolkit';
import { Multivariant } from '#/config/flags/multivariant';
import { getRunnerId } from '#/store/core/getRunnerId';
import { OddsChange } from '#/store/prices/movement';
import { getRunnerInfos, isClosedOrSuspendedSingleRunner } from '#/store/prices/runnerSelectors';
import { getSelectedBetBoostedReward } from '#/rewards/model/selectedReward';
import type { RootState } from '#/store/storeTypes';
import * as factories from './betslipSelectors';
import { type BetLeg, CurrentBetType } from '../betslipTypes';
import { createMoneySelectors } from './createMoneySelectors';
import { getBetsInError, getOddsChangedBets, getValidBets, getWageredInactiveBets } from './mainBets';
import { sameItems } from './sameItems';

// What the main view answers: singles, the parlay, same game parlays and their multiple.
const { getBetslipMode, getSingles, getUnplacedSelections } = factories;

export const {
  getTotalWagerAmount,
  getTotalFees,
  getFormattedTotalToWin,
  getIsWinHigherThanTotalCharge,
  getUsedBonusBetAmount,
  getAdditionalFundsRequired,
  getHasLostReward,
  getAwaitsReward,
  isInsufficientFunds,
} = createMoneySelectors(getValidBets);
export const getWageredBetCount = factories.getWageredBetCount(getValidBets);
export const getTotalToWin = factories.getTotalToWin(getValidBets);
export const isBetSlipValid = factories.isBetSlipValid(getValidBets, getBetsInError);
export const getBetsHaveChangesToAccept = factories.betSlipHasChangesToAccept(
  getOddsChangedBets,
  getWageredInactiveBets,
);

export const getValidBetsHasAnyBoostSelected = (state: RootState) =>
  getValidBets(state.betslip, getRunnerInfos(state)).some(({ bet }) => getSelectedBetBoostedReward(bet) !== undefined);

/** The line of some selection has moved, or isn't known. */
export function hasAnyHandicapChanged(state: RootState): boolean {
  const infos = getRunnerInfos(state);
  return Object.keys(getSingles(state)).some((id) => infos[id]?.handicapChange !== OddsChange.NONE);
}

/** The bets would win more than is ever paid out. A lack of funds is reported first. */
export function isMaxPayoutExceeded(state: RootState): boolean {
  const rules = QVFeatureFlags.get(Multivariant.QUELTS_MAX_PAYOUT_CHECK);
  const rule = rules ? rules.betSlipVariant?.[getBetslipMode(state)] : undefined;
  if (!rule?.enabled || isInsufficientFunds(state)) return false;
  const { betCount = Infinity, maxPayout = Infinity } = rule;
  return getWageredBetCount(state) <= betCount && getTotalToWin(state) > maxPayout;
}

/** Pricing has seen several selections and offers no bet on them together: the customer wants to know. */
export function isParlayRefused({ betslip, cache }: RootState): boolean {
  if (betslip.currentBetType !== CurrentBetType.STRAIGHT || betslip.selectionCount < 2) return false;
  const open = betslip.pricedSelections.filter(
    (id) =>
      betslip.selections[id] &&
      !betslip.stoppedAtPricing.includes(id) &&
      !isClosedOrSuspendedSingleRunner(cache.runnerInfos, id),
  );
  return open.length > 1;
}
export const getShowParlay = (state: RootState) =>
  state.betslip.parlay.betWithOdds !== undefined || isParlayRefused(state);

export const getSingleBets = createSelector(getSingles, (singles) => Object.values(singles));
/** What a receipt shows can be chosen anew. */
export const isSelectionInBetSlip = createSelector(
  getUnplacedSelections,
  (selections) => (runner: Pick<BetLeg, 'marketId' | 'selectionId'>) => Object.hasOwn(selections, getRunnerId(runner)),
);

export const getRunnersFromSingles = createSelector(
  getSingleBets,
  (singles) => singles.flatMap(({ legs }) => legs.slice(0, 1)),
  sameItems,
);
export const getClosedOrSuspendedRunners = createSelector(
  getRunnersFromSingles,
  getRunnerInfos,
  (runners, infos) => runners.filter((runner) => isClosedOrSuspendedSingleRunner(infos, getRunnerId(runner))),
  sameItems,
);
