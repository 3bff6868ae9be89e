import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStateSelector } from '#/store/useStateSelector';
import { activityActions } from '../model/activityActions';

/** The shell ends a session that lies idle, but can't see into the app: screens and bets tell it of the customer. */
export function useActivitySessionExtension() {
  const { accountManager } = useDependencies();
  const routeName = useRouterSelector((state) => state?.route.name);
  const hasCustomer = useStateSelector(isLoggedIn);
  const lastRouteName = useRef<string>(undefined);

  useEffect(() => {
    if (!hasCustomer || !routeName || routeName === lastRouteName.current) return;
    lastRouteName.current = routeName;
    accountManager.extendSession();
  }, [accountManager, hasCustomer, routeName]);

  useObserveStoreAction(activityActions, () => accountManager.extendSession());
}

/** Mounted once, for the app's whole life. Draws nothing. */
export function ActivitySessionExtensionOrchestration() {
  useActivitySessionExtension();
  return null;
}
