import type {
  AccountManager,
  DeepLinkManager,
  DeviceSettings,
  GeolocationManager,
  WalletManager,
} from '#/account/model/managerTypes';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { AppConfig } from '#/config/launch/launchTypes';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import type { RouterFacade } from '#/navigation/router/routerTypes';
import type { AppRouting } from '#/navigation/stacks/appRouting';
import type { TabEntry } from '#/navigation/tabs/tabRoutes';
import type { ServiceMethods } from '#/services/serviceMethods';
import type { AppStore } from '#/store/storeTypes';

/**
 * The one object that carries the app's services. Start-up builds it once per region; components read it with
 * `useDependencies()`, asynchronous store actions get it as their extra argument, streams as their third.
 */
export interface Dependencies {
  store: AppStore;
  featureFlags: FeatureFlags;
  storage: AppStorage;
  cookies: AppCookies;
  analytics: Analytics;
  router: RouterFacade;
  methods: ServiceMethods;
  runtimeEnv: RuntimeEnv;
  config: AppConfig;
  region: string;
  clientId(): string;
  accountManager: AccountManager;
  walletManager: WalletManager;
  geolocationManager: GeolocationManager;
  deepLinkManager: DeepLinkManager;
  deviceSettings: DeviceSettings;
  nativeAppRouting: AppRouting;
  nativeBottomTabs: readonly TabEntry[];
  smallScreenStaticSizes: StaticSizes;
  largeScreenStaticSizes: StaticSizes;
}

/** Fixed layout heights, in points. */
export interface StaticSizes {
  bottomTabBarHeight: number;
  smartAppBannerHeight: number;
  topNavBarHeight: number;
  xSellHeight: number;
  alertBannerHeight: number;
}
