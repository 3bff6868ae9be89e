import { EventNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { Flag } from '#/config/flags/flag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import type { AppStorage } from '#/config/storage/storageTypes';
import { appStart } from '#/store/core/appStart';

/** The first start in a region is another event than the later ones. */
function getLaunchEvent(storage: AppStorage, region: string): EventName {
  const key = `${EventNames.FIRST_APP_LAUNCH_IN_STATE}-${region}` as const;
  if (storage.getItem(key)) return EventNames.LAUNCH_IN_STATE;
  storage.setItem(key, 'true');
  return EventNames.FIRST_APP_LAUNCH_IN_STATE;
}

/** The last steps of the start. The app's streams must listen by now: their work begins here. */
export function postRenderSetup({ store, storage, analytics, featureFlags }: Dependencies) {
  const region = getSportsbookRegion(store.getState()) ?? '';
  analytics.updateUserProperties({ commonId: getGeneratedDeviceId(storage) });
  analytics.log(getLaunchEvent(storage, region), {});
  store.dispatch(appStart());
  if (featureFlags.get(Flag.VOLTI_ENABLE_BETSLIP_TRENDING_LEGS_EXPANDED_BY_DEFAULT)) {
    store.dispatch(betslipActions.openExpander('trendingLegsExpanded'));
  }
}
