import { showGeolocationErrorDialogThunk } from '#/account/geolocation/dialogs/showGeolocationErrorDialogThunk';
import { selectShouldDownloadGeolocationPlugin } from '#/account/model/geolocationSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { type CheckResult, failed, passed } from './checkTypes';

export function useShouldDownloadGeolocationPlugin() {
  const { store } = useDependencies();
  return (): CheckResult => {
    if (!selectShouldDownloadGeolocationPlugin(store.getState())) return passed;
    store.dispatch(showGeolocationErrorDialogThunk());
    return failed;
  };
}
