import { useShouldDownloadGeolocationPlugin } from '#/betslip/placement/checks/useShouldDownloadGeolocationPlugin';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { hasNetwork } from '#/navigation/model/appStateSlice';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useReadExperience } from '../earlier/experience/useReadExperience';
import { placeOBPBetThunk, tellOffline } from './placeOBPBet';

/** The one road on which bets of the bet builder are placed: from a button at `source`. What is missing is in dollars. */
export function usePlaceOBPBet(source: string) {
  const { store } = useDependencies();
  const dispatch = useStoreDispatch();
  const { navigate } = useNavigation();
  const { experience } = useReadExperience();
  const checkGeolocationPlugin = useShouldDownloadGeolocationPlugin();

  return (isAdditionalFundsRequired: boolean, topUpAmount: number): void => {
    if (!hasNetwork(store.getState())) return void dispatch(tellOffline(source));
    // Unlike the betslip's, these ways are not reported, and the bets aren't placed by themselves at their end.
    if (!isLoggedIn(store.getState())) return void navigate(RouteNames.LOGIN);
    if (!checkGeolocationPlugin().passed) return;
    if (isAdditionalFundsRequired) return void navigate(RouteNames.DEPOSIT, isNative ? { topUpAmount } : undefined);
    void dispatch(placeOBPBetThunk({ source, experience }));
  };
}
