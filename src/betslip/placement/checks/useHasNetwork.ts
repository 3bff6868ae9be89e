import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from '#/navigation/model/alertSlice';
import { hasNetwork } from '#/navigation/model/appStateSlice';
import { betSlipErrorDialog } from '../refusals/betErrorDialogs';
import { ClientRefusal } from '../refusals/clientRefusal';
import { type CheckResult, failed, passed } from './checkTypes';

/** Nothing can be sent, so nothing is in doubt: the customer presses again when the network is back. */
export function useHasNetwork() {
  const { store } = useDependencies();
  return async (): Promise<CheckResult> => {
    if (hasNetwork(store.getState())) return passed;
    store.dispatch(alertActions.showAlert(betSlipErrorDialog(ClientRefusal.OFFLINE)));
    return failed;
  };
}
