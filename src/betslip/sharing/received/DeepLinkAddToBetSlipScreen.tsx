import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { ScreenLoading } from '#/navigation/frame/ScreenLoading';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { addSharedBet } from './addSharedBet';

/** Where the link to a bet leads: to the betslip with its selections, or back with the reason why not. */
export default function DeepLinkAddToBetSlipScreen() {
  const params = useScreenRouteParams();
  const routeKey = useScreenRouteKey();
  const { router } = useDependencies();
  const dispatch = useStoreDispatch();

  const open = useEffectEvent(async () => {
    const isAdded = await dispatch(addSharedBet(params));
    router.closeScreen(routeKey);
    if (isAdded) router.router.navigate(RouteNames.BETSLIP);
  });
  useEffect(() => void open(), []);
  return <ScreenLoading />;
}
