import { useDependencies } from '#/config/dependencies/DependencyContext';
import { selectWalletUpdate } from './bridgeRecords';
import { CasinoActions } from './casinoActions';
import type { BridgeHandler } from './createBridgeHandler';
import { useTellWhenChanged } from './useTellWhenChanged';

/** Keeps the balances that a casino view shows up to date. */
export function useCasinoWalletUpdate(send: BridgeHandler) {
  const { store } = useDependencies();
  useTellWhenChanged(selectWalletUpdate, (update) => send(CasinoActions.updateCasinoWallet(update)));
  return {
    /** Tells them again, changed or not. */
    getLatestWalletBalances: () => send(CasinoActions.updateCasinoWallet(selectWalletUpdate(store.getState()))),
  };
}
