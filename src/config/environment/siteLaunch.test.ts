import { expect, test } from 'vitest';
import { readSiteLaunch } from './siteLaunch';

const search = '?runtimeEnv=DEVSTACK&devstackName=evil.example/&clientId=evil&region=PA&country=CA&launchUrl=/deposit';

test.each([
  ['sportsbook.quorvel.example', { runtimeEnv: 'PROD', country: 'US' }],
  ['pa.sportsbook.quorvel.example', { runtimeEnv: 'PROD', country: 'US' }],
  ['sportsbook.canada.quorvel.example', { runtimeEnv: 'PROD', country: 'CA' }],
  ['sportsbook.cert.canada.quorvel.example', { runtimeEnv: 'CERT', country: 'CA' }],
  ['sportsbook.qa.quorvel.example', { runtimeEnv: 'QA', country: 'US' }],
  ['sportsbook-ada.devstack.quorvel.example', { runtimeEnv: 'DEVSTACK', devstackName: 'ada', country: 'US' }],
  ['localhost.evil.example', { runtimeEnv: 'PROD', country: 'US' }],
])('%s says itself which services it asks, whatever its link brings', (hostname, properties) => {
  expect(readSiteLaunch({ hostname, search })).toEqual({ ...properties, clientId: 'dummy-web-client' });
});

test.each(['localhost', '127.0.0.1', '[::1]'])('on %s a developer chooses', (hostname) => {
  expect(readSiteLaunch({ hostname, search: '' })).toEqual({ runtimeEnv: 'LOCAL_MOCKS' });
  expect(readSiteLaunch({ hostname, search: '?region=PA' })).toEqual({ runtimeEnv: 'LOCAL_MOCKS', region: 'PA' });
});
