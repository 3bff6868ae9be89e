import { selectCashBalance, selectCashBalanceWithBonusCash } from '#/config/session/sessionSelectors';
import { createGetUsedBonusBetAmount } from '#/rewards/model/betRewardSelectors';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import * as factories from './betslipSelectors';
import type { BetWithOdds } from '../betslipTypes';

/** The bets of one view of the betslip that can be placed, with their prices. */
export type ValidBetsSelector = (...parameters: Parameters<factories.BetsSelector>) => readonly BetWithOdds[];

/** What a set of bets costs and may win, and whether the customer's balance covers it. */
export function createMoneySelectors(getValidBets: ValidBetsSelector) {
  const getUsedBonusBetAmount = createGetUsedBonusBetAmount(getValidBets);
  const funds = [
    selectCashBalance,
    selectCashBalanceWithBonusCash,
    shouldUseBonusFunds,
    getUsedBonusBetAmount,
  ] as const;
  return {
    getTotalWagerAmount: factories.getTotalWagerAmount(getValidBets),
    getTotalFees: factories.getTotalFees(getValidBets),
    getFormattedTotalToWin: factories.getFormattedTotalToWin(getValidBets),
    getIsWinHigherThanTotalCharge: factories.getIsWinHigherThanTotalCharge(getValidBets),
    getUsedBonusBetAmount,
    getAdditionalFundsRequired: factories.getAdditionalFundsRequired(getValidBets, ...funds),
    getHasLostReward: factories.getHasLostReward(getValidBets),
    getAwaitsReward: factories.getAwaitsReward(getValidBets),
    isInsufficientFunds: factories.isInsufficientFunds(getValidBets, ...funds),
  };
}
