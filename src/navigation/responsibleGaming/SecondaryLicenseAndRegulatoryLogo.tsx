/*
 * Draws the second authority's logo from the static configuration, in the variant for the current
 * theme, and opens the configured address when it is pressed.
 */
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { getImageAspectRatio } from '#/design-system/shared/page/getImageAspectRatio';

/**
 * Undefined while the static configuration or its logos are missing; the component then draws
 * nothing.
 */
export const useGetSecondaryLicenseAndRegulatoryLogo = () =>
  useConfig().config.static?.stateLogos?.secondaryLicenseAndRegulatoryLogo;

/** The logo of a region's second authority, which opens the authority's page. */
export function SecondaryLicenseAndRegulatoryLogo({ iconHeight }: { iconHeight: number }) {
  const logo = useGetSecondaryLicenseAndRegulatoryLogo();
  const isDark = useStyleTheme().type === SportsbookThemeMode.DARK;
  // The key follows the theme itself: a dark theme takes `dark`. In `ResponsibleGamingLogo` the
  // caller names the variant instead, and `dark` there is for light grounds.
  const image = logo?.imageEntity?.[isDark ? 'dark' : 'light'];
  if (!image) return null;
  const { href } = logo;
  const title = QVLocalisedString('footer.licenceRegulation');
  return (
    <Row contentPosition="center" flexWrap="wrap" marginBottom="base">
      <Touchable
        marginLeft="siblingSpace"
        accessibilityRole="link"
        accessibilityLabel={title}
        onInteraction={() => {
          // The address is optional: without one the logo is still drawn, and a press does
          // nothing. Nothing waits for the opening to finish.
          if (href) void openExternalUrl(href);
        }}
      >
        <Image src={image['url@1x']} alt={title} resizeMode="contain" style={getImageAspectRatio(image, iconHeight)} />
      </Touchable>
    </Row>
  );
}
