import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { isBonusFunds } from '#/services/documents/betOperations';

type Paid = Pick<PlaceBetResult, 'wallets'>;

export const getBonusFundsWallet = ({ wallets }: Paid) => wallets?.find(isBonusFunds);

/** In dollars. */
export const getBonusFundsUsedAmount = (result: Paid) => getBonusFundsWallet(result)?.amount;

export const getSumOfBonusAmount = (results: readonly Paid[]) =>
  results.reduce((sum, result) => sum + (getBonusFundsUsedAmount(result) ?? 0), 0);
