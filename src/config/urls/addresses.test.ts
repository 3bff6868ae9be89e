import { expect, test } from 'vitest';
import { appendQuery } from './appendQuery';
import { formatAddress, parseAddress } from './parseAddress';
import { isTrustedAddress } from './trustedAddress';

test.each([
  'https://quorvel.example',
  'HTTPS://Quorvel.example:443/a/b?c=d?e#f?g',
  'http://quorvel.example:8080?next=/live',
  'https://quorvel.example?#',
  'https://quorvel.example@evil.example/',
  'https://a:b@quorvel.example@evil.example:81/x@quorvel.example',
  'https://evil.example\\@quorvel.example/',
  'https://evil.example#@quorvel.example/',
  'https://evil.example?@quorvel.example/',
  'https:evil.example/x',
  'https:/\\/evil.example/x',
  ' \u0001https://ev\til.exa\nmple/x ',
  'https://[::1]:80/x',
  'sportsbook://live/now?tab=a',
  'mailto:help@quorvel.example?subject=a',
  'javascript:alert(1)//quorvel.example',
])('%j has the same parts as in a browser', (text) => {
  const { protocol, host, hostname, pathname, search, hash } = new URL(text);
  expect(parseAddress(text)).toEqual({ protocol, host, hostname, pathname, search, hash });
});

test.each(['', '/live', '//evil.example/x', 'https://', 'https://a b.example/', 'https://quorvel.example:99999/'])(
  '%j is no complete address',
  (text) => {
    expect(URL.canParse(text)).toBe(false);
    expect(parseAddress(text)).toBeUndefined();
  },
);

test('an address is put together again as it was', () => {
  const addresses = ['https://quorvel.example:81/a?b=c#d', 'mailto:help@quorvel.example', 'sportsbook://live/now'];
  for (const address of addresses) expect(formatAddress(parseAddress(address)!)).toBe(address);
});

test.each([
  ['https://quorvel.example/x', true],
  ['https://nj.account.quorvel.example', true],
  ['/account/limits', true],
  ['http://quorvel.example/x', false],
  ['https://quorvel.example.evil.example/', false],
  ['https://evilquorvel.example/', false],
  ['https://quorvel.example@evil.example/', false],
  ['https://evil.example\\@quorvel.example/', false],
  ['https://evil.example/https://quorvel.example/', false],
  // A browser reads these as other hosts than they look: "。" is a dot, "%2f" ends nothing.
  ['https://evil.example%2f.quorvel.example/', false],
  ['https://evil。example/', false],
  ['//evil.example/x', false],
  ['/\\evil.example/x', false],
  ['\t/\n/evil.example', false],
  ['java\nscript:alert(1)', false],
  ['http://127.0.0.1:8080/x', false],
])('a page at %j gets the session: %s', (address, isTrusted) => {
  expect(isTrustedAddress(address, 'PROD')).toBe(isTrusted);
});

test.each([
  ['/limits', '/limits?tab=a%20b'],
  ['/limits?tab=c&x=?', '/limits?tab=c&x=?'],
  ['https://quorvel.example/limits?x=1#stake?', 'https://quorvel.example/limits?x=1&tab=a%20b#stake?'],
])('%s gets its parameter where a server sees it', (address, complete) => {
  expect(appendQuery(address, { tab: 'a b', none: undefined })).toBe(complete);
});
