/*
 * Collects the values that accompany every event: session, location, balance, screen and device.
 * `getGlobals` supplies the real balance selector and device id to `createGlobalsFn`, which
 * combines them with the store's state, the router's state and the runtime configuration. A
 * missing state is allowed, so events can be logged before the store exists.
 */
import { DeviceInfo } from '#/shell/device/deviceInfo';
import { EnvironmentCountry } from '#/config/environment/hostTypes';
import type { RuntimeConfig } from '#/config/launch/launchTypes';
import { getLoginStatus, getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RootState } from '#/store/storeTypes';
import type { EventParameters } from '../analyticsTypes';
import { getScreenRouteParams, type SiteVersion } from './screenPath';

/** By the session's login status. */
export const AnalyticsLoginStatus = {
  INITIALISING: 'initialising',
  LOGGED_IN: 'logged in',
  LOGGING_IN: 'logging in',
  LOGGED_OUT: 'logged out',
} as const;
/**
 * `createGlobalsFn` uses the session's login status as a key into the object, so its keys must
 * match what `getLoginStatus` returns. The strings are what events carry.
 */
export type AnalyticsLoginStatus = (typeof AnalyticsLoginStatus)[keyof typeof AnalyticsLoginStatus];

export const AnalyticsNationalJurisdiction = { USA: 'usa', CANADA: 'canada' } as const;
export type AnalyticsNationalJurisdiction =
  (typeof AnalyticsNationalJurisdiction)[keyof typeof AnalyticsNationalJurisdiction];

/** What every event carries beside its own parameters. */
export interface Globals {
  loginStatus: AnalyticsLoginStatus;
  geoComplyStatus: string;
  previousScreen?: string;
  balance?: unknown;
  qvAccountId?: string;
  jurisdiction?: string;
  /**
   * Only a configured country of Canada gives 'canada'; any other, or none, counts as 'usa'.
   */
  nationalJurisdiction: AnalyticsNationalJurisdiction;
  deviceId: string;
  commonId: string;
  screenName?: string;
  siteVersion: SiteVersion;
  distributionMethod?: string;
}

export function getDeviceId(): string {
  return DeviceInfo.getUniqueId();
}

/**
 * Without a geolocation state, or with a status not listed here, the answer is 'initialising'.
 */
export function getGeolocationAnalyticsStatus(geolocation: RootState['geolocation'] | undefined): string {
  switch (geolocation?.status) {
    case 'Verified':
      return 'location verified';
    case 'Verifying':
    case 'Renewing':
      return 'location verifying';
    case 'Errored':
      // An error splits in two: a plugin that should be downloaded is reported as missing,
      // anything else as a location error.
      return geolocation.geolocationPlugin.shouldDownloadGeolocationPlugin ? 'no plugin installed' : 'location error';
    default:
      return 'initialising';
  }
}

/**
 * The optional step covers a customer without this wallet, whose balance is then undefined.
 */
const selectBalance = (state: RootState) => state.wallets.collection.coreAccountWallets.SPORTSBOOK_PLAYABLE?.balance;

/**
 * Balance selector and device id come in as functions, so the result can be built without the real
 * wallet state or device.
 */
export function createGlobalsFn(
  balanceSelector: (state: RootState) => number | undefined,
  deviceId: () => string,
  state: RootState | undefined,
  commonId: string = '',
  runtimeConfig: RuntimeConfig = {},
  parameters: EventParameters = {},
): Globals {
  // Read from the global router at each call, so the screens are those at the time of the event.
  const routerState = getGlobalRouterState();
  const { distributionMethod, country } = runtimeConfig;
  // Without a state, login and location both read 'initialising' and the account fields are
  // undefined. A truthy balance among the event's parameters goes before the store's.
  // `siteVersion` is required and comes only from the spread of `getScreenRouteParams`.
  return {
    loginStatus: AnalyticsLoginStatus[state ? getLoginStatus(state) : 'INITIALISING'],
    geoComplyStatus: getGeolocationAnalyticsStatus(state?.geolocation),
    previousScreen: routerState?.previousRoute?.path,
    balance: parameters.balance || (state && balanceSelector(state)),
    qvAccountId: state && getUserId(state),
    jurisdiction: state && getSportsbookRegion(state),
    nationalJurisdiction: AnalyticsNationalJurisdiction[country === EnvironmentCountry.CANADA ? 'CANADA' : 'USA'],
    deviceId: deviceId(),
    commonId,
    ...getScreenRouteParams(routerState?.route.path),
    ...(distributionMethod && { distributionMethod }),
  };
}

export function getGlobals(
  state: RootState | undefined,
  commonId?: string,
  runtimeConfig?: RuntimeConfig,
  parameters?: EventParameters,
): Globals {
  return createGlobalsFn(selectBalance, getDeviceId, state, commonId, runtimeConfig, parameters);
}
