/*
 * Pins down which rows the menu has and in what order, by comparing their keys, and how a banner's
 * name is drawn from its picture's address.
 */
import { expect, test } from 'vitest';
import type { SportRow } from '#/store/static/staticSlice';
import { extractBannerNameFromUrl } from './AllSportsBannerImageLink';
import { buildAllSportsListContent } from './allSportsList';

/**
 * Holds just the fields these cases need, hence the cast.
 */
const sport = (eventTypeId: number) =>
  ({ rowType: 'QUICKLINK_SPORT', key: `allsport-${eventTypeId}`, eventType: { eventTypeId } }) as SportRow;
const link = (id: number) => ({ id, linkType: 'IN_APP' as const });

// An empty menu has no rows at all, not even the closing space. Headers appear only with rows
// beneath them, and separators stand between neighbours but not after the last.
test.each([
  ['nothing', [], false, [], []],
  ['a banner', [], true, [], ['banner-image', 'space-4']],
  ['one sport', [sport(1)], false, [], ['header-allsports', 'allsport-1', 'space-4']],
  [
    'sports and a link of the site',
    [sport(1), link(5), sport(2)],
    false,
    [],
    [
      'header-allsports',
      'allsport-1',
      'allsports-separator-1',
      'all sports-5',
      'allsports-separator-',
      'allsport-2',
      'space-4',
    ],
  ],
  [
    'quick links',
    [],
    false,
    [link(7), link(8)],
    ['space-3', 'header-quickLinks', 'quick links-7', 'quickLinks-separator-7', 'quick links-8', 'space-4'],
  ],
])('the menu of %s', (_name, sports, hasBanner, quickLinks, keys) => {
  expect(buildAllSportsListContent(sports, hasBanner, quickLinks).map(({ key }) => key)).toEqual(keys);
});

// The name ends at the first dot, and an address without a file name gets the fallback.
test('a banner goes by the name of its picture', () => {
  expect(extractBannerNameFromUrl('https://a.example/x/promo.banner.png')).toBe('promo');
  expect(extractBannerNameFromUrl('https://a.example/x/')).toBe('unknown');
});
