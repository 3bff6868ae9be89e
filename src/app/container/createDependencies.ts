/*
 * Assembles the app's dependencies in a fixed order, filling one shared object step by step.
 * Settings and flags come first, then analytics and tabs, the router, the store, the HTTP layer
 * with its service methods, and at last the managers for location, wallets and account. Functions
 * handed out early close over that object, so it is extended in place and never replaced. Slow
 * answers from outside are requested early or limited in time, and optional modules start without
 * being waited for.
 */
import { connectAccountSite } from '#/account/bridge/siteAccount';
import { createAccountManager } from '#/account/session/createAccountManager';
import { createGeolocationManager } from '#/account/geolocation/createGeolocationManager';
import { createUserCoordinates } from '#/account/position/userCoordinates';
import { initializeCasinoInRegion } from '#/casino/game/initializeCasinoInRegion';
import { startUnifiedModules } from '#/account/unifiedModules/startUnifiedModules';
import { createWalletManager } from '#/account/wallets/createWalletManager';
import { getCurrentOddsDisplayType } from '#/analytics';
import { analytics as createAnalytics } from '#/analytics/createAnalytics';
import { createDatadogRumVendor } from '#/analytics/monitoring/rumVendor';
import { createAmplitudeVendor, sendAmplitudeManualExposureEvents } from '#/analytics/vendors/amplitudeVendor';
import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { getRuntimeEnv } from '#/config/environment/getRuntimeEnv';
import type { RegionFlags } from '#/config/flags/createFeatureFlags';
import type { AppConfig } from '#/config/launch/launchTypes';
import { getLaunchSportsbookRegion } from '#/config/launch/launchSportsbookRegion';
import { hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { getInitialTheme } from '#/config/theme/sportsbook';
import addScreenRoutes from '#/navigation/routes/addScreenRoutes';
import { createAppRouting } from '#/navigation/stacks/appRouting';
import { generateBottomTabs } from '#/navigation/tabs/generateBottomTabs';
import { tabConfig } from '#/navigation/tabs/tabConfig';
import { triggerPersonalizationThunk } from '#/pages/dataDriven/triggerPersonalizationThunk';
import { configurationMethods } from '#/services/configuration/configurationMethods';
import { createServiceMethods } from '#/services/createServiceMethods';
import { createApi } from '#/services/http/createApi';
import { createRequestInterceptor } from '#/services/http/requestInterceptor';
import { createResponseInterceptor } from '#/services/http/responseInterceptor';
import type { SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { getPollingConfigResolver } from '#/services/prices/pollingConfigResolver';
import { getPxHeaders } from '#/services/botDefence/corePx';
import { answerInTime } from '#/shell/bridge/answerInTime';
import { systemSettings } from '#/shell/device/systemSettings';
import { createAppStore } from '../store/createAppStore';
import { createAppRouter } from './createAppRouter';
import { createDeepLinkManager } from './deepLinkManager';
import { largeScreenStaticSizes, smallScreenStaticSizes } from './staticSizes';

const POLLING_CONFIG_NAME = 'sportsbook';
/** A vendor's module that never answers must not keep the app from starting. */
const VENDOR_LIMIT_IN_MS = 3_000;

export interface ContainerInput {
  storage: AppStorage;
  cookies: AppCookies;
  config: AppConfig;
  region: string;
  gpsRegion: string | null;
  /**
   * Already under way when it is passed in; if it rejects, building the container fails with it.
   */
  flags: Promise<RegionFlags>;
}

/**
 * Builds the container for a region. Several members know each other: those that are made early get a function and ask
 * the container when they are used.
 */
export async function createDependencies(input: ContainerInput): Promise<Dependencies> {
  const { storage, cookies, config, gpsRegion } = input;
  // The defaults apply only where the configuration leaves a value undefined; an empty text is
  // kept.
  const { country = 'US', clientId = '' } = config.runtimeConfig;
  const region = getLaunchSportsbookRegion(undefined, storage, input.region);
  // The cast hides that most members are still missing. Until the function returns, code may read
  // only what has been assigned above it.
  const dependencies = { storage, cookies, config, region, clientId: () => clientId } as Dependencies;
  // Returns undefined until the store is assigned further down, so it is meant to be called late
  // and not during construction.
  const getStore = () => dependencies.store;

  // The shell answers while the flags are on their way.
  const pxHeaders = answerInTime(getPxHeaders(), VENDOR_LIMIT_IN_MS);
  // Made before the flags are known and given them afterwards, so nothing that depends on a flag
  // should be asked of it before setFeatureFlags.
  const runtimeEnv = getRuntimeEnv(config, storage, getStore);
  const { featureFlags, amplitudeExposure } = await input.flags;
  runtimeEnv.setFeatureFlags(featureFlags);
  Object.assign(dependencies, { runtimeEnv, featureFlags });

  const userCoordinates = createUserCoordinates();
  // May come back empty, in which case the vendor is left out of the list below and the start goes
  // on.
  const monitoring = await answerInTime(createDatadogRumVendor(config, featureFlags), VENDOR_LIMIT_IN_MS);
  const amplitude = createAmplitudeVendor({
    region,
    gpsRegion,
    oddsPreference: getCurrentOddsDisplayType(storage),
    theme: getInitialTheme(storage),
    userCoordinates,
  });
  sendAmplitudeManualExposureEvents(amplitudeExposure, featureFlags);
  const analytics = createAnalytics({
    // Passed as a function because analytics is itself a member of the container and isn't in it
    // yet.
    dependencies: () => dependencies,
    userCoordinates,
    additionalAnalyticsVendors: [amplitude, ...(monitoring ? [monitoring] : [])],
  });
  const nativeAppRouting = createAppRouting();
  addScreenRoutes(nativeAppRouting);
  const nativeBottomTabs = generateBottomTabs(region, config.runtimeConfig.appVersion, tabConfig);
  // Has to come before the router: createAppRouter reads the flags and runtimeEnv at once, and its
  // callbacks use analytics and the bottom tabs from this same object.
  Object.assign(dependencies, {
    analytics,
    nativeAppRouting,
    nativeBottomTabs,
    smallScreenStaticSizes,
    largeScreenStaticSizes,
    deviceSettings: systemSettings,
  });

  dependencies.router = createAppRouter(dependencies);
  dependencies.deepLinkManager = createDeepLinkManager(runtimeEnv.target);
  // Only here is the answer requested at the top awaited, so its waiting time overlaps with that
  // for flags and monitoring. Without an answer the store gets an empty record of headers.
  const store = createAppStore(dependencies, region, country, (await pxHeaders) ?? {}, gpsRegion);
  dependencies.store = store;

  const api = createApi();
  const accountManager = {
    clearSession: (reason: SessionEndedReason) => dependencies.accountManager.clearSession(reason),
  };
  const surroundings = { store: getStore, runtimeEnv, config, storage, featureFlags, analytics, accountManager };
  // The interceptors get the store and the client id as functions, so they read the current value
  // with each use.
  api.install(
    createRequestInterceptor({ ...surroundings, clientId: dependencies.clientId }),
    createResponseInterceptor(surroundings),
  );
  const resolvePollingConfig = getPollingConfigResolver(
    configurationMethods(api).getPollingConfig,
    getStore,
    storage,
    featureFlags,
    POLLING_CONFIG_NAME,
  );
  // Built on the api that now has its interceptors, and put in place before the managers, which
  // receive the container.
  dependencies.methods = createServiceMethods(api, { region, resolvePollingConfig, analytics });

  connectAccountSite(runtimeEnv.getHost(HostType.ACCOUNT_WEB), storage);
  dependencies.geolocationManager = createGeolocationManager(dependencies);
  dependencies.walletManager = createWalletManager({ store, region });
  // The spread copies the members present at this moment, among them the location and wallet
  // managers made just above. Anything assigned to the container later wouldn't show up in this
  // copy, so this step stays after them.
  dependencies.accountManager = createAccountManager({
    ...dependencies,
    // Fire and forget: the caller gets nothing to wait for.
    personalise: () => void store.dispatch(triggerPersonalizationThunk()),
  });
  // As the last run has left it: the site's own word on its regions comes after the start.
  const products = { CASINO: { isLiveRegion: hasCasinoCrossSell(store.getState()) } };
  // Not awaited, so the container is returned while the modules may still be starting. It comes
  // after the account manager, so they are given a container with all its managers.
  void startUnifiedModules(dependencies, products, initializeCasinoInRegion);
  return dependencies;
}
