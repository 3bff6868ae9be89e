import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Link } from '../links/Link';
import { useGetResponsibleGamingLogo } from '../responsibleGaming/ResponsibleGamingLogo';
import { useGetPartnerLogo, useShouldShowCompactLogo, useShouldShowHeaderRGLogo } from './headerLogos';

const LOGO_HEIGHT = 24;

/** The brand's logo, which leads home, and those that the region asks for. */
export function Logos() {
  const isCompact = useShouldShowCompactLogo();
  const showsGamingLogo = useShouldShowHeaderRGLogo();
  const partnerLogo = useGetPartnerLogo();
  const gamingLogo = useGetResponsibleGamingLogo();
  return (
    <Row alignChildren="center" gap="siblingSpace" marginX="siblingSpace">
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
          style={{ height: LOGO_HEIGHT }}
          resizeMode="contain"
        />
      )}
      {showsGamingLogo && gamingLogo?.imageEntity?.dark && (
        <Image
          imageEntity={gamingLogo.imageEntity.dark}
          accessibilityLabel={QVLocalisedString('app.responsibleGamingLogo.alt')}
          style={{ height: LOGO_HEIGHT }}
          resizeMode="contain"
        />
      )}
    </Row>
  );
}
