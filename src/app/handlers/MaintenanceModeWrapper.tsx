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
import { maintenanceZIndex, modalOverlayZIndex } from '#/design-system/sportsbook/constants/layers';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';

function ProgressLayer({ zIndex }: { zIndex: number }) {
  return (
    <View style={[StyleSheet.absoluteFill, { zIndex }]}>
      <FullScreenProgressView />
    </View>
  );
}

const MaintenanceModeScreen = lazyPart(async () => (await import('./MaintenanceModeScreen')).default, {
  Loading: () => <ProgressLayer zIndex={maintenanceZIndex} />,
});

/** Covers the sportsbook while its makers work on it. The casino may stay open. */
export function MaintenanceModeWrapper({ children }: { children: ReactNode }) {
  const { router } = useDependencies();
  const { maintenanceMode, title, description, casinoEnabled } = useStateSelector(getMaintenanceMode);
  const isSportsbook = useStateSelector((state) => getCurrentProduct(state) === Product.SB);
  const hasCasino = useStateSelector(hasCasinoCrossSell);
  const isInCasino = useRouterSelector((state) => state?.route.name === RouteNames.CASINO);

  // The app stays beneath: its router must be there to lead to the casino, and when the maintenance ends.
  const isCovered = maintenanceMode && isSportsbook && !isInCasino;
  return (
    <>
      {maintenanceMode && !isCovered && <ProgressLayer zIndex={isAndroidDevice ? 0 : modalOverlayZIndex} />}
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
