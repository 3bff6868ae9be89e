import { Platform } from 'react-native';
import { appIdentity } from '#/shell/device/appIdentity';
import { platformName } from '#/shell/bridge/platformName';
import { LOCAL_HOSTS } from './localHosts';

const { userAgent = '', maxTouchPoints = 0 } = globalThis.navigator ?? {};
// A tablet's browser may call itself a desktop one; only its touch screen tells.
const isPhoneBrowser =
  /Android|iPhone|iPad|iPod|Mobile/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1);

export const isAndroidDevice = platformName === 'android';
export const isIOSDevice = platformName === 'ios';
/** Runs as an installed app. */
export const isNative = isAndroidDevice || isIOSDevice;
export const isWeb = !isNative;
/** The web build in the browser of a phone or tablet. */
export const isMobileWeb = isWeb && isPhoneBrowser;
export const isMobileDevice = isNative || isMobileWeb;
/** The web build served from the machine that it is developed on. */
export const isLocalHostWeb = isWeb && LOCAL_HOSTS.includes(globalThis.location?.hostname);

export type UserPlatform = 'Android' | 'iOS' | 'Web' | 'MobileWeb';
export const userPlatform: UserPlatform = findUserPlatform();

export const appName = appIdentity.appName;
export const bundleId = appIdentity.bundleId;
export const osVersion = String(Platform.Version ?? '');

function findUserPlatform(): UserPlatform {
  if (isAndroidDevice) return 'Android';
  if (isIOSDevice) return 'iOS';
  return isMobileWeb ? 'MobileWeb' : 'Web';
}
