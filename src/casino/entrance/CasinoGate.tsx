import type { ReactNode } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { createGetLoadingStatus, hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { alertActions } from '#/navigation/model/alertSlice';
import { getCasinoAlertConfig, useCasinoSettings } from '#/navigation/products/casinoTransfer';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { NoSuchCasinoPage } from './NoSuchCasinoPage';

/**
 * In a browser the casino is a site of its own, which takes the place of this one: at the chosen game, if there is one.
 * The way back leads to where the customer came from.
 */
function CasinoWebSite() {
  const { router } = useDependencies();
  const dispatch = useStoreDispatch();
  const routeKey = useScreenRouteKey();
  const { quicklaunch } = useScreenRouteParams<{ quicklaunch?: string }>();
  const casino = useCasinoSettings(quicklaunch);
  useWhenOpened(casino?.webLink ? routeKey : undefined, () => {
    if (!casino) return;
    router.closeScreen(routeKey);
    dispatch(alertActions.showAlert(getCasinoAlertConfig(Boolean(casino.transfer?.into?.partnerLogo), casino)));
  });
  return <NoSuchCasinoPage />;
}

const isConfigLoading = createGetLoadingStatus();

/** Lets customers into the casino where their region has one; all others learn that there is none. */
export function CasinoGate({ children }: { children: ReactNode }) {
  const isLoading = useStateSelector(isConfigLoading);
  const isOffered = useStateSelector(hasCasinoCrossSell);
  if (isLoading) return <FullScreenProgressView />;
  if (isOffered) return isNative ? children : <CasinoWebSite />;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <ScreenEmptyState
          icon="emptyStateCoupons"
          titleCopy="casino.emptyState.title"
          subtitleCopy="casino.emptyState.subtitle"
          buttonCopy="casino.emptyState.button"
          buttonRouteName={RouteNames.HOME}
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
