/*
 * Draws the title and the line below it for the customer's promotions; the title is announced as a
 * header to screen readers.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

export const YourPromotionsHeader = () => (
  <Column gap="smallest">
    <Text fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header">
      {QVLocalisedString('generosity.promotionsHub.yourPromotions')}
    </Text>
    <Text color="subCopy">{QVLocalisedString('generosity.promotionsHub.cta')}</Text>
  </Column>
);
