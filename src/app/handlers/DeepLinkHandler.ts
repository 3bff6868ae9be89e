import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { leaveLayers } from '#/design-system/layers/openLayers';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { deeplinkActions } from '#/navigation/launchLink/deeplinkSlice';
import { useStateSelector } from '#/store/useStateSelector';

/** Follows a link from outside, once, as soon as the app is in front. */
export function DeepLinkHandler() {
  const { deepLinkManager, router, store } = useDependencies();
  const drawnWith = useStateSelector((state) => state.deeplink);
  const isInFront = useStateSelector((state) => state.appState.status === QVAppStateStatus.ACTIVE);

  useEffect(() => {
    // A newer one may have come since this was drawn.
    const { deeplink } = store.getState();
    if (!deeplink || !isInFront) return;
    // Cleared first: whatever comes of it, a link is followed once.
    store.dispatch(deeplinkActions.clearDeeplink());
    leaveLayers();
    // Its choices are for the page that is left.
    const { dialog } = store.getState().alert;
    if (dialog?.contentStyle === DialogContentStyle.ActionSheet) store.dispatch(alertActions.clearAlert(dialog.id));
    deepLinkManager.handleLink(deeplink).then(
      (isHandled) => {
        if (!isHandled) router.router.navigate(deeplink.route, deeplink.params, { toOwnTab: true });
      },
      (error: unknown) => console.warn('The link could not be opened:', error),
    );
  }, [drawnWith, isInFront, deepLinkManager, router, store]);

  return null;
}
