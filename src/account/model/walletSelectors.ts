import { createSelector } from '@reduxjs/toolkit';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';

/** In dollars. The service leaves an empty wallet out: its balance reads as nothing. */
const selectBalanceOf = (type: string) => (state: RootState) =>
  state.wallets.collection.coreAccountWallets[type]?.balance;

export const selectUserSportsbookDepositBalance = selectBalanceOf('USER_SPORTSBOOK_DEPOSIT');
export const selectUserSportsbookBonusBalance = selectBalanceOf('USER_SPORTSBOOK_BONUS');
/** In dollars: bonus funds that the customer wants bets to use. */
export const getBonusFundsUsableAmount = (state: RootState): number =>
  shouldUseBonusFunds(state) ? (selectUserSportsbookBonusBalance(state) ?? 0) : 0;
export const selectSharedWinningsBalance = selectBalanceOf('SHARED_WINNINGS');
export const selectCasinoPlayableBalance = selectBalanceOf('CASINO_PLAYABLE');
export const selectCasinoFreeBetsBalance = selectBalanceOf('CASINO_FREE_BETS');
export const selectUserCasinoBonusBalance = (state: RootState) =>
  state.wallets.collection.xSellWallets.USER_CASINO_BONUS?.balance;

/** Bonus money that can be spent at the maker's casino and racing products only. */
export const selectAllXSellBonusWallets = createSelector(
  (state: RootState) => state.wallets.collection.xSellWallets,
  (wallets) => Object.values(wallets).filter((wallet) => wallet !== undefined),
);
