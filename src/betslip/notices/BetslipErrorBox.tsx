import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Tells the customer what keeps their bets from being placed. */
export const BetslipErrorBox = ({ text }: { text: string }) => (
  <Row
    alignChildren="center"
    gap="siblingSpace"
    paddingX="screenEdge"
    paddingY="siblingSpace"
    backgroundColor="warningSubtle"
    accessibilityRole="alert"
  >
    <Icon name="warning" size={17} fill="contentWarning" />
    <Text shrink fontSize="smallcopy">
      {text}
    </Text>
  </Row>
);
