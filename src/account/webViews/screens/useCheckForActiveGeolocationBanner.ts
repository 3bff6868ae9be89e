import { AlertBanner } from '#/navigation/banners/AlertBanner';
import { useAlertBannerType } from '#/navigation/banners/useAlertBannerType';

/** Whether a banner is shown that the frame's own hints on the location would only repeat or crowd. */
export function useCheckForActiveGeolocationBanner(): boolean {
  const banner = useAlertBannerType();
  return banner !== undefined && banner !== AlertBanner.Offline;
}
