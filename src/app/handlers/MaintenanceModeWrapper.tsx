import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { getMaintenanceMode, hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { InSight } from '#/design-system/layers/useLayer';
import { CoveredView } from '#/design-system/sheets/bottomSheet/CoveredView';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { modalOverlayZIndex } from '#/design-system/sportsbook/constants/layers';
import { isOnWayToCasino } from '#/navigation/products/casinoTransfer';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { MaintenanceModeScreen } from './MaintenanceModeScreen';

/** Covers the sportsbook while its makers work on it. The casino may stay open. */
export function MaintenanceModeWrapper({ children }: { children: ReactNode }) {
  const { router } = useDependencies();
  const { maintenanceMode, title, description, casinoEnabled } = useStateSelector(getMaintenanceMode);
  const isSportsbook = useStateSelector((state) => getCurrentProduct(state) === Product.SB);
  const hasCasino = useStateSelector(hasCasinoCrossSell);
  const isInCasino = useRouterSelector((state) => state?.route.name === RouteNames.CASINO);
  // In a browser the casino is another site, and a dialog leads there.
  const isLeaving = useStateSelector(isOnWayToCasino);

  // The app stays beneath: its router must be there to lead to the casino, and when the maintenance ends.
  const isCovered = maintenanceMode && isSportsbook && !isInCasino && !isLeaving;
  return (
    <>
      {maintenanceMode && !isCovered && (
        <View style={[StyleSheet.absoluteFill, { zIndex: isAndroidDevice ? 0 : modalOverlayZIndex }]}>
          <FullScreenProgressView />
        </View>
      )}
      <CoveredView isCovered={isCovered}>
        <InSight value={!isCovered}>{children}</InSight>
      </CoveredView>
      {isCovered && (
        <MaintenanceModeScreen
          title={title ?? QVLocalisedString('maintenance.defaultTitle')}
          description={description ?? QVLocalisedString('maintenance.defaultDescription')}
          showCasinoCTA={hasCasino && casinoEnabled}
          onOpenCasino={() => router.router.navigate(RouteNames.CASINO)}
        />
      )}
    </>
  );
}
