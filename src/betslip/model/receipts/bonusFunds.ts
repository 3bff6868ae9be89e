import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { KRTWalletType } from '#/services/documents/betting';

type Paid = Pick<PlaceBetResult, 'wallets'>;

/** Bonus cash that can't be paid out is a bonus bet, the rest bonus funds. */
export const getBonusFundsWallet = ({ wallets }: Paid) =>
  wallets?.find(({ type, nonRedeemableAmount }) => type === KRTWalletType.BONUS_CASH && !nonRedeemableAmount);

/** In dollars. */
export const getBonusFundsUsedAmount = (result: Paid) => getBonusFundsWallet(result)?.amount;

export const getSumOfBonusAmount = (results: readonly Paid[]) =>
  results.reduce((sum, result) => sum + (getBonusFundsUsedAmount(result) ?? 0), 0);
