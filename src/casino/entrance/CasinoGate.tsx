import type { ReactNode } from 'react';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { createGetLoadingStatus, hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { CasinoWebSite } from './CasinoWebSite';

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
