/*
 * Draws the configured banner as a picture that is also a link, and logs a press under the name of
 * the picture. The configuration supplies the picture, its label and the destination, from which
 * the quick link is made. A picture that fails to load takes the whole banner away, so that no
 * empty link is left behind.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { SupportedLinkTypes } from '#/store/static/linkTypes';

/**
 * From "x/promo.banner.png" the last part is "promo.banner.png" and the name "promo", as it ends
 * at the first dot. A path that ends in a slash leaves an empty name, which is why || is used
 * here: ?? would let it through.
 */
export const extractBannerNameFromUrl = (url: string) => url.split('/').at(-1)?.split('.')[0] || 'unknown';

/** The picture over the menu that the configuration of the region names. */
export function AllSportsBannerImageLink() {
  const { analytics } = useDependencies();
  const banner = useConfig().config.static?.allSportsBanner;
  const [hasFailed, setHasFailed] = useState(false);
  const { imageUrl = '', accessibilityLabel, actionUrl = '' } = banner ?? {};
  const quickLink = useQuickLinkCreator({
    id: 101,
    linkType: SupportedLinkTypes.IN_APP,
    linkIdentifier: { url: actionUrl, options: { title: accessibilityLabel } },
  });
  // Stands below the hooks, which have to run in the same order on every render. hasFailed is
  // never set back, so after a failure the banner stays away until the component is mounted anew,
  // even if the address of the picture changes.
  if (!imageUrl || hasFailed) return null;
  const logPress = () =>
    analytics.log(EventNames.BANNER_LINK_CLICKED, {
      bannerName: extractBannerNameFromUrl(imageUrl),
      bannerType: 'hero_banner',
      module: 'hero_banner',
      linkType: 'image',
      linkText: 'image',
      linkUrl: actionUrl,
      pageName: 'all_sports',
    });
  return (
    <Column alignChildren="center" marginX="small" marginY="siblingSpace">
      <QuickLink
        quickLink={quickLink}
        width="100%"
        alignChildren="center"
        accessibilityLabel={accessibilityLabel}
        analyticsHandler={logPress}
      >
        <Image
          src={imageUrl}
          alt={accessibilityLabel}
          resizeMode="contain"
          style={{ width: '100%', maxWidth: 375, height: 128 }}
          onError={() => setHasFailed(true)}
        />
      </QuickLink>
    </Column>
  );
}
