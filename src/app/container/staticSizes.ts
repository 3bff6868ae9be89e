import type { StaticSizes } from '#/app/dependencies';

export const smallScreenStaticSizes: StaticSizes = {
  bottomTabBarHeight: 80,
  smartAppBannerHeight: 84,
  topNavBarHeight: 56,
  xSellHeight: 40,
  alertBannerHeight: 44,
};

/** Of the web build on a wide screen, which has no tab bar. */
export const largeScreenStaticSizes: StaticSizes = {
  ...smallScreenStaticSizes,
  bottomTabBarHeight: 0,
  smartAppBannerHeight: 0,
  topNavBarHeight: 72,
};
