/*
 * Fetches wallet balances and wallet locations for the customer and puts the results into the
 * store. Balances are read on request: a flag in the session starts the read, and the outcome,
 * good or bad, takes the request back. Locations are read once a user id is there and again when
 * it changes. Both hooks drop an answer that comes after their effect has been cleaned up, one
 * through a local flag and the other by cancelling the request.
 */
import { useEffect, useEffectEvent } from 'react';
import { walletActions } from '#/account/wallets/walletsSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId } from '#/config/session/sessionSelectors';
import { transformWalletsResponse } from '#/services/account/wallets';
import { requestWallet, setServerTime, setWalletLocations } from '#/store/session/sessionActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Brings the balances whenever somebody has asked for them and a customer is there. */
export function useGetWallets() {
  const { featureFlags, methods, walletManager } = useDependencies();
  const dispatch = useStoreDispatch();
  const isWanted = useStateSelector((state) => Boolean(getUserId(state)) && state.session.getWallet === true);

  // Both sources come out in one shape. Being async, it turns the throw below into a rejection, so
  // missing balances end in fetchFailed like a failed request. The shell's path has no server
  // time, hence no setServerTime action.
  const readBalances = useEffectEvent(async () => {
    if (!featureFlags.get(Flag.FERNOS_ENABLE_WALLET_BALANCES)) {
      return methods[HostType.ACCOUNT_API].getWallets.fetch().promise;
    }
    const balances = await walletManager.getBalances();
    if (!balances) throw new Error('The shell gave no balances.');
    return { wallets: transformWalletsResponse(balances, true), serverTime: undefined };
  });

  useEffect(() => {
    if (!isWanted) return undefined;
    let isCurrent = true;
    readBalances()
      .then(
        ({ wallets, serverTime }) => [
          walletActions.setWallets(wallets),
          ...(serverTime ? [setServerTime(serverTime)] : []),
        ],
        () => [walletActions.fetchFailed()],
      )
      .then((outcome) => {
        // The check is made once, before the loop, so a cleanup set off by requestWallet(false)
        // can't cut off the actions that follow it.
        if (isCurrent) for (const action of [requestWallet(false), ...outcome]) dispatch(action);
      });
    return () => {
      isCurrent = false;
    };
  }, [isWanted, dispatch]);
}

/** In which regions the customer has a wallet. A failure leaves the last answer. */
export function useGetWalletLocations() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const userId = useStateSelector(getUserId);
  const { getWalletLocations } = methods[HostType.ACCOUNT_API];

  useEffect(() => {
    if (!userId) return undefined;
    const { promise, cancelToken } = getWalletLocations.fetch();
    promise.then(
      (answer) => dispatch(setWalletLocations(answer)),
      () => undefined,
    );
    return () => cancelToken.cancel();
  }, [userId, getWalletLocations, dispatch]);
}
