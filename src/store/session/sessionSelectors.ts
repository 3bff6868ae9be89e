import { createSelector } from '@reduxjs/toolkit';
import { getUserBlockedDueToMFARequirements } from '#/config/session/sessionSelectors';
import type { RootState } from '../storeTypes';
import type { WalletLocation } from './sessionActions';

export const getCurrentDisplayOddsType = (state: RootState) => state.session.currentOddsDisplayType;
export const getWallet = (state: RootState) => state.session.getWallet;
export const shouldUseBonusFunds = (state: RootState) => state.session.shouldUseBonusFunds;
export const getServerTime = (state: RootState) => state.session.serverTime;

/** Milliseconds to add to the device's clock; nothing while the server's time is not known. */
export function getSessionServerTimeOffset(state: RootState): number | undefined {
  return state.session.serverTimeOffset ? state.session.serverTimeOffset * 1000 : undefined;
}

/** Masked by the customer's choice, or until a customer who must has set up a second factor. */
export const createIsBalanceHidden = (isBlocked: (state: RootState) => boolean) => (state: RootState) =>
  state.session.balanceHidden || isBlocked(state);
export const isBalanceHidden = createIsBalanceHidden(getUserBlockedDueToMFARequirements);

type States = Readonly<Record<string, { name: string; version: string } | undefined>>;

export function getWalletLocationsFrom(states: States | undefined, locations: readonly WalletLocation[]) {
  return locations.flatMap((location) => {
    const state = states?.[location.location];
    return state ? [{ ...location, display: state.name, version: state.version }] : [];
  });
}

export const createGetWalletLocations = () =>
  createSelector(
    (state: RootState) => state.static.states,
    (state: RootState) => state.session.walletLocations,
    getWalletLocationsFrom,
  );
