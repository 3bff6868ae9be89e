import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { type CheckResult, failed, passed } from './checkTypes';

export function useIsLoggedIn() {
  const { store, analytics, router } = useDependencies();
  return (): CheckResult => {
    if (isLoggedIn(store.getState())) return passed;
    analytics.log(EventNames.NAVIGATED_TO_LOGIN_FROM_BETSLIP, {});
    const details = { module: BetModule.BETSLIP, eventCategory: EventCategories.BET, eventLabel: 'login' };
    analytics.log(EventNames.NAVIGATED_TO, details);
    void router.router.navigate(RouteNames.LOGIN);
    return failed;
  };
}
