/*
 * Stores the customer's wallets together with the outcome of the last request for them. A
 * successful fetch replaces the whole collection, a failed one changes only the status, and the
 * playable sportsbook balance can be corrected between fetches.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const WalletStatus = { Inactive: 'Inactive', Success: 'Success', Errored: 'Errored' } as const;
export type WalletStatus = (typeof WalletStatus)[keyof typeof WalletStatus];

/** In dollars, rounded to the cent. */
export interface Wallet {
  type: string;
  currency?: string;
  balance: number;
}

export interface WalletCollection {
  /** By wallet type: "SPORTSBOOK_PLAYABLE", "USER_SPORTSBOOK_BONUS" and the like. */
  coreAccountWallets: Partial<Record<string, Wallet>>;
  /**
   * Kept apart from the core wallets, with a description for each. An entry can be undefined,
   * which is why `selectAllXSellBonusWallets` filters.
   */
  xSellWallets: Partial<Record<string, Wallet & { description: string }>>;
}

interface WalletsState {
  requestStatus: WalletStatus;
  collection: WalletCollection;
}

const initialState: WalletsState = {
  requestStatus: WalletStatus.Inactive,
  collection: { coreAccountWallets: {}, xSellWallets: {} },
};

const walletsSlice = createSlice({
  name: 'wallets',
  initialState,
  reducers: {
    // Nothing is merged: a wallet that is absent from the payload is gone afterwards.
    setWallets: (_state, { payload }: PayloadAction<WalletCollection>) => ({
      requestStatus: WalletStatus.Success,
      collection: payload,
    }),
    /** The last good balances stay on screen. */
    fetchFailed: (state) => {
      state.requestStatus = WalletStatus.Errored;
    },
    setSportsbookPlayableBalance: (state, { payload }: PayloadAction<number>) => {
      const wallet = state.collection.coreAccountWallets.SPORTSBOOK_PLAYABLE;
      // Only a wallet that is already there is updated. With an empty collection, a payload of 25
      // changes nothing, and the request status stays as it was in either case.
      if (wallet) wallet.balance = payload;
    },
  },
});

export const walletActions = walletsSlice.actions;
export const walletsReducer = walletsSlice.reducer;
