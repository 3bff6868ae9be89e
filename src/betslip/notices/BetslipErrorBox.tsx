/*
 * Renders a row with an icon and a text on the warning background, announced to screen readers by
 * its alert role; it keeps no state and leaves it to the caller whether there is something to
 * show.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BetslipErrorBoxProps {
  text: string;
  /**
   * Falls back to 'warning' when left out.
   */
  icon?: IconName;
}

/** Tells the customer what keeps their bets from being placed. */
export const BetslipErrorBox = ({ text, icon = 'warning' }: BetslipErrorBoxProps) => (
  <Row
    alignChildren="center"
    gap="siblingSpace"
    paddingX="screenEdge"
    paddingY="siblingSpace"
    backgroundColor="warningSubtle"
    accessibilityRole="alert"
  >
    <Icon name={icon} size={17} fill="contentWarning" />
    <Text shrink fontSize="smallcopy">
      {text}
    </Text>
  </Row>
);
