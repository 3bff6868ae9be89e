import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Says that the service took only some of the bets. */
export const UnplacedBets = ({ count }: { count: number }) => (
  <Row
    accessibilityRole="alert"
    paddingX="screenEdge"
    paddingY="small"
    gap="siblingSpace"
    alignChildren="center"
    backgroundColor="warningSubtle"
  >
    <Icon name="warning" size={17} fill="contentWarning" />
    <Text fill color="copy" fontVariation="bold">
      {QVLocalisedString(
        { quantity: count, one: 'betReceipt.header.notPlaced.one', other: 'betReceipt.header.notPlaced.other' },
        { quantity: count },
      )}
    </Text>
  </Row>
);
