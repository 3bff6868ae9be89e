import { RouteNames } from '#/config/routes/routeNames';
import { getImageAspectRatio } from '#/design-system/shared/page/getImageAspectRatio';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Link } from '../links/Link';
import { ResponsibleGamingLogo } from '../responsibleGaming/ResponsibleGamingLogo';
import { useGetPartnerLogo, useShouldShowCompactLogo, useShouldShowHeaderRGLogo } from './headerLogos';

const LOGO_HEIGHT = 24;

/** The brand's logo, which leads home, and those that the region asks for. */
export function Logos() {
  const isCompact = useShouldShowCompactLogo();
  const showsGamingLogo = useShouldShowHeaderRGLogo();
  const partnerLogo = useGetPartnerLogo();
  return (
    <Row shrink alignChildren="center" gap="siblingSpace" marginX="siblingSpace">
      <Link
        route={RouteNames.HOME}
        effect="opacity"
        accessibilityLabel={QVLocalisedString('accessibility.header.quorvelLogo')}
      >
        <Icon name={isCompact ? 'appIcon' : 'sbLogo'} height={LOGO_HEIGHT} fill="copyDarkBackground" />
      </Link>
      {partnerLogo && (
        <Image
          imageEntity={partnerLogo}
          accessibilityLabel={QVLocalisedString('accessibility.header.partnerLogo')}
          // Where the header is too narrow, the logos get smaller: the buttons to log in and to join stay.
          style={{ ...getImageAspectRatio(partnerLogo, LOGO_HEIGHT), flexShrink: 1 }}
          resizeMode="contain"
        />
      )}
      {showsGamingLogo && <ResponsibleGamingLogo shrink color="light" iconHeight={LOGO_HEIGHT} />}
    </Row>
  );
}
