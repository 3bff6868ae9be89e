/*
 * Draws a heading and a line of text whose wording depends on the product that the customer is in.
 */
import { Product } from '#/config/environment/product';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { LocationErrorHeading } from './LocationErrorHeading';

/**
 * Each key leads to a group of texts, not to a single one: for racing, the racing group gives both
 * title and subHeading. The const assertion keeps the keys as literal types instead of plain
 * strings.
 */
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
      <LocationErrorHeading title={title} webIcon="mapAndCross" />
      <Text lineHeight={22} color="copyDarkBackground">
        {subHeading}
      </Text>
    </Column>
  );
}
