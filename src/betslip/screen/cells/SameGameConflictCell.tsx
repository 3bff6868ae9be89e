import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Heads selections of one game that exclude each other. */
export const SameGameConflictCell = () => (
  <Row backgroundColor="warningSubtle" alignChildren="center" gap="small" paddingX="screenEdge" paddingY="base">
    <Icon name="warningDiamond" size={15} fill="copy" />
    <Text fill color="copy">
      {QVLocalisedString('betSlipContainer.sameGameParlay.conflict.error2')}
    </Text>
  </Row>
);
