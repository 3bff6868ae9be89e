import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { dollarFormatter } from '#/store/maths/money';
import { getBonusFundsUsedAmount } from './bonusFunds';
import { getLegRunner } from './legRows';
import { buildOddsDetails } from './oddsDetails';
import type { BetMoney, Row } from './receiptModel';
import { getUsedBonusBetBalance, isBoostedRewardUsedInBetReceipt } from './rewardsUsed';

/** The customer's part of the stake, in dollars. A bonus bet pays the rest, and the payout leaves that out. */
export const getOwnStake = ({ totalStake = 0, rewardUsed }: PlaceBetResult) =>
  totalStake - getUsedBonusBetBalance(rewardUsed);

/** Stake and fee; nothing without a fee. */
export const formatTotalCharge = (fee: number | undefined, ownStake: number) =>
  fee ? dollarFormatter(fee + ownStake) : undefined;

/** What the rows of all bets with money have in common. */
export function commonRowGenerator(
  placeBetResult: PlaceBetResult,
  currentOddsDisplayType: OddsDisplayType | undefined,
  kind?: Row,
): BetMoney {
  const { totalStake = 0, totalPotentialWin = 0, betReceiptId = '', rewardUsed, legs, betFee } = placeBetResult;
  const isBoosted = isBoostedRewardUsedInBetReceipt(rewardUsed);
  const ownStake = getOwnStake(placeBetResult);
  const totalChargeIncludingFee = formatTotalCharge(betFee, ownStake);
  return {
    totalWager: dollarFormatter(totalStake),
    betId: betReceiptId,
    toWin: dollarFormatter(totalPotentialWin - ownStake),
    totalPotentialReturn: dollarFormatter(totalPotentialWin),
    bonusFundsUsedAmount: getBonusFundsUsedAmount(placeBetResult),
    rewardUsed,
    numberOfLegs: legs?.length || 1,
    runners: legs?.flatMap((leg) => getLegRunner(leg) ?? []) ?? [],
    oddsDetails: buildOddsDetails(placeBetResult, currentOddsDisplayType, kind, isBoosted),
    feesDetail: totalChargeIncludingFee ? { totalChargeIncludingFee, fees: dollarFormatter(betFee ?? 0) } : undefined,
  };
}
