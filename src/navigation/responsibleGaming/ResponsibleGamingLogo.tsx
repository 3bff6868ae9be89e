/*
 * Finds the region's logo in the static configuration or in the store, as a flag decides, and
 * draws it as a link to the responsible gaming page. The picture is scaled to the height asked
 * for; without a picture there is no link either.
 */
import { Flag } from '#/config/flags';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { getResponsibleGamingLogo } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { Image } from '#/design-system/sportsbook/images/Image';
import { getImageAspectRatio } from '#/design-system/shared/page/getImageAspectRatio';
import { Link, type LinkProps } from '../links/Link';

/**
 * Other link props pass through, but `route` and `title` are set after them and can't be replaced
 * by a caller.
 */
interface ResponsibleGamingLogoProps extends Omit<LinkProps, 'color'> {
  /** "dark" for light grounds. */
  color?: 'dark' | 'light';
  /** The width follows from it. */
  iconHeight: number;
}

/**
 * Both sources are read on each call, since hooks must not be conditional. There is no falling
 * back: with the flag on and no `rgLogo` configured, a logo in the store is not used.
 */
export function useGetResponsibleGamingLogo() {
  const isInConfig = useFeatureFlag(Flag.ZEP_ENABLE_RG_LOGO_SPORTSBOOK_CONFIG);
  const { config } = useConfig();
  const storedLogo = useStateSelector(getResponsibleGamingLogo);
  return isInConfig ? config.static?.stateLogos?.rgLogo : storedLogo;
}

/** The region's logo of responsible gaming, which opens the page on it. */
export function ResponsibleGamingLogo({ color, iconHeight, testID, ...props }: ResponsibleGamingLogoProps) {
  // Leaving out `color` gives the light picture. An emptied logo, `{}`, ends the chain in
  // undefined.
  const image = useGetResponsibleGamingLogo()?.imageEntity?.[color === 'dark' ? 'dark' : 'light'];
  if (!image) return null;
  const title = QVLocalisedString('app.responsibleGamingLogo.alt');
  return (
    <Link
      borderRadius="default"
      accessibilityRole="link"
      accessibilityLabel={title}
      hitSlop={8}
      {...props}
      route={RouteNames.RESPONSIBLE_GAMING}
      title={title}
    >
      <Image
        src={image['url@1x']}
        alt={title}
        resizeMode="contain"
        testID={testID}
        style={{ ...getImageAspectRatio(image, iconHeight), maxWidth: '100%' }}
      />
    </Link>
  );
}
