import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions, type DialogConfig } from '#/navigation/model/alertSlice';
import { hasNetwork } from '#/navigation/model/appStateSlice';
import { notSentDialog } from '../refusals/betErrorDialogs';
import { type CheckResult, failed, passed } from './checkTypes';

/**
 * Nothing can be sent, so nothing is in doubt: the customer presses again when the network is back. Of bets that were sent
 * before they hear what is known.
 */
export function useHasNetwork() {
  const { store } = useDependencies();
  return async (unansweredBetDialog?: DialogConfig): Promise<CheckResult> => {
    if (hasNetwork(store.getState())) return passed;
    store.dispatch(alertActions.showAlert(unansweredBetDialog ?? notSentDialog()));
    return failed;
  };
}
