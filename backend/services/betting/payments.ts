import type { BetWallet } from '#/services/betting/betDefinitions';
import { SWEEPSTAKE_AMOUNT } from '#/services/documents/rewardMarkers';
import { stakeOf } from '../../world/book/bookmaker.ts';
import type { Bet, Reward } from '../../world/book/bookTypes.ts';
import { paidByBonusBet } from '../../world/book/payout.ts';
import { OWN_WALLETS, tokenIdOf } from './rewardIds.ts';

/** What each wallet has paid for a bet, in dollars. */
export function listPayments(bet: Bet, reward: Reward | undefined): BetWallet[] {
  // An entry costs nothing: its nominal amount tells what it is.
  const amount = reward?.kind === 'SWEEPSTAKE' ? SWEEPSTAKE_AMOUNT : paidByBonusBet(stakeOf(bet), reward) / 100;
  const bonusBet = { type: 'BONUS_CASH', walletId: reward?.rewardId, amount, nonRedeemableAmount: amount };
  const { deposit, winnings, bonus } = bet.payment;
  const token = { type: 'NO_SWEAT', walletId: reward && tokenIdOf(reward), amount: 0, nonRedeemableAmount: 0 };
  const payments = [
    { type: 'BONUS_CASH', walletId: OWN_WALLETS.BONUS, amount: bonus / 100, nonRedeemableAmount: 0 },
    { type: 'DEPOSITS', walletId: OWN_WALLETS.DEPOSITS, amount: deposit / 100, nonRedeemableAmount: 0 },
    { type: 'WINNINGS', walletId: OWN_WALLETS.WINNINGS, amount: winnings / 100, nonRedeemableAmount: 0 },
  ].filter(({ amount }) => amount > 0);
  if (reward?.kind === 'SWEEPSTAKE' || reward?.kind === 'BONUS_BET') return [bonusBet, ...payments];
  return reward?.kind === 'NO_SWEAT' ? [token, ...payments] : payments;
}
