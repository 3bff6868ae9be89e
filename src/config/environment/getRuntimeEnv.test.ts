/*
 * Checks the runtime environment from the outside: which address and key come out for a given
 * launch configuration, customer and set of flags. Most tests go through createEnvironment, which
 * stands in for launch properties, storage and store; the developer overrides and mock hosts are
 * also called directly. Expected addresses are written out in full, so they depend on the domains
 * and dummy keys in the test settings. Spies on the settings are undone after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import * as settings from '#/config/settings/settings';
import { createTestStorage } from '#/config/storage/testStorage';
import type { RootState } from '#/store/storeTypes';
import { applyDevConfigOverrides, applyLocalApiOverrides, applyReplayOverrides } from './developmentOverrides';
import { DEFAULT_ENVIRONMENT_HOSTS } from './environmentHosts';
import { getRuntimeEnv } from './getRuntimeEnv';
import { ApiKey, HostType } from './hostTypes';
import { buildLocalMocksHosts, getMockServiceAddress } from './mockServer';
import { MockService } from './mockService';
import { Product } from './product';

interface Customer {
  region: string;
  product: Product;
}

/**
 * Without a customer there is no store at all, as early in a launch. An empty object is enough to
 * get one, with a sportsbook customer in New Jersey.
 */
function createEnvironment(runtimeEnv: string, customer?: Partial<Customer>, country = 'US') {
  const { region, product }: Customer = { region: 'NJ', product: Product.SB, ...customer };
  // Only the two fields that these tests rely on are filled in, hence the cast.
  const state = { session: { sportsbookRegion: region }, appState: { currentProduct: product } } as RootState;
  const getStore = () => (customer ? { getState: () => state } : undefined);
  return getRuntimeEnv({ runtimeConfig: { runtimeEnv, country } }, createTestStorage(), getStore);
}

// Otherwise the dev stack name set by one test would turn the environments of later tests into dev
// stacks.
afterEach(() => vi.restoreAllMocks());

// Rows cover labels with and without a region, the empty PROD prefix, the Canadian domain and the
// mock server. STATUS shows that the mock path is the role's text, QUORVEL_STATUS, and not its
// property name.
test.each([
  ['PROD', 'NJ', 'US', HostType.SMP, 'https://smp.nj.quorvel.example'],
  ['PROD', 'PA', 'US', HostType.SMP, 'https://smp.pa.quorvel.example'],
  ['PROD', 'ON', 'CA', HostType.SMP, 'https://smp.on.canada.quorvel.example'],
  ['PROD', 'ON', 'CA', HostType.CONFIG, 'https://config.canada.quorvel.example'],
  ['QA', 'NJ', 'US', HostType.SPB, 'https://spb.nj.qa.quorvel.example'],
  ['LOCAL_MOCKS', 'NJ', 'US', HostType.SMP, 'http://127.0.0.1:8080/SMP'],
  ['LOCAL_MOCKS', 'ON', 'CA', HostType.STATUS, 'http://127.0.0.1:8080/QUORVEL_STATUS'],
  ['LOCAL_MOCKS', 'NJ', 'US', HostType.ACCOUNT_WEB, 'http://127.0.0.1:8080/ACCOUNT_WEB'],
])('%s, region %s of %s: %s is at %s', (target, region, country, host, address) => {
  expect(createEnvironment(target, { region }, country).getHost(host)).toBe(address);
});

test.each(['PROD', 'STAGING', 'CERT', 'QA', 'DEVSTACK', 'ACCTEST', 'LOCAL_MOCKS', 'VESKO_LOCAL_MOCKS'])(
  'every role has a whole address in %s, in both countries',
  (target) => {
    for (const [region, country] of [
      ['NJ', 'US'],
      ['ON', 'CA'],
    ]) {
      const environment = createEnvironment(target, { region }, country);
      for (const host of Object.values(HostType)) {
        // Braces are not allowed anywhere, so a placeholder left unfilled fails, and so does a
        // region in upper case within the host. An empty address fails too, which means
        // REPLAY_PROXY_HOST must be set for tests. The role is passed as the message to tell which
        // one broke.
        expect(environment.getHost(host), host).toMatch(/^https?:\/\/[a-z\d.-]+(:8080)?(\/[^{}]+)?$/);
      }
    }
  },
);

test.each([
  ['PROD', Product.SB, 'NJ', undefined, 'https://account.nj.sportsbook.quorvel.example'],
  ['PROD', Product.CASINO, 'NJ', undefined, 'https://account.nj.casino.quorvel.example'],
  ['PROD', Product.CASINO, 'CT', undefined, 'https://account.ct.ashkarocasino.example'],
  ['QA', Product.CASINO, 'CT', undefined, 'https://account.ct.ashkaro.qa.quorvel.example'],
  ['PROD', Product.RACING, 'NJ', undefined, 'https://account.racing.quorvel.example'],
  ['PROD', Product.RACING, 'NJ', RouteNames.LOGIN, 'https://account.nj.sportsbook.quorvel.example'],
])('%s: account pages of %s in %s for route %s', (target, product, region, route, address) => {
  const environment = createEnvironment(target, { product, region });
  // The flag is on for every row, yet only the login route of racing moves to the sportsbook's
  // account pages; without a route racing keeps its own.
  environment.setFeatureFlags(createTestFlags({ RACING_USE_SPORTSBOOK_LOGIN: true }));
  expect(environment.getHost(HostType.ACCOUNT_WEB, undefined, route)).toBe(address);
});

// The region asked for wins over the customer's NJ, and it is enough by itself when there is no
// state to read one from.
test('another region can be asked for, also before there is a store', () => {
  expect(createEnvironment('PROD', {}).getHost(HostType.SMP, 'PA')).toBe('https://smp.pa.quorvel.example');
  expect(createEnvironment('PROD').getHost(HostType.SMP, 'PA')).toBe('https://smp.pa.quorvel.example');
});

test('an unknown target is production; a dev stack named in the build goes before any target', () => {
  // Targets are compared with case, so "qa" is not "QA" and falls back to production.
  expect(createEnvironment('qa').target).toBe('PROD');
  expect(createEnvironment('QA')).toMatchObject({ target: 'QA' });
  // Every other optional setting reads as empty while this spy stands.
  vi.spyOn(settings, 'optionalSetting').mockImplementation((name) => (name === 'DEVSTACK_NAME' ? 'ada' : ''));
  const environment = createEnvironment('PROD', {});
  expect(environment).toMatchObject({ target: 'DEVSTACK', devstackName: 'ada' });
  // SMP is among the proxied roles and becomes a path on the stack's origin. RAF isn't, and keeps
  // a host of its own under the stack's domain.
  expect(environment.getHost(HostType.SMP)).toBe('https://ada.devstack.quorvel.example/smp--nj--');
  expect(environment.getHost(HostType.RAF)).toBe('https://refer.ada.devstack.quorvel.example');
});

test('keys follow country and environment; one that the app cannot do without is missed by name', () => {
  const cert = createEnvironment('CERT', {}, 'CA');
  expect(cert.getApiKey(ApiKey.QUORVEL)).toBe('dummy-canada-prod');
  // CERT shares its messaging key with QA and not with PROD, although its app key above is the
  // production one.
  expect(cert.getApiKey(ApiKey.BRAZE)).toBe(createEnvironment('QA', {}, 'CA').getApiKey(ApiKey.BRAZE));
  expect(cert.getApiKey(ApiKey.BRAZE)).not.toBe(createEnvironment('PROD', {}, 'CA').getApiKey(ApiKey.BRAZE));
  // Clients that look for the socket address must cope with its absence in CERT.
  expect(cert.getApiKey(ApiKey.OBP)).not.toHaveProperty('aws_appsync_wssEndpoint');
  expect(createEnvironment('PROD').getApiKey(ApiKey.OBP)).toMatchObject({
    aws_appsync_graphqlEndpoint: 'https://experiences.quorvel.example/graphql',
    aws_appsync_wssEndpoint: 'wss://experiences.quorvel.example/graphql/realtime',
  });
  // Relies on DEVSTACK_NAME being unset in the test settings. The message has to name the setting,
  // or a broken build would be hard to trace.
  expect(() => settings.requiredSetting('DEVSTACK_NAME')).toThrow(
    'The build setting DEVSTACK_NAME is needed but not set',
  );
});

test('on the mock server each service has a path of its own, and the bet builder its endpoints', () => {
  expect(getMockServiceAddress(MockService.MARKET_PRICES)).toBe('http://127.0.0.1:8080/MARKET_PRICES');
  // The mock server speaks plain http, so the socket address starts with "ws" and not "wss".
  expect(createEnvironment('LOCAL_MOCKS').getApiKey(ApiKey.OBP)).toMatchObject({
    aws_appsync_graphqlEndpoint: 'http://127.0.0.1:8080/OBP/graphql',
    aws_appsync_wssEndpoint: 'ws://127.0.0.1:8080/OBP/graphql/realtime',
  });
  // Without the second argument roles share the bare origin, as SPB does here, and a given
  // override replaces it.
  expect(buildLocalMocksHosts({ SMP: 'https://elsewhere.example' })).toMatchObject({
    SMP: 'https://elsewhere.example',
    SPB: 'http://127.0.0.1:8080',
  });
});

test('stored host overrides can be seen and dropped', () => {
  const storage = createTestStorage({ QVHostOverrides: '{"SMP":"http://a.example","SPB":"http://b.example"}' });
  // An empty launch configuration is enough: it gives production in the United States, and the
  // overrides depend on storage alone.
  const environment = getRuntimeEnv({ runtimeConfig: {} }, storage, () => undefined);
  expect(environment.getIsHostOverridden(HostType.SMP)).toBe(true);
  environment.resetHost(HostType.SMP);
  expect(environment.getIsHostOverridden(HostType.SMP)).toBe(false);
  // SPB is still overridden, so dropping one role must write the others back.
  expect(environment.getIsAnyHostOverridden()).toBe(true);
  environment.resetAllHosts();
  expect(environment.getIsAnyHostOverridden()).toBe(false);
});

test('hosts of developers take effect in a development configuration alone', () => {
  const flags = createTestFlags({ USE_REPLAY: true });
  const proxy = 'https://replay.tools.quorvel.example';
  expect(applyReplayOverrides(HostType.SMP, flags)).toBe(proxy);
  expect(applyReplayOverrides(HostType.SB_API, flags)).toBe(`${proxy}/api`);
  // SPB is in neither list of replayed roles, so even during a replay this function gives it no
  // address.
  expect(applyReplayOverrides(HostType.SPB, flags)).toBeUndefined();

  // The same flags do nothing here because DEVELOPMENT_OVERRIDES is not set. The direct calls
  // above skip that check.
  const environment = createEnvironment('PROD', {});
  environment.setFeatureFlags(flags);
  expect(environment.getHost(HostType.SMP)).toBe('https://smp.nj.quorvel.example');
  // The real function is taken out before the spy is set; looked up through the module inside the
  // spy, it would call itself without end.
  const { optionalSetting } = settings;
  vi.spyOn(settings, 'optionalSetting').mockImplementation((name) =>
    name === 'DEVELOPMENT_OVERRIDES' ? 'on' : optionalSetting(name),
  );
  // The environment is the one made before the spy, which shows that the setting is read at each
  // call and not once at creation.
  expect(environment.getHost(HostType.SMP)).toBe(proxy);

  // With both flags on, the experimentation server on port 4500 wins, since it is checked first
  // and for any role. The local API on port 13371 answers for SB_API alone.
  const bothServers = createTestFlags({ USE_LOCAL_API: true, USE_LOCAL_EXPERIMENTATION_API: true });
  expect(applyLocalApiOverrides(HostType.SB_API, bothServers)).toBe('http://127.0.0.1:4500');
  expect(applyLocalApiOverrides(HostType.SB_API, createTestFlags({ USE_LOCAL_API: true }))).toBe(
    'http://127.0.0.1:13371/api',
  );
  expect(applyLocalApiOverrides(HostType.SMP, createTestFlags({ USE_LOCAL_API: true }))).toBeUndefined();

  const hosts = DEFAULT_ENVIRONMENT_HOSTS.US;
  const branch = createTestStorage({ CONFIG_BRANCH_NAME: 'new-footer' });
  // A stored branch name sends CONFIG to QA; with empty storage the function leaves the host
  // alone.
  expect(applyDevConfigOverrides(HostType.CONFIG, branch, hosts, '')).toBe('https://config.qa.quorvel.example');
  expect(applyDevConfigOverrides(HostType.CONFIG, createTestStorage(), hosts, '')).toBeUndefined();
  // "oops" is no JSON and counts as no override, so QA serves the drawings. A stored DATAVIZ
  // address, as in the next case, keeps QA out of the way.
  expect(applyDevConfigOverrides(HostType.DATAVIZ, branch, hosts, 'oops')).toBe('https://dataviz.qa.quorvel.example');
  expect(applyDevConfigOverrides(HostType.DATAVIZ, branch, hosts, '{"DATAVIZ":"x"}')).toBeUndefined();
});
