/*
 * Describes the products offered beside the sportsbook. The crossSell table is the source for both
 * uses: it holds the casino and racing details by region, and listProducts derives from it whether
 * Casino and Racing are disabled. For KY Racing is open and Casino disabled, for PA the reverse,
 * and for another region or none both are disabled.
 */
import { requiredSetting } from '#/config/settings/settings';
import type { KnownState, MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { tileOf } from '../wire/pictures.ts';

const DOMAIN = requiredSetting('USA_DOMAIN');

/**
 * The title doubles as productId, so rewording a title also changes the id. Android and iOS share
 * one link object.
 */
function createProduct(title: string, icon: string, url: string, linkType: string): MultiProductHeaderItem {
  const link = { url, linkType };
  return { title, icon, productId: title, links: { android: link, iOS: link } };
}

/**
 * The two directions of the transfer have their own hold time, icon and text: 1.5 seconds on the
 * way in, 1 second on the way back.
 */
const casino = {
  webLink: `https://pa.casino.${DOMAIN}/`,
  headerShieldIcon: true,
  nativeColorOverrides: { headerBackgroundColor: { light: '#401761' } },
  casinoGradientColors: ['#7401B7', '#2B0044'],
  transfer: {
    into: {
      holdForMs: 1_500,
      icons: [{ 'url@1x': tileOf('C', '#7401b7') }],
      footerBody: 'You’re going over to Quorvel Casino. Your balance comes with you.',
    },
    outOf: {
      holdForMs: 1_000,
      icons: [{ 'url@1x': tileOf('SB', '#005dc4') }],
      footerBody: 'You’re going back to Quorvel Sportsbook.',
    },
  },
};

/** Where the maker has more than the sportsbook. */
export const crossSell: Partial<Record<string, KnownState['crossSell']>> = {
  KY: { racing: { webLink: `https://racing.${DOMAIN}/` } },
  PA: { casino },
};

/** What the maker offers beside the sportsbook; what the region's customers can't open says so. */
export const listProducts = (region: string | undefined): MultiProductHeaderItem[] => [
  {
    ...createProduct('Casino', 'casino', `https://sportsbook.${DOMAIN}/casino`, 'IN_APP'),
    isDisabled: !crossSell[region ?? '']?.casino,
  },
  {
    ...createProduct('Racing', 'horseRacing', `https://sportsbook.${DOMAIN}/racing`, 'IN_APP'),
    isDisabled: !crossSell[region ?? '']?.racing,
  },
  createProduct('Fantasy', 'americanFootball', `https://fantasy.${DOMAIN}/`, 'EXTERNAL'),
  { ...createProduct('Jostara', 'trending', `https://jostara.${DOMAIN}/`, 'EXTERNAL'), isDisabled: true },
];
