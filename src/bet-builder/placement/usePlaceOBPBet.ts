import { useIsLoggedIn } from '#/betslip/placement/checks/useIsLoggedIn';
import { useShouldDownloadGeolocationPlugin } from '#/betslip/placement/checks/useShouldDownloadGeolocationPlugin';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useReadExperience } from '../earlier/experience/useReadExperience';
import { placeOBPBetThunk } from './placeOBPBet';

/** The one road on which bets of the bet builder are placed: from a button at `source`. */
export function usePlaceOBPBet(source: string) {
  const dispatch = useStoreDispatch();
  const { navigate } = useNavigation();
  const { experience } = useReadExperience();
  const checkLogin = useIsLoggedIn();
  const checkGeolocationPlugin = useShouldDownloadGeolocationPlugin();

  return (isAdditionalFundsRequired: boolean): void => {
    if (!checkLogin().passed || !checkGeolocationPlugin().passed) return;
    // Only the betslip's bets are placed by themselves once the money is there.
    if (isAdditionalFundsRequired) return void navigate(RouteNames.DEPOSIT);
    void dispatch(placeOBPBetThunk({ source, experience }));
  };
}
