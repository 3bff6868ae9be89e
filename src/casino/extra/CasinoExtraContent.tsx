import { useEffect } from 'react';
import { getLoginToken } from '#/account/model/userSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getSessionAuthToken, getSportsbookRegion, getUserId, isLoggedIn } from '#/config/session/sessionSelectors';
import { SetNavTitle } from '#/navigation/headers/SetNavTitle';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import { getCasinoEnvironment } from '../bridge/bridgeRecords';
import type { CasinoExtraEvent } from '../bridge/bridgeTypes';
import {
  casinoExtraBridgeHandler,
  CasinoExtraNativeBridgeContainer,
  onExit,
  onLaunchCasinoExtra,
} from '../bridge/casinoExtraBridge';
import { openCasinoPage } from '../bridge/handleExternalUrl';
import { reportUnknownEvent } from '../bridge/reportUnknownEvent';

const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Has the shell's view show what the route's params name. */
function useCasinoExtra() {
  const { store, runtimeEnv } = useDependencies();
  const params = useScreenRouteParams();
  useEffect(() => {
    const state = store.getState();
    casinoExtraBridgeHandler(
      onLaunchCasinoExtra({
        sportsbookRegion: getSportsbookRegion(state),
        environment: getCasinoEnvironment(runtimeEnv.target),
        params,
        ...(isLoggedIn(state) && {
          authToken: getSessionAuthToken(state),
          loginToken: getLoginToken(state),
          userId: getUserId(state),
        }),
      }),
    );
    return () => casinoExtraBridgeHandler(onExit());
  }, [params, runtimeEnv.target, store]);
}

export function CasinoExtraContent() {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  const { content = '' } = useScreenRouteParams<{ content?: string }>();
  useCasinoExtra();

  function handleEvent(event: CasinoExtraEvent) {
    switch (event.type) {
      case 'CASINO_EXTRA_ON_LOAD_EXTERNAL_URL':
        return openCasinoPage(event.payload.webViewUrl, { router });
      case 'CASINO_EXTRA_ON_EXIT_FROM_NATIVE':
        return router.closeScreen(routeKey);
      default:
        reportUnknownEvent(event);
    }
  }
  return (
    <>
      <SetNavTitle title={capitalizeFirstLetter(content)} />
      <CasinoExtraNativeBridgeContainer
        style={{ flex: 1 }}
        onDispatchToApp={({ nativeEvent }) => handleEvent(nativeEvent)}
      />
    </>
  );
}
