import { createSelector } from '@reduxjs/toolkit';
import { RunnerStatus } from '#/services/documents/betting';
import betValidator from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import * as factories from './betslipSelectors';
import type { BetslipState } from '../betslipTypes';
import { getRoundRobinOdds, getTrueDecimalOddsFromBet } from './betLookup';
import { createMoneySelectors, type ValidBetsSelector } from './createMoneySelectors';
import { sameItems } from './sameItems';

/** The selections that the customer has ticked for the round robins. */
export const getRunnerIds = createSelector(
  ({ selections }: BetslipState) => selections,
  (selections) => Object.keys(selections).filter((id) => selections[id]?.includeInRoundRobin),
  sameItems,
);

const getBets = createSelector(
  ({ roundRobin }: BetslipState) => roundRobin.bets,
  (bets) => Object.values(bets),
);
export const getValidRoundRobinBets: ValidBetsSelector = createSelector(getBets, (bets) =>
  bets.filter(({ bet }) => betValidator.canPlaceBet(bet, RunnerStatus.ACTIVE)),
);
const getBetsInError = createSelector(getBets, (bets) =>
  bets.filter(({ bet }) => betValidator.isInError(bet, RunnerStatus.ACTIVE)),
);
/** Their last price was another than the one before, or those of their selections have moved since. */
const getOddsChangedBets = (betslip: BetslipState, infos: RunnerInfos) =>
  getBets(betslip).filter(
    (entry) =>
      (entry.oddsChange ?? OddsChange.NONE) !== OddsChange.NONE ||
      getRoundRobinOdds(betslip, infos, entry) !== getTrueDecimalOddsFromBet(entry),
  );

/** Each round robin takes all the selections: one that can't be bet on touches them all. */
const getWageredInactiveBets = (betslip: BetslipState, infos: RunnerInfos) =>
  getRunnerIds(betslip).some((marketSelectionId) => isRunnerPadlocked(infos, { marketSelectionId }))
    ? getBets(betslip)
    : [];

/** Lines, not bets: a round robin places several at once. */
export const getWageredBetCount = (state: RootState) =>
  getValidRoundRobinBets(state.betslip, getRunnerInfos(state)).reduce((lines, { bet }) => lines + bet.numLines, 0);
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
} = createMoneySelectors(getValidRoundRobinBets);
export const isBetSlipValid = factories.isBetSlipValid(getValidRoundRobinBets, getBetsInError);
export const betsHaveChangesToAccept = factories.betSlipHasChangesToAccept(getOddsChangedBets, getWageredInactiveBets);
