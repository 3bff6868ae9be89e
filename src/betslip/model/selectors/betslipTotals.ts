import { PlaceBetResultCode } from '#/services/documents/betting';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import {
  type BetWithRewards,
  getSelectedBetBoostedReward,
  isBetFullyCoveredByBonusBet,
} from '#/rewards/model/selectedReward';
import { formattedStringRoundingUp, roundToCents } from '#/store/maths/money';
import { calculateToWinFrom } from '#/store/maths/toWin';

export interface BetWithFee extends BetWithRewards {
  betFee?: { value: number };
}

export interface BetslipEntry {
  bet: BetWithFee;
}

export interface PlacingStatus {
  type: string;
  code?: string;
}

/** What covers the bets, in dollars; a balance is absent until the wallets are known. */
export interface Funds {
  shouldUseBonusFunds: boolean;
  usedBonusBetAmount: number;
  cashBalanceWithBonusCash: number | undefined;
  cashBalance: number | undefined;
}

const sumOf = (bets: readonly BetslipEntry[], amount: (bet: BetWithFee) => number) =>
  roundToCents(bets.reduce((total, { bet }) => total + amount(bet), 0));

const wagerOf = (bet: BetWithFee) => bet.entryValue.WAGER?.decimal ?? 0;

/** The profit at the price of the selected boost; nothing without a boost or without a good wager. */
export function calculateBoostedToWin({ entryValue, numLines, rewardData }: BetWithRewards): number | undefined {
  const { WAGER: wager, TO_WIN: toWin } = entryValue;
  if (!wager || !toWin || wager.error !== undefined || wager.decimal === undefined) return undefined;
  const boostedOdds = getTrueDecimalOddsOf(getSelectedBetBoostedReward({ rewardData })?.odds);
  return boostedOdds ? calculateToWinFrom(wager.decimal, boostedOdds, numLines) : undefined;
}

const toWinOf = (bet: BetWithFee) => calculateBoostedToWin(bet) || (bet.entryValue.TO_WIN?.decimal ?? 0);

const feeOf = (bet: BetWithFee) => (isBetFullyCoveredByBonusBet(bet) ? 0 : (bet.betFee?.value ?? 0));

export function calculateWageredBetCount(bets: readonly BetslipEntry[]): number {
  return bets.length;
}

export function calculateTotalWagerAmount(bets: readonly BetslipEntry[]): number {
  return sumOf(bets, (bet) => wagerOf(bet) * bet.numLines);
}

export function calculateTotalToWin(bets: readonly BetslipEntry[]): number {
  return sumOf(bets, toWinOf);
}

export function calculateFormattedTotalToWin(bets: readonly BetslipEntry[]): string {
  return formattedStringRoundingUp(calculateTotalToWin(bets), false);
}

export function isAllBetsValid(validBets: readonly BetslipEntry[], betsInError: readonly BetslipEntry[]): boolean {
  return validBets.length > 0 && betsInError.length === 0;
}

export function calculateTotalFees(bets: readonly BetslipEntry[]): number {
  return sumOf(bets, feeOf);
}

export function calculateIsWinHigherThanTotalCharge(bets: readonly BetslipEntry[]): boolean {
  return calculateTotalToWin(bets) > calculateTotalFees(bets);
}

/** Dollars still missing to pay wagers and fees. */
export function calculateMissingFunds(charge: number, funds: Funds): number {
  const balance = funds.shouldUseBonusFunds ? funds.cashBalanceWithBonusCash : funds.cashBalance;
  return balance === undefined ? 0 : Math.max(roundToCents(charge - balance - funds.usedBonusBetAmount), 0);
}

/** Dollars still missing to place the bets. */
export const calculateAdditionalFundsRequired = (bets: readonly BetslipEntry[], funds: Funds): number =>
  calculateMissingFunds(calculateTotalWagerAmount(bets) + calculateTotalFees(bets), funds);

const fundsFailures: (string | undefined)[] = [
  PlaceBetResultCode.INSUFFICIENT_FUNDS,
  PlaceBetResultCode.INSUFFICIENT_LIVE_FUNDS,
];

/** The service refused the last placement for lack of funds. */
export function isRefusedForFunds(status: PlacingStatus): boolean {
  return status.type === 'Error' && fundsFailures.includes(status.code);
}
