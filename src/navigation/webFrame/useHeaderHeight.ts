import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { DisplaySize, useDisplaySize, useIsLowDisplay } from '#/design-system/sportsbook/display/displaySize';
import { useStateSelector } from '#/store/useStateSelector';
import { useAlertBannerType } from '../banners/useAlertBannerType';

/** Customers in a phone's browser are told about the app until they dismiss the banner; a turned phone has no room. */
export function useShouldShowSmartAppBanner(): boolean {
  const isLow = useIsLowDisplay();
  const isDue = useStateSelector((state) => isLoggedIn(state) && !state.session.isSmartAppBannerDismissed);
  return isMobileWeb && isDue && !isLow;
}

export function useAppBannerHeight(): number {
  const { smallScreenStaticSizes } = useDependencies();
  return useShouldShowSmartAppBanner() ? smallScreenStaticSizes.smartAppBannerHeight : 0;
}

/** How far down the window the web site's fixed header reaches, in points. */
export function useHeaderHeight(): number {
  const { xSellHeight, topNavBarHeight, alertBannerHeight } = useDependencies().largeScreenStaticSizes;
  const isLarge = useDisplaySize() === DisplaySize.LARGE;
  const hasAlertBanner = useAlertBannerType() !== undefined;
  const appBannerHeight = useAppBannerHeight();
  return (isLarge ? xSellHeight : 0) + topNavBarHeight + (hasAlertBanner ? alertBannerHeight : 0) + appBannerHeight;
}
