import { requiredSetting } from '#/config/settings/settings';
import type { KnownState, MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';

const DOMAIN = requiredSetting('USA_DOMAIN');

function createProduct(title: string, icon: string, url: string, linkType: string): MultiProductHeaderItem {
  const link = { url, linkType };
  return { title, icon, productId: title, links: { android: link, iOS: link } };
}

/** Where the maker has more than the sportsbook. */
export const crossSell: Partial<Record<string, KnownState['crossSell']>> = {
  KY: { racing: { webLink: `https://racing.${DOMAIN}/` } },
  PA: { casino: { webLink: `https://pa.casino.${DOMAIN}/` } },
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
