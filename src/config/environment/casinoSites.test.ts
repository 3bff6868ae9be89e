import { expect, test } from 'vitest';
import { isTrustedAddress } from '../urls/trustedAddress';
import { getGameUrl, getLobbyBaseUrl } from './casinoSites';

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
