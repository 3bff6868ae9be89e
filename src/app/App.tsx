import { RegionConfirmationModal } from '#/account/region/confirmation/RegionConfirmationModal';
import type { Dependencies } from './dependencies';
import { DeepLinkHandler } from './handlers/DeepLinkHandler';
import { MaintenanceModeWrapper } from './handlers/MaintenanceModeWrapper';
import { AppOrchestration } from './orchestration/AppOrchestration';
import { GetVipEligibilityOrchestration } from './orchestration/customer/useVipEligibility';
import { ImplyBetsOrchestration } from './orchestration/pricing/ImplyBetsOrchestration';
import { ContextWrapper } from './providers/ContextWrapper';
import { AppStreams } from './streams/AppStreams';

interface AppProps {
  dependencies: Dependencies;
  onRouterReady(isReady: boolean): void;
}

/** The running sportsbook of one region. */
export function App({ dependencies, onRouterReady }: AppProps) {
  const { RouterComponent } = dependencies.router;
  return (
    <ContextWrapper dependencies={dependencies}>
      <AppStreams />
      <AppOrchestration />
      <ImplyBetsOrchestration />
      <GetVipEligibilityOrchestration />
      <DeepLinkHandler />
      <MaintenanceModeWrapper>
        <RouterComponent onRouterReady={onRouterReady} />
      </MaintenanceModeWrapper>
      <RegionConfirmationModal />
    </ContextWrapper>
  );
}
