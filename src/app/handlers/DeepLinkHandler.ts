import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { leaveLayers } from '#/design-system/layers/openLayers';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { deeplinkActions } from '#/navigation/launchLink/deeplinkSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Follows a link from outside, once, as soon as the app is in front. */
export function DeepLinkHandler() {
  const { deepLinkManager, router } = useDependencies();
  const dispatch = useStoreDispatch();
  const deeplink = useStateSelector((state) => state.deeplink);
  const isInFront = useStateSelector((state) => state.appState.status === QVAppStateStatus.ACTIVE);

  useEffect(() => {
    if (!deeplink || !isInFront) return;
    // Cleared first: whatever comes of it, a link is followed once.
    dispatch(deeplinkActions.clearDeeplink());
    leaveLayers();
    deepLinkManager.handleLink(deeplink).then(
      (isHandled) => {
        if (!isHandled) router.router.navigate(deeplink.route, deeplink.params);
      },
      (error: unknown) => console.warn('The link could not be opened:', error),
    );
  }, [deeplink, isInFront, deepLinkManager, router, dispatch]);

  return null;
}
