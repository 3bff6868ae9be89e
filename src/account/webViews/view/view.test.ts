/*
 * Checks which addresses a web view trusts, how the account's domain is built, and how a page's
 * user agent and token are put and read. The trust table drives URIProcessor with a bare store and
 * one allowed host. The second test calls the pure helpers directly.
 */
import { expect, test } from 'vitest';
import type { AppStore } from '#/store/storeTypes';
import { getAccountDomain } from './accountDomain';
import { getAuthProduct } from './getAuthProduct';
import { URIProcessor } from './URIProcessor';
import { _userAgentFormatter } from './userAgentFormatter';

/**
 * Only the current product is given, which is what a path without a host falls back on: '/account'
 * in NJ belongs to sportsbook.
 */
const store = { getState: () => ({ appState: { currentProduct: 'SB' } }) } as unknown as AppStore;
const sportsbook = { product: 'sportsbook', region: 'nj' };

// A path or an empty address counts as the app's own, but '//' and '/\' lead to another host.
// Subdomains of the allowed host pass, a name merely ending in its letters does not, and http is
// refused.
test.each([
  ['/account', 'NJ', true, sportsbook],
  ['', 'NJ', true, sportsbook],
  ['https://ACCOUNT.NJ.sportsbook.quorvel.example/x', 'NJ', true, sportsbook],
  ['https://account.racing.quorvel.example', 'NJ', true, { product: 'racing', region: 'nj' }],
  ['https://account.nj.casino.quorvel.example', 'nj', true, { product: 'casino', region: 'nj', brand: 'quorvel' }],
  ['https://account.nj.casino.quorvel.example', 'CT', true, { product: 'casino', region: 'ct', brand: 'ashkaro' }],
  ['https://quorvel.example/help', 'NJ', true, undefined],
  ['https://notquorvel.example', 'NJ', false, undefined],
  ['http://account.nj.sportsbook.quorvel.example', 'NJ', false, undefined],
  ['//evil.example/account', 'NJ', false, undefined],
  ['/\\evil.example/account', 'NJ', false, undefined],
])('%s in %s: trusted %s, of %o', (uri, region, isTrusted, appDomain) => {
  const page = new URIProcessor(uri, region, store, 'PROD', ['quorvel.example']);
  expect([page.isTrusted, page.shouldOpenExternally()]).toEqual([isTrusted, !isTrusted]);
  expect(page.getAccountDomain()).toEqual(appDomain);
});

test('pages and bridge learn product, region and app in their own words', () => {
  expect([getAccountDomain('CASINO', 'MR'), getAccountDomain('SB', 'MR')]).toEqual(['ashkaroCasino', 'sportsbook']);
  expect(_userAgentFormatter('NJ', '2.0-RC', false, true)).toBe(
    'AppInfo (appDomain/sportsbook; brand/quorvel; region/nj; version/2.0-rc; platform/android)',
  );
  // The claims sit in the middle of three parts, as in a JWT. An empty prd gives null, just like a
  // missing one.
  const token = (claims: object) => `x.${btoa(JSON.stringify(claims))}.x`;
  const products = [token({ prd: 'SB' }), token({}), token({ prd: '' }), 'no token', '', undefined].map(getAuthProduct);
  expect(products).toEqual(['SB', null, null, null, null, null]);
});
