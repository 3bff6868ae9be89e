/*
 * Draws the centred message for a betslip without selections, an icon over a title and a line of
 * copy; it reads no state, so its parent decides when it appears.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

export const EmptyBetslip = () => (
  <Column fill contentPosition="center" alignChildren="center" gap="small" backgroundColor="screen">
    <Icon name="emptyStateCoupons" size={120} />
    <Text fontSize="title">{QVLocalisedString('emptyBetSlip.straights.title')}</Text>
    <Text color="subCopy">{QVLocalisedString('emptyBetSlip.straights.subtitle')}</Text>
  </Column>
);
