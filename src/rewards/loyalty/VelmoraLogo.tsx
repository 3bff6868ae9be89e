/*
 * Offers a logo in four forms, each a component without props that can be used directly as a tag.
 * They share one fill and differ in which icons they draw and at what size.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';

const fill = 'copyDarkBackground';

/** The programme's mark and its name, for dark grounds. */
export const VelmoraLogo = {
  LOGO_ONLY_LARGE: () => <Icon name="VelmoraStandaloneLogo" size={72} fill={fill} />,
  // No size is given, so Icon decides it.
  COPY_ONLY_STANDARD: () => <Icon name="VelmoraStandaloneText" fill={fill} />,
  LOGO_AND_COPY_STANDARD: () => (
    <Row alignChildren="center" gap="smaller">
      <Icon name="VelmoraStandaloneLogo" size={24} fill={fill} />
      <Icon name="VelmoraStandaloneText" width={84} height={14} fill={fill} />
    </Row>
  ),
  COPY_ONLY_CONDENSED: () => <Icon name="VelmoraCondensedBannerLogo" width={72} height={12} fill={fill} />,
};
