import { AlertHandler } from '#/account/dialogs/AlertHandler';
import { ObpBetslipErrorHandler } from '#/bet-builder/placement/ObpBetslipErrorHandler';
import { BetslipErrorHandler } from '#/betslip/placement/refusals/BetslipErrorHandler';
import { ImplyBetsOrchestration } from '#/betslip/pricing/ImplyBetsOrchestration';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { LocalStorageAlertHandler } from '#/config/storage/LocalStorageAlertHandler';
import { alertActions } from '#/navigation/model/alertSlice';
import { GetVipEligibilityOrchestration } from '#/rewards/tasks/useVipEligibility';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { DeepLinkHandler } from '../handlers/DeepLinkHandler';
import { AppStreams } from '../streams/AppStreams';
import { AppOrchestration } from './AppOrchestration';

/** All that goes on whatever is on screen. */
export function BackgroundTasks() {
  const { store } = useDependencies();
  return (
    <>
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
        showAlert={(alert) => store.dispatch(alertActions.showAlert(alert))}
      />
    </>
  );
}
