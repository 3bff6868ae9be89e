import { useCallback, useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useAPI } from '#/services/http/hooks/useAPI';
import { setServerTime } from '#/store/session/sessionActions';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Gives the function that asks the account service for its time. It stays the same: timers are made with it. */
export function useServerTimeUpdater(): () => void {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const { data, makeRequest } = useAPI<{ serverTime?: string }>();

  useEffect(() => {
    // An answer without a date must not wipe out the time that is known.
    if (data?.serverTime) dispatch(setServerTime(data.serverTime));
  }, [data, dispatch]);

  return useCallback(
    () => void makeRequest(() => methods[HostType.ACCOUNT_API].getConnectionInfo.fetch()),
    [makeRequest, methods],
  );
}
