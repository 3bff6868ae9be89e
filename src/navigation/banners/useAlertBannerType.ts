import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedIn, selectGeolocationStatus } from '#/config/session/sessionSelectors';
import { isLocalStorageAvailable } from '#/config/storage/isLocalStorageAvailable';
import type { SavedBetsRevampBannerKind } from '#/my-bets/model/savedBetsRevampSlice';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { seemsOffline } from '../model/appStateSlice';
import { AlertBanner } from './AlertBanner';
import {
  getBetsFailedToSave,
  getSavedBetsRevampBannerKind,
  getShowSavedBetsBanner,
  selectGeolocationErrors,
  selectIsGeolocationErrorRetryable,
} from '../model/bannerSelectors';

/** In the order of the kinds. */
const savedBetBanners: Record<SavedBetsRevampBannerKind, AlertBanner> = [
  AlertBanner.SavedBet,
  AlertBanner.SavedBetFailedMaxBets,
  AlertBanner.SavedBetServerFailed,
  AlertBanner.AddToBetslipFailed,
  AlertBanner.DeleteSavedBetFailed,
  AlertBanner.DeleteSavedBetLegFailed,
];

function chooseCustomerBanner(state: RootState): AlertBanner | undefined {
  if (selectGeolocationStatus(state) === 'Errored' && selectGeolocationErrors(state).length > 0) {
    return selectIsGeolocationErrorRetryable(state) ? AlertBanner.LocationNotVerified : AlertBanner.LocationRestricted;
  }
  if (getShowSavedBetsBanner(state)) return AlertBanner.SavedBet;
  if (getBetsFailedToSave(state)) return AlertBanner.SavedBetFailed;
  const kind = getSavedBetsRevampBannerKind(state);
  return kind === undefined ? undefined : savedBetBanners[kind];
}

/** What the customer should know first, if anything. */
export function useAlertBannerType(): AlertBanner | undefined {
  const isPreLive = useFeatureFlag(Flag.ZEP_PRE_LIVE_STATE);
  const isStorageAvailable = isLocalStorageAvailable(errorReporting.captureMessage);
  return useStateSelector((state) => {
    if (seemsOffline(state)) return AlertBanner.Offline;
    if (isPreLive) return AlertBanner.PreLiveState;
    if (!isStorageAvailable) return AlertBanner.NoLocalStorage;
    return isLoggedIn(state) ? chooseCustomerBanner(state) : undefined;
  });
}
