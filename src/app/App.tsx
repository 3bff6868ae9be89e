import { Profiler } from 'react';
import { RegionConfirmationModal } from '#/account/region/confirmation/RegionConfirmationModal';
import { LocalStorageAlertHandler } from '#/config/storage/LocalStorageAlertHandler';
import { alertActions } from '#/navigation/model/alertSlice';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { Dependencies } from './dependencies';
import { AlertHandler } from '#/account/dialogs/AlertHandler';
import { BetslipErrorHandler } from '#/betslip/placement/refusals/BetslipErrorHandler';
import { ObpBetslipErrorHandler } from '#/bet-builder/placement/ObpBetslipErrorHandler';
import { consoleProfiler } from './handlers/consoleProfiler';
import { DeepLinkHandler } from './handlers/DeepLinkHandler';
import { MaintenanceModeWrapper } from './handlers/MaintenanceModeWrapper';
import { PerBetTransactionFeeModalProvider } from '#/betslip/fees/PerBetTransactionFeeModalProvider';
import { AppOrchestration } from './tasks/AppOrchestration';
import { GetVipEligibilityOrchestration } from '#/rewards/tasks/useVipEligibility';
import { ImplyBetsOrchestration } from '#/betslip/pricing/ImplyBetsOrchestration';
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
