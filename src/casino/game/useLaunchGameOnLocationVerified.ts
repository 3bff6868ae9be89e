import { useEffect, useEffectEvent, useRef } from 'react';
import { selectIsCasinoLocationVerified } from '#/account/model/geolocationSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { selectLaunchProps } from '../bridge/bridgeRecords';
import { casinoGameBridgeHandler, onLaunchGame } from '../bridge/casinoGameBridge';

/** Starts the page's game as soon as the customer may play where they are; later checks only interrupt it. */
export function useLaunchGameOnLocationVerified() {
  const { store, runtimeEnv, featureFlags } = useDependencies();
  const { quicklaunch, gameUrl } = useScreenRouteParams<{ quicklaunch?: string; gameUrl?: string }>();
  const isVerified = useStateSelector(selectIsCasinoLocationVerified);
  const isLaunched = useRef(false);
  const isTrusted = usePageTrust();

  const launchGame = useEffectEvent(() => {
    const uri = quicklaunch || gameUrl;
    // The game gets the customer's session.
    if (uri && !isTrusted(uri)) return console.warn('No casino has a game at that address');
    casinoGameBridgeHandler(
      onLaunchGame({
        ...selectLaunchProps(store.getState(), runtimeEnv.target),
        uri,
        isQuickLaunch: Boolean(quicklaunch),
        featureFlags: { isDoubleYourBetActive: featureFlags.get(Flag.DRUMO_ENABLE_DOUBLE_YOUR_BET) },
      }),
    );
  });
  useEffect(() => {
    if (!isVerified || isLaunched.current) return;
    isLaunched.current = true;
    launchGame();
  }, [isVerified]);
}
