import type { WalletCollection } from '#/account/model/walletsSlice';

export const coreAccountWallets: readonly string[] = [
  'CASINO_PLAYABLE',
  'SPORTSBOOK_PLAYABLE',
  'USER_SPORTSBOOK_DEPOSIT',
  'SHARED_WINNINGS',
  'USER_SPORTSBOOK_BONUS',
  'CASINO_FREE_BETS',
];
/** Bonuses for the maker's other products. */
export const xSellBonusAccountTypes: readonly string[] = ['USER_RACING_BONUS', 'USER_CASINO_BONUS'];
export const allAccountWallets: readonly string[] = [...coreAccountWallets, ...xSellBonusAccountTypes];

export interface BalanceEntry {
  /** From the account service. */
  account_type?: string;
  /** From the shell's wallet module. */
  accountType?: string;
  currency?: string;
  /** In dollars. */
  balance: number;
}

const getXSellDescriptions = (): Partial<Record<string, string>> => ({
  USER_RACING_BONUS: QVLocalisedString('rewardsView.racingBonus'),
  USER_CASINO_BONUS: QVLocalisedString('rewardsView.casinoBonus'),
});

/** Empty balances are left out, except the one that the customer bets from. */
export function transformWalletsResponse(entries: readonly BalanceEntry[], isNative = false): WalletCollection {
  const collection: WalletCollection = { coreAccountWallets: {}, xSellWallets: {} };
  const descriptions = getXSellDescriptions();
  for (const { account_type, accountType, currency, balance } of entries) {
    const type = (isNative ? accountType : account_type) ?? '';
    if (isNative && !allAccountWallets.includes(type)) continue;
    if (balance <= 0 && type !== 'SPORTSBOOK_PLAYABLE') continue;
    const wallet = { type, currency, balance: Math.round(balance * 100) / 100 };
    const description = descriptions[type];
    if (description === undefined) collection.coreAccountWallets[type] = wallet;
    else collection.xSellWallets[type] = { ...wallet, description };
  }
  return collection;
}
