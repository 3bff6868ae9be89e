/*
 * Translates the app's target, launch properties and region into the environment descriptions that
 * the native side takes. One mapping fills the full configuration of the core modules, the other
 * gives a shorter form for native libraries. Both look for a proxy first and switch on the target
 * only without one. They differ on purpose-built details such as the country and the local mocks,
 * so a new target needs a case in each.
 */
import { EnvironmentCountry, EnvironmentFlag, HostType } from '#/config/environment/hostTypes';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import type { AppConfig, RuntimeConfig } from '#/config/launch/launchTypes';
import type { CoreConfiguration, CoreEnvironment } from '#/shell/coreModules/coreConfigModule';
import { CoreProduct } from '../bridge/appDomain';
import { getCoreConfigProxies } from './getCoreConfigProxies';

type Environment = Pick<RuntimeEnv, 'target' | 'devstackName' | 'getHost'>;

/** The launch properties are texts. */
const isProxied = ({ useProxy }: RuntimeConfig) => useProxy === 'true';

function mapCoreEnvironment(runtimeEnv: Environment, region: string, runtimeConfig: RuntimeConfig): CoreEnvironment {
  // The proxy comes before the target, so even PROD becomes 'custom' here. The region goes into
  // the addresses in the case it was launched with.
  if (isProxied(runtimeConfig)) return { type: 'custom', ...getCoreConfigProxies(runtimeEnv, region, runtimeConfig) };
  // Any country but Canada, a missing one included, counts as 'us'.
  const country = runtimeConfig.country === EnvironmentCountry.CANADA ? 'ca' : 'us';
  switch (runtimeEnv.target) {
    // Staging shares the production environment; the same pairing stands in `mapSdkEnvironment`.
    case EnvironmentFlag.PROD:
    case EnvironmentFlag.STAGING:
      return { type: 'prod', country };
    case EnvironmentFlag.CERT:
      return { type: 'cert', country };
    case EnvironmentFlag.QA:
      return { type: 'qa', country };
    case EnvironmentFlag.DEVSTACK:
      return { type: 'devStack', name: runtimeEnv.devstackName ?? '' };
    case EnvironmentFlag.VESKO_LOCAL_MOCKS:
      return {
        type: 'custom',
        api: runtimeEnv.getHost(HostType.ACCOUNT_API),
        web: runtimeEnv.getHost(HostType.ACCOUNT_WEB),
      };
    default:
      // ACCTEST, LOCAL_MOCKS and targets without a case of their own come here. The result has no
      // country, even when the launch properties name one.
      return { type: 'qa' };
  }
}

/** What the core modules are told of this run of the app. */
export function getCoreConfig({
  config: { runtimeConfig, version },
  launchRegion,
  runtimeEnv,
}: {
  config: Pick<AppConfig, 'runtimeConfig' | 'version'>;
  launchRegion: string;
  runtimeEnv: Environment;
}): CoreConfiguration {
  return {
    appDomain: { product: CoreProduct.Sportsbook, region: launchRegion.toLowerCase() },
    clientAuthToken: runtimeConfig.clientId,
    environment: mapCoreEnvironment(runtimeEnv, launchRegion, runtimeConfig),
    version: version.appVersion,
  };
}

/**
 * For whoever sets up a native library from here: the environment without a country. Nothing for a target that the
 * libraries don't know.
 */
export function mapSdkEnvironment(
  runtimeEnv: Environment,
  region: string,
  runtimeConfig: RuntimeConfig,
): { type: string; name?: string } | undefined {
  // Behind a proxy the API address itself serves as the type; the web address has no place in this
  // form.
  if (isProxied(runtimeConfig)) return { type: getCoreConfigProxies(runtimeEnv, region, runtimeConfig).api };
  switch (runtimeEnv.target) {
    case EnvironmentFlag.PROD:
    case EnvironmentFlag.STAGING:
      return { type: 'prod' };
    case EnvironmentFlag.QA:
    case EnvironmentFlag.ACCTEST:
    case EnvironmentFlag.LOCAL_MOCKS:
    // Here the local mocks count as 'qa', whereas `mapCoreEnvironment` gives them their own hosts.
    case EnvironmentFlag.VESKO_LOCAL_MOCKS:
      return { type: 'qa' };
    case EnvironmentFlag.CERT:
      return { type: 'cert' };
    case EnvironmentFlag.DEVSTACK:
      return { type: 'devStack', name: runtimeEnv.devstackName };
    default:
      // Unlike the core mapping, which falls back to 'qa', an unlisted target gives nothing, and
      // the caller has to handle that.
      return undefined;
  }
}
