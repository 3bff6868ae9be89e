/*
 * Checks the text of shared links: the order of the selections, the host that flags and country
 * lead to, and the numbers of the hash.
 */
import { expect, test } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { buildShareableUrl, getMarketHash, shareHashCode } from './shareLink';

const first = { marketId: '7.1', externalMarketId: '1.20', selectionId: 7 };
const second = { marketId: '7.2', externalMarketId: '1.23', selectionId: 5 };

test('a link names the selections in one order, whoever shares them', () => {
  createTestFlags({ [Flag.MIRTAL_ENABLE_WEB_REGION_SELECTOR]: true, [Flag.MIRTAL_ENABLE_NEW_SHARE_LINKS]: true });
  // Handed over in reverse: "1.20-7" sorts before "1.23-5" as text, so `first` takes index 0
  // either way.
  const { url, shareBetId, marketHash } = buildShareableUrl('ann', [second, first], 'US');
  expect(marketHash).toBe(getMarketHash([first, second]));
  expect(shareBetId).toBe(`ann_${marketHash}`);
  expect(decodeURI(url)).toBe(
    'https://sportsbook.quorvel.example/add-to-betslip' +
      `?marketId[0]=1.20&selectionId[0]=7&marketId[1]=1.23&selectionId[1]=5&shareBetId=${shareBetId}`,
  );
  // decodeURI leaves a bare bracket alone, so only this line shows that it went out as "%5B".
  expect(url).not.toContain('[');
});

test('without the new links the account site of the country leads on', () => {
  // The short host needs both flags; with this one alone the account host stays.
  createTestFlags({ [Flag.MIRTAL_ENABLE_NEW_SHARE_LINKS]: true });
  const { url } = buildShareableUrl('ann', [first], 'CA');
  expect(url).toMatch(/^https:\/\/account\.sportsbook\.canada\.quorvel\.example\/sportsbook\/add-to-betslip\?/);
});

test('the hash stays what other versions of the app make of the same text', () => {
  // "abc" goes 97, then 97 * 31 + 98 = 3105, then 3105 * 31 + 99 = 96354.
  expect(['', 'abc', 'marketId[0]=1.20'].map(shareHashCode)).toEqual(['0', '96354', expect.stringMatching(/^-?\d+$/)]);
  // Beyond 31 bits it turns negative: "polygenelubricants" is the smallest number there is.
  expect(shareHashCode('polygenelubricants')).toBe('-2147483648');
});
