import { isNative } from '#/config/platform/platformChecks';
import { AlertBannerContainer } from '../banners/AlertBannerContainer';

/** What is wrong with the customer's location, or with the app as a whole. The web site says it in its header. */
export function LocationBanner() {
  return isNative ? <AlertBannerContainer /> : null;
}
