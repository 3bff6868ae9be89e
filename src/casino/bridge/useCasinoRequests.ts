import { GeolocationTriggerReason } from '#/account/model/geolocationReasons';
import { useTriggerGeolocation } from '#/account/geolocation/useTriggerGeolocation';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { CASINO_BALANCE_REFRESH_REQUEST } from '../model/balanceActions';
import type { CasinoViewEvent } from './bridgeTypes';
import { handleExternalUrl } from './handleExternalUrl';
import { reportUnknownEvent } from './reportUnknownEvent';

/** Answers what lobby and game ask alike; the rest is left to them. */
export function useCasinoRequests(): (event: CasinoViewEvent) => void {
  const { store, router, featureFlags } = useDependencies();
  const checkLocation = useTriggerGeolocation();
  return (event) => {
    switch (event.type) {
      case 'CASINO_ON_LOAD_EXTERNAL_URL':
        return handleExternalUrl(event.payload, { router, featureFlags });
      case 'CASINO_ON_LOGIN':
        return void router.router.navigate(RouteNames.LOGIN);
      case 'CASINO_ON_TRIGGER_GEOLOCATION':
        return void checkLocation(GeolocationTriggerReason.CASINO_NATIVE_TRIGGER);
      case 'CASINO_ON_BALANCE_CHANGED':
        return void store.dispatch({ type: CASINO_BALANCE_REFRESH_REQUEST });
      default:
        return reportUnknownEvent(event);
    }
  };
}
