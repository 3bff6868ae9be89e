import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';
import { alertActions } from '#/navigation/model/alertSlice';
import { ConnectionStatus } from '#/navigation/model/appStateSlice';
import type { RootState } from '#/store/storeTypes';
import { betSlipErrorDialog } from '../refusals/betErrorDialogs';
import { ClientRefusal } from '../refusals/clientRefusal';
import { type CheckResult, failed, passed } from './checkTypes';

/** On the web the store only knows that a service doesn't answer; that must not keep bets from another one. */
export const hasNetwork = ({ appState }: RootState) =>
  isWeb ? globalThis.navigator?.onLine !== false : appState.networkStatus !== ConnectionStatus.OFFLINE;

/** Nothing can be sent, so nothing is in doubt: the customer presses again when the network is back. */
export function useHasNetwork() {
  const { store } = useDependencies();
  return async (): Promise<CheckResult> => {
    if (hasNetwork(store.getState())) return passed;
    store.dispatch(alertActions.showAlert(betSlipErrorDialog(ClientRefusal.OFFLINE)));
    return failed;
  };
}
