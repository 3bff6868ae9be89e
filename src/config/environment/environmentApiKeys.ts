/*
 * Builds the table of service keys by country and environment from build settings, whose names are
 * put together from country, kind of key and service. For each environment a small builder chooses
 * the kinds and the address of the OBP endpoint, then leaves the rest to createKeys. The endpoint
 * addresses come from the host table or the mock server, so a changed CHAPI host moves the
 * endpoint as well.
 */
import { optionalSetting, requiredSetting, type SettingName } from '#/config/settings/settings';
import { builtWhenAsked } from './builtWhenAsked';
import { ApiKey, EnvironmentCountry, type EnvironmentFlag } from './hostTypes';
import { DEFAULT_ENVIRONMENT_HOSTS } from './environmentHosts';
import { getMockServiceAddress } from './mockServer';
import { MockService } from './mockService';
import type { EnvironmentApiKeys, ObpEndpointConfig } from './runtimeEnvTypes';

type CountryName = keyof typeof EnvironmentCountry;
type KeyKind = 'PROD' | 'NONPROD';

/** Events and experiments of a debug build never reach the production projects of their vendors. */
const chooseVendorKeyKind = (): KeyKind => (__DEV__ ? 'NONPROD' : 'PROD');

/**
 * The three kinds are chosen apart because an environment may mix them: CERT takes its own key
 * from PROD but messaging from NONPROD. The SIFT key has no kind and is the same in every
 * environment of a country.
 */
function createKeys(
  country: CountryName,
  kinds: { own: KeyKind; messaging: KeyKind; vendors: KeyKind },
  obp: ObpEndpointConfig,
): EnvironmentApiKeys {
  // For USA, NONPROD and BRAZE this gives USA_NONPROD_BRAZE_KEY.
  const setting = (kind: KeyKind, name: 'BRAZE' | 'AMPLITUDE' | 'EXPERIMENT'): SettingName =>
    `${country}_${kind}_${name}_KEY`;
  return {
    // Every content request carries it: asked for, it must be there.
    get [ApiKey.QUORVEL]() {
      // Read in a getter, so a missing key throws when it is asked for and not while the table is
      // built. Spreading the object would run the getter at once.
      return requiredSetting(`${country}_${kinds.own}_APP_KEY`);
    },
    [ApiKey.BRAZE]: optionalSetting(setting(kinds.messaging, 'BRAZE')),
    [ApiKey.SIFT]: optionalSetting(`${country}_SIFT_KEY`),
    [ApiKey.OBP]: obp,
    [ApiKey.AMPLITUDE]: optionalSetting(setting(kinds.vendors, 'AMPLITUDE')),
    [ApiKey.AMPLITUDE_EXPERIMENT]: optionalSetting(setting(kinds.vendors, 'EXPERIMENT')),
  };
}

function createObpEndpoint(address: string, apiKey: string): ObpEndpointConfig {
  // The socket address follows from this one. Only the leading "http" is replaced, so "https"
  // turns into "wss" and "http" into "ws".
  const graphqlEndpoint = `${address}/graphql`;
  return {
    aws_project_region: 'us-east-1',
    aws_appsync_graphqlEndpoint: graphqlEndpoint,
    aws_appsync_wssEndpoint: `${graphqlEndpoint.replace(/^http/, 'ws')}/realtime`,
    aws_appsync_region: 'us-east-1',
    aws_appsync_authenticationType: 'API_KEY',
    aws_appsync_apiKey: apiKey,
  };
}

function createCountryKeys(country: CountryName): Readonly<Record<EnvironmentFlag, EnvironmentApiKeys>> {
  const hosts = DEFAULT_ENVIRONMENT_HOSTS[EnvironmentCountry[country]];
  const testObpKey = optionalSetting(`${country}_NONPROD_OBP_KEY`);
  const testKinds = { own: 'NONPROD', messaging: 'NONPROD', vendors: 'NONPROD' } as const;

  function production() {
    const kinds = { own: 'PROD', messaging: 'PROD', vendors: chooseVendorKeyKind() } as const;
    const obp = createObpEndpoint(hosts.PROD.CHAPI, optionalSetting(`${country}_PROD_OBP_KEY`));
    return createKeys(country, kinds, obp);
  }
  // Certification pairs the production app key with the test endpoint on the staging host, and its
  // endpoint has no socket address.
  function cert() {
    const { aws_appsync_wssEndpoint: _none, ...obp } = createObpEndpoint(hosts.STAGING.CHAPI, testObpKey);
    return createKeys(country, { ...testKinds, own: 'PROD' }, obp);
  }
  const test = () => createKeys(country, testKinds, createObpEndpoint(hosts.STAGING.CHAPI, testObpKey));
  const mocks = () =>
    createKeys(country, testKinds, createObpEndpoint(getMockServiceAddress(MockService.OBP), testObpKey));
  // The builders are handed over uncalled. STAGING gets exactly what PROD gets, its OBP endpoint
  // on the production host included.
  return builtWhenAsked({
    PROD: production,
    STAGING: production,
    CERT: cert,
    QA: test,
    DEVSTACK: test,
    ACCTEST: test,
    LOCAL_MOCKS: mocks,
    VESKO_LOCAL_MOCKS: mocks,
  });
}

/** Keys by country, environment and name. */
export const DEFAULT_ENVIRONMENT_API_KEYS: Record<
  EnvironmentCountry,
  Readonly<Record<EnvironmentFlag, EnvironmentApiKeys>>
> = {
  [EnvironmentCountry.USA]: createCountryKeys('USA'),
  [EnvironmentCountry.CANADA]: createCountryKeys('CANADA'),
};
