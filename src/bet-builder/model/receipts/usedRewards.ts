import { formatTotalCharge } from '#/betslip/model/receipts/betMoney';
import { Flag } from '#/config/flags/flag';
import { Edge } from '#/rewards/model/edges';
import type { ChoiceBetResult } from '#/services/betBuilder/choiceBets';
import type { BetWallet } from '#/services/betting/betDefinitions';
import { getFirstBonusBet, isBonusBet, isBonusFunds } from '#/services/documents/betOperations';
import { dollarFormatter } from '#/store/maths/money';
import type { BoostType, FeesDetail } from './receiptScreen';

type Bets = readonly ChoiceBetResult[];

const listWallets = (bets: Bets): BetWallet[] => bets.flatMap(({ wallets = [] }) => wallets);

/** In dollars. */
export const getBonusBetAmount = (bets: Bets) => ({
  amount: listWallets(bets)
    .filter(isBonusBet)
    .reduce((sum, { nonRedeemableAmount = 0 }) => sum + nonRedeemableAmount, 0),
  multiBonusBetsUsed: bets.filter(({ wallets }) => getFirstBonusBet(wallets)).length > 1,
});

/** In dollars. */
export const getBonusFundsAmount = (bets: Bets): number =>
  listWallets(bets)
    .filter(isBonusFunds)
    .reduce((sum, { amount = 0 }) => sum + amount, 0);

/** In percent, of the first bet that had boosts to take. */
export function getProfitBoostAmount(bets: Bets): number {
  if (!QVFeatureFlags.get(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112)) return 0;
  return bets.find(({ edgeContexts }) => edgeContexts)?.edgeContexts?.[0]?.generosity ?? 0;
}

/** What the boost of a bet is called. */
export const getBoostType = ({ edgeContexts }: ChoiceBetResult): BoostType =>
  edgeContexts?.[0]?.edge === Edge.BOOST_BUILDER ? 'BOOST_BUILDER' : 'PROFIT_BOOST';

/** What the customer pays of a stake, in dollars: a bonus bet pays the rest. */
export const getOwnStake = (bet: ChoiceBetResult) => (bet.totalStake ?? 0) - getBonusBetAmount([bet]).amount;

export function getBetFeesDetail(bet: ChoiceBetResult): FeesDetail | undefined {
  const totalChargeIncludingFee = formatTotalCharge(bet.betFee, getOwnStake(bet));
  return totalChargeIncludingFee ? { totalChargeIncludingFee, fees: dollarFormatter(bet.betFee ?? 0) } : undefined;
}
