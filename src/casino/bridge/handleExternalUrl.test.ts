import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestFlags } from '#/config/flags/testFlags';
import { handleExternalUrl } from './handleExternalUrl';

const site = 'https://sportsbook.quorvel.example';
const page = (uri: string, options = {}) => ['account-webview', { uri, shouldNotRedirect: true }, options];

function open(webViewUrl: string | undefined, shouldReplaceRoute = false, hasOwnPages = false) {
  const navigate = vi.fn();
  const openURL = vi.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  const internalNavigationForUrl = (url: string) =>
    url.startsWith(site) ? { name: 'support', params: { id: 1, product: 'SB' }, path: '' } : null;
  const router = { router: { navigate }, internalNavigationForUrl } as unknown as Dependencies['router'];
  const featureFlags = createTestFlags({ FERNOS_ENABLE_SUPPORT_AND_TERMS: hasOwnPages });
  handleExternalUrl({ webViewUrl, shouldReplaceRoute }, { router, featureFlags });
  return [...navigate.mock.calls, ...openURL.mock.calls];
}

test.each([
  ['https://casino.quorvel.example/rules', page('https://casino.quorvel.example/rules')],
  ['/help', page('/help')],
  [`${site}/support`, page(`${site}/support`)],
  [
    'https://refer.casino.quorvel.example/?a=%20b&xsell=0#top',
    page('https://refer.casino.quorvel.example/?a=%20b&xsell=1#top'),
  ],
  ['https://casino.quorvel.example/terms', ['https://casino.quorvel.example/terms']],
  ['mailto:help@quorvel.example', ['mailto:help@quorvel.example']],
])('a casino view leads to %s', (url, expected) => {
  expect(open(url)).toEqual([expected]);
});

test('an own page opens as such, for the casino; what is no page opens nothing', () => {
  expect(open(`${site}/support`, true, true)).toEqual([['support', { id: 1, product: 'CASINO' }]]);
  expect(open('/help', true)).toEqual([page('/help', { replace: true })]);
  vi.spyOn(console, 'warn').mockReturnValue();
  for (const nothing of [undefined, '', 'intent://evil', 'javascript:alert(1)']) expect(open(nothing)).toEqual([]);
});
