import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { StorageKey } from '#/config/storage/storageKeys';
import { requestWallet } from '#/store/session/sessionActions';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/**
 * The service ends a cash out though the app was closed in the middle of it. The balance that the app starts with may be
 * the one from before: it is asked for once more.
 */
export function BalanceAfterRestartOrchestration() {
  const { storage } = useDependencies();
  const dispatch = useStoreDispatch();
  useEffect(() => {
    const timeLeftInMs = Number(storage.getItem(StorageKey.CASH_OUT_PAID_UNTIL)) - Date.now();
    if (timeLeftInMs <= 0) return;
    const timer = setTimeout(() => dispatch(requestWallet(true)), timeLeftInMs);
    return () => clearTimeout(timer);
  }, [storage, dispatch]);
  return null;
}
