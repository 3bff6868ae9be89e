import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

/** In place of a card that has nothing to show. In a list of cards it is left out instead. */
export const CardFullError = () => (
  <Column marginY="screenEdge" alignChildren="center">
    <Icon name="emptyStateCoupons" />
    <Text fontSize="title" color="heading" paddingTop="base" textAlign="center">
      {QVLocalisedString('obp.cardError.fullError.title')}
    </Text>
    <Text color="copy" marginTop="smaller" textAlign="center">
      {QVLocalisedString('obp.cardError.fullError.subtitle')}
    </Text>
  </Column>
);
