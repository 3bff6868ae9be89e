import { expect, test } from 'vitest';
import { isTrustedAddress } from '../urls/trustedAddress';
import { getApiBaseUrl, getGameUrl, getLauncherBaseUrl, getLobbyBaseUrl } from './casinoSites';
import type { EnvironmentFlag } from './hostTypes';

test.each([
  ['NJ', 'PROD', 'casino.quorvel.example'],
  ['MR', 'STAGING', 'casino.ashkaro.example'],
  ['ON', 'PROD', 'casino.canada.quorvel.example'],
  ['CT', 'QA', 'casino.cert.ashkaro.example'],
  ['PA', 'DEVSTACK', 'devstack-alpha.casino.quorvel.example'],
] as const)('customers in %s (%s) play on a casino that may know their session', (region, target, host) => {
  const place = { region, runtimeEnv: { target, devstackName: 'alpha' } };
  expect(getLobbyBaseUrl(place)).toBe(`https://${host}`);
  expect(getGameUrl(place, 'lucky wheel')).toBe(`https://launcher.${host}/lucky%20wheel`);
  expect(isTrustedAddress(getLobbyBaseUrl(place), target)).toBe(true);
});

test('Ontario is tested on a launcher of its own; a developer’s casino knows no jackpots', () => {
  const place = (region: string, target: EnvironmentFlag) => ({ region, runtimeEnv: { target } });
  const launcher = getLauncherBaseUrl(place('ON', 'CERT'));
  expect(launcher).not.toContain('launcher');
  expect(isTrustedAddress(launcher, 'CERT')).toBe(true);
  expect([place('ON', 'PROD'), place('MR', 'QA'), place('NJ', 'DEVSTACK')].map(getApiBaseUrl)).toEqual([
    'https://on.casino-api.canada.quorvel.example',
    'https://mr.casino-api.cert.quorvel.example',
    undefined,
  ]);
});
