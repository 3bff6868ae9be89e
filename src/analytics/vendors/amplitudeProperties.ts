import { Product } from '#/config/environment/product';
import {
  appName,
  bundleId,
  isAndroidDevice,
  isNative,
  type UserPlatform,
  userPlatform,
} from '#/config/platform/platformChecks';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import type { EventParameters } from '../analyticsTypes';
import { AnalyticsLoginStatus, AnalyticsNationalJurisdiction, type Globals } from '../pipeline/globals';
import { formatSpacedStringValue } from '../pipeline/text';

export const DistributionMethod = {
  AndroidSelfDistro: 'SelfDist',
  AndroidPlayStore: 'PlayStore',
  iOSAppStore: 'AppStoreConnect',
} as const;

export const ScreenReaderState = { ENABLED: 'ENABLED', DISABLED: 'DISABLED' } as const;
export type ScreenReaderState = (typeof ScreenReaderState)[keyof typeof ScreenReaderState];

/** The cookies in which the vendor keeps its ids of device and session. */
export const AMPLITUDE_DEVICE_ID_COOKIE_NAME = 'amp_device_id';
export const AMPLITUDE_SESSION_ID_COOKIE_NAME = 'amp_session_id';

export const siteVersions: Record<UserPlatform, string> = {
  Android: 'native',
  iOS: 'native',
  Web: 'desktop',
  MobileWeb: 'mobile_web',
};
export const sitePlatforms: Record<UserPlatform, string> = {
  Android: 'android',
  iOS: 'ios',
  Web: 'desktop',
  MobileWeb: 'mobile_web',
};
const products: Record<Product, string> = {
  [Product.CASINO]: 'casino_xsell_lobby',
  [Product.RACING]: 'qvr_xsell_lobby',
  [Product.SB]: 'sportsbook_lobby',
};

export const appProperties = {
  'App Name': formatSpacedStringValue(appName),
  'App ID': bundleId,
};

/** Path and name of the route on screen. */
export function getGlobalScreenPropertiesForRoute(): { path: string | undefined; name: string | undefined } {
  const route = getGlobalRouterState()?.route;
  return { path: route?.path, name: route?.name };
}

function getWebPageProperties(): EventParameters {
  const { hostname, pathname, search } = window.location;
  const path = pathname + search;
  return { 'Full URL': hostname + path, Hostname: hostname, 'Page Title': document.title, 'Page Path': path };
}

function getDistribution({ distributionMethod }: Globals): string {
  return distributionMethod === DistributionMethod.AndroidSelfDistro ? 'self_dist' : 'google_playstore';
}

export function getValidAmplitudeGlobals(globals: Globals, product: Product): EventParameters {
  const screen = getGlobalScreenPropertiesForRoute();
  return {
    Balance: globals.balance ?? null,
    'Page Path': screen.path,
    ...(isAndroidDevice && { 'Android Distribution Method': getDistribution(globals) }),
    ...(isNative ? appProperties : getWebPageProperties()),
    'Page Name': screen.name,
    'Login Status': globals.loginStatus === AnalyticsLoginStatus.LOGGED_IN ? 'logged_in' : 'logged_out',
    Product: products[product],
    'Site Version': siteVersions[userPlatform],
    'Site Platform': sitePlatforms[userPlatform],
    Jurisdiction: globals.jurisdiction?.toLowerCase() ?? '',
    'National Jurisdiction': globals.nationalJurisdiction ?? AnalyticsNationalJurisdiction.USA,
  };
}

export interface AmplitudeUser {
  location?: string;
  /** Null when the device's position gives no region. */
  gpsRegion?: string | null;
  theme?: SportsbookThemeMode;
  oddsPreference?: OddsDisplayType;
  screenReaderState?: ScreenReaderState;
  fontScale?: number;
  commonId?: string;
  deviceId?: string;
  sessionId?: string;
}

const themes = { [SportsbookThemeMode.LIGHT]: 'light', [SportsbookThemeMode.DARK]: 'dark' };
const odds = { [OddsDisplayType.AMERICAN]: 'american', [OddsDisplayType.DECIMAL]: 'decimal' };
const screenReaders = { [ScreenReaderState.ENABLED]: 'enabled', [ScreenReaderState.DISABLED]: 'disabled' };

export function mapAmplitudeUserProperties(user: AmplitudeUser): EventParameters {
  const properties: EventParameters = {
    'User Location': user.location?.toLowerCase(),
    'GPS Region': user.gpsRegion === null ? 'null' : user.gpsRegion?.toLowerCase(),
    'Theme Setting': user.theme && themes[user.theme],
    'Odds Preference': user.oddsPreference && odds[user.oddsPreference],
    'Screen Reader': user.screenReaderState && screenReaders[user.screenReaderState],
    'Font Scale': user.fontScale,
    'Common ID': user.commonId,
    'Device ID': user.deviceId,
    'Session ID': user.sessionId,
  };
  return Object.fromEntries(Object.entries(properties).filter(([, value]) => value !== undefined));
}
