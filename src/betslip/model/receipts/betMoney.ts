import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { dollarFormatter } from '#/store/maths/money';
import { getBonusFundsUsedAmount } from './bonusFunds';
import { getLegRunner } from './legRows';
import { buildOddsDetails } from './oddsDetails';
import type { BetMoney, Row } from './receiptModel';
import { getUsedBonusBetBalance, isBoostedRewardUsedInBetReceipt } from './rewardsUsed';

/** In dollars. */
export const getWinnings = ({ totalPotentialWin = 0, totalStake = 0, rewardUsed }: PlaceBetResult) =>
  totalPotentialWin - totalStake + getUsedBonusBetBalance(rewardUsed);

/** Stake and fee; nothing without a fee. */
export const formatTotalCharge = (fee: number | undefined, stake = 0) =>
  fee ? dollarFormatter(fee + stake) : undefined;

/** What the rows of all bets with money have in common. */
export function commonRowGenerator(
  placeBetResult: PlaceBetResult,
  currentOddsDisplayType: OddsDisplayType | undefined,
  kind?: Row,
): BetMoney {
  const { totalStake = 0, totalPotentialWin = 0, betReceiptId = '', rewardUsed, legs, betFee } = placeBetResult;
  const isBoosted = isBoostedRewardUsedInBetReceipt(rewardUsed);
  const totalChargeIncludingFee = formatTotalCharge(betFee, totalStake);
  return {
    totalWager: dollarFormatter(totalStake),
    betId: betReceiptId,
    toWin: dollarFormatter(getWinnings(placeBetResult)),
    totalPotentialReturn: dollarFormatter(totalPotentialWin),
    bonusFundsUsedAmount: getBonusFundsUsedAmount(placeBetResult),
    rewardUsed,
    numberOfLegs: legs?.length || 1,
    runners: legs?.flatMap((leg) => getLegRunner(leg) ?? []) ?? [],
    oddsDetails: buildOddsDetails(placeBetResult, currentOddsDisplayType, kind, isBoosted),
    feesDetail: totalChargeIncludingFee ? { totalChargeIncludingFee, fees: dollarFormatter(betFee ?? 0) } : undefined,
  };
}
