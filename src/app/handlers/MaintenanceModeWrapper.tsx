import type { ReactNode } from 'react';
import { Product } from '#/config/environment/product';
import { RouteNames } from '#/config/routes/routeNames';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { MaintenanceModeScreen } from './MaintenanceModeScreen';

/** Covers the sportsbook while its makers work on it. The casino may stay open. */
export function MaintenanceModeWrapper({ children }: { children: ReactNode }) {
  const { router } = useDependencies();
  const maintenance = useStateSelector((state) => state.static.maintenance);
  const isSportsbook = useStateSelector((state) => getCurrentProduct(state) === Product.SB);
  const hasCasino = useStateSelector(hasCasinoCrossSell);
  const isInCasino = useRouterSelector((state) => state?.route.name === RouteNames.CASINO);
  const isCovered = maintenance.maintenanceMode && isSportsbook && !isInCasino;

  // The app stays beneath: its router must be there to lead to the casino, and when the maintenance ends.
  return (
    <>
      {children}
      {isCovered && (
        <MaintenanceModeScreen
          title={maintenance.title ?? QVLocalisedString('maintenance.defaultTitle')}
          description={maintenance.description ?? QVLocalisedString('maintenance.defaultDescription')}
          showCasinoCTA={hasCasino && maintenance.casinoEnabled}
          onOpenCasino={() => router.router.navigate(RouteNames.CASINO)}
        />
      )}
    </>
  );
}
