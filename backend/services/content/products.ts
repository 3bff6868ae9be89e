import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { PRIMARY_WEB_HOST } from '#/navigation/urls/urlToInternalNavigation';

function createProduct(title: string, icon: string, url: string, linkType: string): MultiProductHeaderItem {
  const link = { url, linkType };
  return { title, icon, productId: title, links: { android: link, iOS: link } };
}

/** What the maker offers beside the sportsbook. */
export const products: readonly MultiProductHeaderItem[] = [
  createProduct('Casino', 'casino', `https://${PRIMARY_WEB_HOST}/casino`, 'IN_APP'),
  createProduct('Racing', 'horseRacing', `https://${PRIMARY_WEB_HOST}/racing`, 'IN_APP'),
  createProduct('Fantasy', 'americanFootball', 'https://fantasy.quorvel.example/', 'EXTERNAL'),
  { ...createProduct('Jostara', 'trending', 'https://jostara.quorvel.example/', 'EXTERNAL'), isDisabled: true },
];
