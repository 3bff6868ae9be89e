import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { alertActions } from '#/navigation/model/alertSlice';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import { getCasinoAlertConfig, useCasinoSettings } from '#/navigation/products/casinoTransfer';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { NoSuchCasinoPage } from './NoSuchCasinoPage';

/**
 * In a browser the casino is a site of its own, which takes the place of this one: at the chosen game, if there is one.
 * The way back leads to where the customer came from.
 */
export function CasinoWebSite() {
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
