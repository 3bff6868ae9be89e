import { useDeferredValue } from 'react';
import { AlertHandler } from '#/account/dialogs/AlertHandler';
import { ObpBetslipErrorHandler } from '#/bet-builder/placement/ObpBetslipErrorHandler';
import { BetslipErrorHandler } from '#/betslip/placement/refusals/BetslipErrorHandler';
import { ImplyBetsOrchestration } from '#/betslip/pricing/ImplyBetsOrchestration';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { LocalStorageAlertHandler } from '#/config/storage/LocalStorageAlertHandler';
import { alertActions } from '#/navigation/model/alertSlice';
import { isStarting } from '#/navigation/model/appStateSlice';
import { GetVipEligibilityOrchestration } from '#/rewards/tasks/useVipEligibility';
import { errorReporting } from '#/shell/vendors/errorReporting';
import { useStateSelector } from '#/store/useStateSelector';
import { DeepLinkHandler } from '../handlers/DeepLinkHandler';
import { AppStreams } from '../streams/AppStreams';
import { AppOrchestration } from './AppOrchestration';

/** All that goes on whatever is on screen. It would hold up the first page, and begins once that is there. */
export function BackgroundWork() {
  const { config, store } = useDependencies();
  // The first page is the link's.
  const isLaunchedByLink = config.runtimeConfig.launchUrl !== undefined;
  // Whoever ends the start has only just drawn the page: it is painted first.
  const isWaiting = useDeferredValue(useStateSelector(isStarting)) && !isLaunchedByLink;
  if (isWaiting) return null;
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
