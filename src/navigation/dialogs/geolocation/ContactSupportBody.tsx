import { Product } from '#/config/environment/product';
import { isWeb } from '#/config/platform/platformChecks';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';

const copyGroups = {
  [Product.CASINO]: 'geoComply.errorModal.contactSupport.casino',
  [Product.RACING]: 'geoComply.errorModal.contactSupport.racing',
  [Product.SB]: 'geoComply.errorModal.contactSupport.sportsbook',
} as const;

/** Stands over the reasons that the location service gives. */
export function ContactSupportBody() {
  const { title, subHeading } = QVLocalisedString(copyGroups[useStateSelector(getCurrentProduct)]);
  return (
    <Column gap="base">
      <Text
        type="h1"
        accessibilityRole="header"
        fontSize="heading"
        fontVariation="bold"
        lineHeight={26}
        textAlign="center"
        color="copyDarkBackground"
      >
        {title}
      </Text>
      <Row contentPosition="center">
        <Icon name={isWeb ? 'mapAndCross' : 'emptyPin'} />
      </Row>
      <Text lineHeight={22} color="copyDarkBackground">
        {subHeading}
      </Text>
    </Column>
  );
}
