import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getUserId } from '#/config/session/sessionSelectors';
import { findRouteNameFrom, RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { selectQvProStatus } from '../../model/promotionSelectors';
import { promotionsActions, QvProStatus } from '../../model/promotionsSlice';
import { QvProAlert, showAlertAction } from '../alerts/qvProAlerts';
import { isOptInDisabled } from '../subscriptionWindow';

const { PROMOTIONS_QUORVEL_PRO, PROMOTIONS_QUORVEL_PRO_CHECKOUT, HOME } = RouteNames;

/** Follows what the customer does in the shop: who has just subscribed goes back to where they came from. */
export function useQVProSubscriptionFlow(entryPointRoute?: string) {
  const { storage } = useDependencies();
  const dispatch = useStoreDispatch();
  const { navigate, goBackWithinSite } = useNavigation();
  const userId = useStateSelector(getUserId);
  const hasPaid = () => isOptInDisabled(storage, userId);
  const status = useStateSelector(selectQvProStatus);
  const backFrom = useRouterSelector((state) =>
    state?.route.name === PROMOTIONS_QUORVEL_PRO ? state.previousRoute?.name : undefined,
  );

  useEffect(() => {
    // Nobody should read that they can subscribe who has just done so, in the shop or elsewhere.
    if (backFrom) dispatch(promotionsActions.membershipWanted());
  }, [dispatch, backFrom]);

  const welcome = useEffectEvent(() => {
    const hasJoined = hasPaid() || status === QvProStatus.SUBSCRIBED;
    if (backFrom !== PROMOTIONS_QUORVEL_PRO_CHECKOUT || !hasJoined) return;
    // What the page was opened from lies below it.
    goBackWithinSite();
    navigate(findRouteNameFrom(entryPointRoute) ?? HOME);
    dispatch(showAlertAction(QvProAlert.SUCCESS));
  });
  useEffect(() => welcome(), [backFrom]);

  // Who subscribes while the page is open leaves it.
  const [hasSubscribed] = useState(hasPaid);
  return { isOptInDisabled: hasSubscribed };
}
