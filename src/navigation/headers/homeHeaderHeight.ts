import { isAndroidDevice, isIOSDevice, osVersion } from '#/config/platform/platformChecks';

/** Of the row over the home page, also in the picture of it that shows while the app starts. */
export function getHomeHeaderHeight(): number | undefined {
  if (isAndroidDevice) return 56;
  if (!isIOSDevice) return undefined;
  return Number.parseInt(osVersion, 10) < 14 ? 44 : 52;
}
