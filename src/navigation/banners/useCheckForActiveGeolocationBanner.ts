import { AlertBanner } from './AlertBanner';
import { useAlertBannerType } from './useAlertBannerType';

/** Whether a banner is shown that the frame's own hints on the location would only repeat or crowd. */
export function useCheckForActiveGeolocationBanner(): boolean {
  const banner = useAlertBannerType();
  return banner !== undefined && banner !== AlertBanner.Offline;
}
