import { useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { selectGeolocationData, selectSessionRecord, selectSessionTimes } from './bridgeRecords';
import { CasinoActions } from './casinoActions';
import type { BridgeHandler } from './createBridgeHandler';
import { useTellWhenChanged } from './useTellWhenChanged';

const selectPlayer = (state: RootState) => ({
  isCustomer: isLoggedIn(state),
  geolocationData: selectGeolocationData(state),
});

/**
 * Hands a casino view each new location token. A log-in that the view itself has asked for is over with the first one:
 * then the view gets the session along with it.
 */
export function useHandleGeoLocationChange(send: BridgeHandler) {
  const { store } = useDependencies();
  const [wasLoggedOut] = useState(() => !isLoggedIn(store.getState()));
  const isLoginAwaited = useRef(false);

  useTellWhenChanged(selectPlayer, ({ isCustomer, geolocationData }) => {
    if (!(wasLoggedOut && isCustomer && isLoginAwaited.current && geolocationData.geoToken)) {
      return send(CasinoActions.geolocationTokenUpdated({ geolocationData }));
    }
    isLoginAwaited.current = false;
    const { authToken = '', loginToken = '', ...session } = selectSessionRecord(store.getState());
    const times = selectSessionTimes(store.getState());
    send(CasinoActions.loginFlowComplete({ geolocationData, ...times, authToken, loginToken, ...session }));
  });

  return { setLoginFlowTriggered: () => void (isLoginAwaited.current = true) };
}
