import { Profiler } from 'react';
import { RegionConfirmationModal } from '#/account/region/confirmation/RegionConfirmationModal';
import { LocalStorageAlertHandler } from '#/config/storage/LocalStorageAlertHandler';
import { alertActions } from '#/navigation/dialogs/alertSlice';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { Dependencies } from './dependencies';
import { AlertHandler } from './handlers/AlertHandler';
import { BetslipErrorHandler } from './handlers/betErrors/BetslipErrorHandler';
import { ObpBetslipErrorHandler } from './handlers/betErrors/ObpBetslipErrorHandler';
import { consoleProfiler } from './handlers/consoleProfiler';
import { DeepLinkHandler } from './handlers/DeepLinkHandler';
import { MaintenanceModeWrapper } from './handlers/MaintenanceModeWrapper';
import { PerBetTransactionFeeModalProvider } from './handlers/PerBetTransactionFeeModalProvider';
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
      <BetslipErrorHandler />
      <ObpBetslipErrorHandler />
      <AlertHandler />
      <LocalStorageAlertHandler
        logger={errorReporting.captureMessage}
        showAlert={(alert) => dependencies.store.dispatch(alertActions.showAlert(alert))}
      />
      <MaintenanceModeWrapper>
        <Profiler id="Router" onRender={consoleProfiler(dependencies.featureFlags)}>
          <RouterComponent onRouterReady={onRouterReady} />
        </Profiler>
      </MaintenanceModeWrapper>
      <PerBetTransactionFeeModalProvider />
      <RegionConfirmationModal />
    </ContextWrapper>
  );
}
