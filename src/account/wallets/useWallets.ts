import axios from 'axios';
import { useState } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId } from '#/config/session/sessionSelectors';
import { transformWalletsResponse } from '#/services/account/wallets';
import type { OperationHandle } from '#/services/http/httpTypes';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { REQUEST_WALLET, requestWallet, setServerTime, setWalletLocations } from '#/store/session/sessionActions';
import { getWallet } from '#/store/session/sessionSelectors';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { walletActions, type WalletCollection } from '../model/walletsSlice';

async function readNativeBalances(walletManager: Dependencies['walletManager']) {
  const balances = await walletManager.getBalances();
  if (!balances) throw new Error('The shell gave no balances.');
  return { wallets: transformWalletsResponse(balances, true), serverTime: undefined };
}

/** Brings the balances whenever somebody has asked for them and a customer is there. */
export function useGetWallets() {
  const { featureFlags, methods, walletManager } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const isWanted = useStateSelector(getWallet) === true;
  const [wishCount, setWishCount] = useState(0);
  // Money may have moved since the running request was sent: its answer would be out of date.
  useObserveStoreAction<ReturnType<typeof requestWallet>>([REQUEST_WALLET], ({ payload }) => {
    if (payload.requestWallet) setWishCount((count) => count + 1);
  });

  useRequestFor(isWanted && userId ? `${userId} ${wishCount}` : undefined, {
    start: (): OperationHandle<{ wallets: WalletCollection; serverTime?: string }> =>
      featureFlags.get(Flag.FERNOS_ENABLE_WALLET_BALANCES)
        ? {
            promise: withTimeLimit({ promise: readNativeBalances(walletManager) }),
            cancelToken: axios.CancelToken.source(),
          }
        : methods[HostType.ACCOUNT_API].getWallets.fetch(),
    onSuccess({ wallets, serverTime }) {
      dispatch(requestWallet(false));
      dispatch(walletActions.setWallets(wallets));
      if (serverTime) dispatch(setServerTime(serverTime));
    },
    // The wish stands until it is met: balances that are out of date mislead.
    onFailure: () => dispatch(walletActions.fetchFailed()),
  });
}

export function GetWalletsOrchestration() {
  useGetWallets();
  return null;
}

/** In which regions the customer has a wallet. A failure leaves the last answer. */
export function useGetWalletLocations() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  useRequestFor(useStateSelector(getUserId), {
    start: () => methods[HostType.ACCOUNT_API].getWalletLocations.fetch(),
    onSuccess: (answer) => dispatch(setWalletLocations(answer)),
  });
}

export function GetWalletLocationsOrchestration() {
  useGetWalletLocations();
  return null;
}
