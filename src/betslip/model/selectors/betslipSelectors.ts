import { createSelector } from '@reduxjs/toolkit';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { findPlacedSelections } from '../placementReducers';
import {
  type BetslipEntry,
  calculateAdditionalFundsRequired,
  calculateFormattedTotalToWin,
  calculateIsWinHigherThanTotalCharge,
  calculateTotalFees,
  calculateTotalToWin,
  calculateTotalWagerAmount,
  calculateWageredBetCount,
  isAllBetsValid,
  isRefusedForFunds,
} from './betslipTotals';

/** The bets of one betslip mode. */
export type BetsSelector = (betslip: RootState['betslip'], infos: RunnerInfos) => readonly BetslipEntry[];
type StateSelector<Value> = (state: RootState) => Value;

export const getPlacingBetStatus = (state: RootState) => state.betslip.placingBetStatus;
/** From the press until the customer has seen the outcome. */
export const isNotNotPlacingBet = (state: RootState) => getPlacingBetStatus(state).type !== 'NotPlacingBet';
export const getBetslipMode = (state: RootState) => state.betslip.betslipMode;
export const getCurrentBetType = (state: RootState) => state.betslip.currentBetType;
export const getSingles = (state: RootState) => state.betslip.selections;
/** What is placed stays on the betslip while its receipt is open, to be used again. Beside it, prices are on offer anew. */
export const getUnplacedSelections = createSelector(getSingles, getPlacingBetStatus, (selections, status) =>
  status.type === 'Success'
    ? Object.fromEntries(Object.entries(selections).filter(([id]) => !status.placedSelections.includes(id)))
    : selections,
);
/** Of a receipt. None when the betslip has lost one of its selections: what is there is another bet. */
export const countReusableSelections = ({ betslip }: RootState) => {
  const placed = findPlacedSelections(betslip);
  return placed.every((id) => betslip.selections[id]) ? placed.length : 0;
};
export const getNumberOfSelectionsInBetslip = (state: RootState) => state.betslip.selectionCount;
/** An answer of the pricing service is awaited. */
export const getRequestingBets = (state: RootState) => state.betslip.requestingBetslipBets;
export const getIsCheckingOddsStatus = (state: RootState) => state.betslip.checkingOdds;
/** Some came to the betslip after the last price of its bets was asked for. */
export const hasUnpricedSelections = ({ betslip }: RootState) =>
  Object.keys(betslip.selections).some((selectionId) => !betslip.pricedSelections.includes(selectionId));
export const getAcceptLowerOdds = (state: RootState) => state.betslip.acceptLowerOdds;
export const getHasRetainedSelections = (state: RootState) => state.betslip.retainedSelections;
export const getQuickActionMode = (state: RootState) => state.betslip.quickActionMode;

const selectBets = (getBets: BetsSelector) => (state: RootState) => getBets(state.betslip, getRunnerInfos(state));

const createBetsSelector =
  <Result>(calculate: (bets: readonly BetslipEntry[]) => Result) =>
  (getBets: BetsSelector) =>
    createSelector(selectBets(getBets), calculate);

export const getWageredBetCount = createBetsSelector(calculateWageredBetCount);
export const getTotalWagerAmount = createBetsSelector(calculateTotalWagerAmount);
export const getTotalFees = createBetsSelector(calculateTotalFees);
export const getTotalToWin = createBetsSelector(calculateTotalToWin);
export const getFormattedTotalToWin = createBetsSelector(calculateFormattedTotalToWin);
export const getIsWinHigherThanTotalCharge = createBetsSelector(calculateIsWinHigherThanTotalCharge);

export const getHasLostReward = createBetsSelector((bets) =>
  bets.some(({ bet }) => bet.rewardData?.isRewardLost === true),
);
/** Their last price came before the log-in: the next one brings back the reward that the customer has chosen. */
export const getAwaitsReward = createBetsSelector((bets) =>
  bets.some(({ bet }) => bet.rewardData?.isRewardLost === true && bet.rewardData.isForNobody === true),
);

const fieldNames = { WAGER: 'wager', TO_WIN: 'to_win' } as const;

/** The fields that the customer has filled; analytics log each when it is left. */
export const getBetFieldNames = createBetsSelector((bets) => {
  const filled = bets.flatMap(({ bet }) =>
    Object.entries(bet.entryValue).flatMap(([field, value]) =>
      value?.updatedBy === 'USER' ? fieldNames[field as keyof typeof fieldNames] : [],
    ),
  );
  return [...new Set(filled)];
});

export const isBetSlipValid = (getValidBets: BetsSelector, getBetsInError: BetsSelector) =>
  createSelector(selectBets(getValidBets), selectBets(getBetsInError), isAllBetsValid);

type FundsSelectors = [
  getPlayableBalance: StateSelector<number | undefined>,
  getCashBalanceWithBonusCash: StateSelector<number | undefined>,
  getShouldUseBonusFunds: StateSelector<boolean>,
  getUsedBonusBetAmount: StateSelector<number>,
];

export const getAdditionalFundsRequired = (getBets: BetsSelector, ...funds: FundsSelectors) =>
  createSelector(
    [selectBets(getBets), ...funds],
    (bets, cashBalance, cashBalanceWithBonusCash, useBonusFunds, usedBonusBetAmount) =>
      calculateAdditionalFundsRequired(bets, {
        cashBalance,
        cashBalanceWithBonusCash,
        shouldUseBonusFunds: useBonusFunds,
        usedBonusBetAmount,
      }),
  );

/** The service said so, or the figures do. */
export function isInsufficientFunds(getBets: BetsSelector, ...funds: FundsSelectors): StateSelector<boolean> {
  const getMissing = getAdditionalFundsRequired(getBets, ...funds);
  return (state) => isRefusedForFunds(getPlacingBetStatus(state)) || getMissing(state) > 0;
}

type ListOfBets = (...parameters: Parameters<BetsSelector>) => readonly unknown[];

/** Whether the customer has to agree to something before the bets are placed. */
export const betSlipHasChangesToAccept =
  (getChangedBets: ListOfBets, getWageredInactiveBets: ListOfBets): StateSelector<boolean> =>
  (state) =>
    [getChangedBets, getWageredInactiveBets].some(
      (getBets) => getBets(state.betslip, getRunnerInfos(state)).length > 0,
    );

/** What the progress view says while bets are being placed. */
export function getPlaceBetMessageConfig(isSeveralBets: boolean, isLiveBet: boolean) {
  const quantity = isSeveralBets ? 2 : 1;
  return isLiveBet
    ? ({
        quantity,
        one: 'betSlipContainer.progressView.PlacingLiveBet.single',
        other: 'betSlipContainer.progressView.PlacingLiveBet.multi',
      } as const)
    : ({
        quantity,
        one: 'betSlipContainer.progressView.PlacingBet.single',
        other: 'betSlipContainer.progressView.PlacingBet.multi',
      } as const);
}
