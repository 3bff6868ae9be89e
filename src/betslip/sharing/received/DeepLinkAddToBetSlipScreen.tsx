import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getCountryFromSportsbookRegion } from '#/config/environment/regions';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useAlert } from '#/navigation/dialogs/useAlerts';
import { ScreenLoading } from '#/navigation/frame/ScreenLoading';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { addSharedBet } from './addSharedBet';
import { buildDeepLink } from './buildDeepLink';
import { HoldingScreen } from './HoldingScreen';
import { describeSharer, type SharedBetParams } from './sharedBetParams';

/** Puts the selections on the betslip and leads there, or back with the reason why not. */
function AddSharedBet({ params }: { params: SharedBetParams }) {
  const routeKey = useScreenRouteKey();
  const { router } = useDependencies();
  const dispatch = useStoreDispatch();

  const open = useEffectEvent(async () => {
    const isAdded = await dispatch(addSharedBet(params));
    router.closeScreen(routeKey);
    if (isAdded) router.router.navigate(RouteNames.BETSLIP);
  });
  // It can be seen through: whoever doesn't wait would press on the page below, and be heard by nobody.
  useAlert(DialogConstants.DIALOG_ID_BETSLIP_DEEPLINK_FETCHING, 'close', () => router.closeScreen(routeKey));
  useEffect(() => void open(), []);
  return <ScreenLoading />;
}

/** Where the link to a bet leads. A phone's browser hands it to the app first: only there the bet can be placed. */
export default function DeepLinkAddToBetSlipScreen() {
  const params = useScreenRouteParams();
  const { amplitudeSessionId } = useDependencies().config.runtimeConfig;
  const country = getCountryFromSportsbookRegion(useStateSelector(getSportsbookRegion));
  if (!isMobileWeb || params.holdingVisited === 'true') return <AddSharedBet params={params} />;
  return <HoldingScreen link={buildDeepLink(country, params, amplitudeSessionId)} {...describeSharer(params)} />;
}
