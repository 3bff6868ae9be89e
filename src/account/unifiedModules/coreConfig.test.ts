/*
 * Checks, target by target, which environment the core modules get and which one native libraries
 * get. Both results are computed from the same inputs in each row, so the table shows where the
 * two mappings part: in the country, in the local mocks and in the shape of a proxied environment.
 * The region is always 'NJ'.
 */
import { expect, test } from 'vitest';
import { EnvironmentFlag, HostType } from '#/config/environment/hostTypes';
import { getCoreConfig, mapSdkEnvironment } from './getCoreConfig';

const getHost = (host: string) => `https://${host.toLowerCase()}.example`;
/**
 * The state's placeholder stands here twice on purpose: replacing by a text pattern changes the
 * first occurrence alone, which is why the expected address still ends in {STATE}.
 */
const proxied = {
  useProxy: 'true',
  webHosts: {
    [HostType.ACCOUNT_API]: 'https://proxy.example/{ENV}/{STATE}/{STATE}',
    [HostType.ACCOUNT_WEB]: 'https://web.example',
  },
};

// Columns: target, extra launch properties, environment for the core modules, environment for the
// native libraries. ACCTEST with 'CA' shows that the fallback carries no country, and the last row
// that a proxy outweighs even PROD.
test.each([
  [EnvironmentFlag.PROD, {}, { type: 'prod', country: 'us' }, { type: 'prod' }],
  [EnvironmentFlag.STAGING, { country: 'CA' }, { type: 'prod', country: 'ca' }, { type: 'prod' }],
  [EnvironmentFlag.CERT, {}, { type: 'cert', country: 'us' }, { type: 'cert' }],
  [EnvironmentFlag.QA, { country: 'CA' }, { type: 'qa', country: 'ca' }, { type: 'qa' }],
  [EnvironmentFlag.ACCTEST, { country: 'CA' }, { type: 'qa' }, { type: 'qa' }],
  [EnvironmentFlag.DEVSTACK, {}, { type: 'devStack', name: 'mine' }, { type: 'devStack', name: 'mine' }],
  [
    EnvironmentFlag.VESKO_LOCAL_MOCKS,
    {},
    { type: 'custom', api: 'https://account_api.example', web: 'https://account_web.example' },
    { type: 'qa' },
  ],
  [
    EnvironmentFlag.PROD,
    proxied,
    { type: 'custom', api: 'https://proxy.example/PROD/NJ/{STATE}', web: 'https://web.example' },
    { type: 'https://proxy.example/PROD/NJ/{STATE}' },
  ],
])('on %s with %o the core modules talk to %o', (target, runtimeConfig, core, sdk) => {
  const runtimeEnv = { target, devstackName: 'mine', getHost };
  const config = {
    runtimeConfig: { ...runtimeConfig, clientId: 'client' },
    version: { appVersion: '2', buildVersion: '' },
  };
  // The region is lower-cased for the app domain, while the proxy address above keeps 'NJ' as it
  // was given.
  expect(getCoreConfig({ config, launchRegion: 'NJ', runtimeEnv })).toEqual({
    appDomain: { product: 'sportsbook', region: 'nj' },
    clientAuthToken: 'client',
    environment: core,
    version: '2',
  });
  expect(mapSdkEnvironment(runtimeEnv, 'NJ', config.runtimeConfig)).toEqual(sdk);
});
