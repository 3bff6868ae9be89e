import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';

/** In dollars. The service leaves an empty wallet out: its balance reads as nothing. */
const selectBalanceOf = (type: string) => (state: RootState) =>
  state.wallets.collection.coreAccountWallets[type]?.balance;

export const selectUserSportsbookDepositBalance = selectBalanceOf('USER_SPORTSBOOK_DEPOSIT');
export const selectUserSportsbookBonusBalance = selectBalanceOf('USER_SPORTSBOOK_BONUS');
export const selectSharedWinningsBalance = selectBalanceOf('SHARED_WINNINGS');

/** Bonus money that can be spent at the maker's casino and racing products only. */
export const selectAllXSellBonusWallets = createSelector(
  (state: RootState) => state.wallets.collection.xSellWallets,
  (wallets) => Object.values(wallets).filter((wallet) => wallet !== undefined),
);
