/*
 * Draws one condition as a bullet, its text and an optional "see more" link. The bullet sits in a
 * box as high as one line of text, so it stays beside the first line when the text wraps. The link
 * keeps to the bottom, next to the last line, and its touch area reaches beyond its edges.
 */
import { roomForText } from '#/config/theme/textScale';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

// The rows are lower than a thumb.
const seeMoreSlop = { top: 14, bottom: 14, left: 8, right: 8 };

interface RewardsCardRestrictionProps {
  text: string;
  /**
   * Given apart from the text, because RewardsCardContent passes a shortened text but builds this
   * from the whole restriction.
   */
  accessibilityLabel?: string;
  /**
   * Limits the lines drawn. RewardsCardContent uses the same number to shorten the text
   * beforehand, so the two must stay in step.
   */
  numberOfLines?: number;
  /** Leads to what this row has no room for. */
  handleSeeMoreInteraction?(): void;
}

/** One condition of a reward. */
export const RewardsCardRestriction = ({
  text,
  accessibilityLabel,
  numberOfLines,
  handleSeeMoreInteraction,
}: RewardsCardRestrictionProps) => (
  <Row gap="siblingSpace">
    <Row height={roomForText(16)} alignChildren="center">
      <Icon name="bullet" size={4} fill="contentStrong" />
    </Row>
    <Text
      shrink
      fontSize="smallcopy"
      lineHeight={16}
      numberOfLines={numberOfLines}
      accessibilityLabel={accessibilityLabel}
    >
      {text}
    </Text>
    {handleSeeMoreInteraction && (
      <Touchable
        alignSelf="end"
        hitSlop={seeMoreSlop}
        accessibilityRole="button"
        onInteraction={handleSeeMoreInteraction}
      >
        <Text fontSize="smallcopy" lineHeight={16} color="link" numberOfLines={1}>
          {QVLocalisedString('generosity.rewardCard.body.seeMore')}
        </Text>
      </Touchable>
    )}
  </Row>
);
