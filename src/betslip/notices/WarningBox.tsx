import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface WarningBoxProps {
  text: string;
  icon?: IconName;
  /** On the ground of errors. */
  isError?: boolean;
  /** Of what has been so since the screen opened: a screen reader comes to it in its turn. */
  isOldNews?: boolean;
  /** Among other things, not from edge to edge. */
  isRounded?: boolean;
  /** What the customer can do about it. */
  action?: { text: string; onPress(): void };
}

/** Says what keeps some bets from being placed, beside these bets. */
export const WarningBox = ({
  text,
  icon = 'warningDiamond',
  isError = false,
  isRounded = false,
  isOldNews = false,
  action,
}: WarningBoxProps) => (
  <Row
    alignChildren="center"
    gap="small"
    paddingX="screenEdge"
    paddingY="siblingSpace"
    borderRadius={isRounded ? 'default' : 0}
    backgroundColor={isError ? 'errorBanner' : 'warningSubtle'}
    accessibilityRole={isOldNews ? undefined : 'alert'}
  >
    <Icon name={icon} size={15} fill={isError ? 'copyDarkBackground' : 'alert'} />
    <Text shrink fontSize="smallcopy" color={isError ? 'copyDarkBackground' : 'heading'}>
      {text}
    </Text>
    {action && (
      <Touchable
        minHeight={28}
        hitSlop={8}
        contentPosition="center"
        accessibilityRole="button"
        onInteraction={action.onPress}
      >
        <Text fontSize="smallcopy" fontVariation="bold" color="link">
          {action.text}
        </Text>
      </Touchable>
    )}
  </Row>
);
