/*
 * Translates the app's country, environment and platform into the words of the region service and
 * works out its address. `mapGetRegionProps` puts a request together from the single mappings, and
 * `getRegion` then passes its product and environment to `getProductURL`. The address tables are
 * built once, when the module loads, so the domain setting has to be available by then.
 */
import { EnvironmentCountry as AppCountry, EnvironmentFlag as AppEnvironment } from '#/config/environment/hostTypes';
import { getMockServiceAddress } from '#/config/environment/mockServer';
import { MockService } from '#/config/environment/mockService';
import { isAndroidDevice, isIOSDevice } from '#/config/platform/platformChecks';
import { optionalSetting } from '#/config/settings/settings';

// The region service serves all products of the maker and has words of its own for country, product and environment.

export const ClientCountry = { US: 'US', CANADA: 'CA' } as const;
/**
 * Type and constant share a name, so one import serves both as a value and as the union of its
 * values. The pairs below work the same way.
 */
export type ClientCountry = (typeof ClientCountry)[keyof typeof ClientCountry];

export const EnvironmentCountry = { USA: 'US', CANADA: 'CA' } as const;
export type EnvironmentCountry = (typeof EnvironmentCountry)[keyof typeof EnvironmentCountry];

export const ClientPlatform = { ANDROID: 'ANDROID', IOS: 'IOS', WEB: 'WEB' } as const;
export type ClientPlatform = (typeof ClientPlatform)[keyof typeof ClientPlatform];

export const ClientProduct = {
  CASINO: 'CASINO',
  DFS: 'DFS',
  RACING: 'RACING',
  SPORTSBOOK: 'SPORTSBOOK',
  FUTURES: 'FUTURES',
} as const;
export type ClientProduct = (typeof ClientProduct)[keyof typeof ClientProduct];

export const EnvironmentFlag = { QA: 'QA', PROD: 'PROD', LOCAL_MOCKS: 'LOCAL_MOCKS', CERT: 'CERT' } as const;
export type EnvironmentFlag = (typeof EnvironmentFlag)[keyof typeof EnvironmentFlag];

export interface RegionRequest {
  /**
   * Left out together with `long` when no position was found; axios then omits both parameters.
   */
  lat?: number;
  long?: number;
  country: ClientCountry;
  product: ClientProduct;
  platform: ClientPlatform;
  version: string;
  env: EnvironmentFlag;
  deviceId?: string;
  /**
   * Replace the standard headers of the same name.
   */
  additionalHeaders?: Readonly<Record<string, string>>;
}

/**
 * The prefix brings its own dot: "qa." leads to "regions.qa." before the domain, an empty one
 * straight to "regions.".
 */
const hostOf = (prefix: string) => `https://regions.${prefix}${optionalSetting('USA_DOMAIN')}/qv-regions`;

/** One deployment answers for every product. */
const SBK_ENVIRONMENT_HOSTS: Readonly<Record<EnvironmentFlag, string>> = {
  QA: hostOf('qa.'),
  PROD: hostOf(''),
  CERT: hostOf('cert.'),
  LOCAL_MOCKS: `${getMockServiceAddress(MockService.REGION_SERVICE)}/qv-regions`,
};
/**
 * Every product points to the same table object.
 */
const PRODUCT_ENVIRONMENT_HOSTS = Object.fromEntries(
  Object.values(ClientProduct).map((product) => [product, SBK_ENVIRONMENT_HOSTS]),
);

/**
 * Throws for a product or environment outside the tables. `getRegion` calls it before its `try`,
 * so this error reaches the caller without the "Failed to fetch region" prefix.
 */
export function getProductURL(product: ClientProduct, env: EnvironmentFlag): string {
  const hosts = PRODUCT_ENVIRONMENT_HOSTS[product];
  if (!hosts) throw new Error(`No host mapping found for product '${product}'.`);
  if (!hosts[env]) throw new Error(`No URL host found for environment '${env}' and product '${product}'.`);
  return hosts[env];
}

/**
 * Staging uses the production service, and no entry leads to CERT.
 */
const environments: Partial<Record<string, EnvironmentFlag>> = {
  [AppEnvironment.PROD]: EnvironmentFlag.PROD,
  [AppEnvironment.STAGING]: EnvironmentFlag.PROD,
  [AppEnvironment.LOCAL_MOCKS]: EnvironmentFlag.LOCAL_MOCKS,
  [AppEnvironment.VESKO_LOCAL_MOCKS]: EnvironmentFlag.LOCAL_MOCKS,
};
/**
 * An environment that isn't listed ends up at QA, not at production.
 */
export const mapRuntimeEnv = (target: string | undefined): EnvironmentFlag =>
  environments[target ?? ''] ?? EnvironmentFlag.QA;

/**
 * Anything but Canada counts as the US, a missing country included.
 */
export const mapCountry = (country: string | undefined): ClientCountry =>
  country === AppCountry.CANADA ? ClientCountry.CANADA : ClientCountry.US;

export const convertToCoreCountry = (country: string | undefined): EnvironmentCountry =>
  country === AppCountry.CANADA ? EnvironmentCountry.CANADA : EnvironmentCountry.USA;

/**
 * The web is what remains when neither device check holds. The choice matters beyond the header:
 * `getRegion` reads the country restriction only for the other two.
 */
function getPlatform(): ClientPlatform {
  if (isIOSDevice) return ClientPlatform.IOS;
  return isAndroidDevice ? ClientPlatform.ANDROID : ClientPlatform.WEB;
}

/**
 * Latitude comes before longitude; both are plain numbers, so the compiler wouldn't notice a swap.
 */
export const mapGetRegionProps = (
  version: string,
  country: string | undefined,
  target: string | undefined,
  lat?: number,
  long?: number,
  deviceId?: string,
): RegionRequest => ({
  lat,
  long,
  deviceId,
  country: mapCountry(country),
  product: ClientProduct.SPORTSBOOK,
  platform: getPlatform(),
  version,
  env: mapRuntimeEnv(target),
});
