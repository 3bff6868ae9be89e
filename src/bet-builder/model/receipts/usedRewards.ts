import { formatTotalCharge } from '#/betslip/model/receipts/betMoney';
import { Flag } from '#/config/flags/flag';
import type { ChoiceBetResult } from '#/services/betBuilder/choiceBets';
import type { BetWallet } from '#/services/betting/betDefinitions';
import { KRTWalletType } from '#/services/documents/betting';
import { getFirstBonusBet } from '#/services/documents/betOperations';
import { dollarFormatter } from '#/store/maths/money';
import type { FeesDetail } from './receiptScreen';

type Bets = readonly ChoiceBetResult[];

const sumOfBonusCash = (bets: Bets, getAmount: (wallet: BetWallet) => number | undefined) =>
  bets
    .flatMap(({ wallets = [] }) => wallets)
    .filter(({ type }) => type === KRTWalletType.BONUS_CASH)
    .reduce((sum, wallet) => sum + (getAmount(wallet) ?? 0), 0);

/** In dollars. Bonus cash that can't be paid out is a bonus bet. */
export const getBonusBetAmount = (bets: Bets) => ({
  amount: sumOfBonusCash(bets, ({ nonRedeemableAmount }) => nonRedeemableAmount),
  multiBonusBetsUsed: bets.filter(({ wallets }) => getFirstBonusBet(wallets)).length > 1,
});

/** In dollars. */
export const getBonusFundsAmount = (bets: Bets): number =>
  sumOfBonusCash(bets, ({ amount, nonRedeemableAmount }) => (nonRedeemableAmount ? 0 : amount));

/** In percent, of the first bet that had boosts to take. */
export function getProfitBoostAmount(bets: Bets): number {
  if (!QVFeatureFlags.get(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112)) return 0;
  return bets.find(({ edgeContexts }) => edgeContexts)?.edgeContexts?.[0]?.generosity ?? 0;
}

/** What the customer pays of a stake, in dollars: a bonus bet pays the rest. */
export const getOwnStake = (bet: ChoiceBetResult) => (bet.totalStake ?? 0) - getBonusBetAmount([bet]).amount;

export function getBetFeesDetail(bet: ChoiceBetResult): FeesDetail | undefined {
  const totalChargeIncludingFee = formatTotalCharge(bet.betFee, getOwnStake(bet));
  return totalChargeIncludingFee ? { totalChargeIncludingFee, fees: dollarFormatter(bet.betFee ?? 0) } : undefined;
}
