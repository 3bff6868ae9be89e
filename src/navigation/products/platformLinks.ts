import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { EventCategories } from '#/analytics/catalogue/vocabulary';
import { isAndroidDevice, isIOSDevice } from '#/config/platform/platformChecks';
import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';

export interface PlatformURLInfo {
  url: string;
  linkType: string;
}

/** A product's address on this device; nothing when it has none there. */
export function getPlatformURLInfo(links: MultiProductHeaderItem['links']): PlatformURLInfo | undefined {
  if (isAndroidDevice) return links?.android;
  if (isIOSDevice) return links?.iOS;
  throw new Error('Error has occurred inside Platform URL - No link matches for current OS');
}

export const onProductSelection = (
  analytics: Pick<Analytics, 'log'>,
  title: string,
  { url, linkType }: PlatformURLInfo,
  module: string,
) =>
  analytics.log(EventNames.NAVIGATED_TO, {
    eventLabel: `${title}:${linkType}`,
    eventCategory: EventCategories.NAVIGATION,
    module,
    destinationUrl: url,
    abEvent: 'multi_product_header:product_click',
  });
