/*
 * Turns restrictions into a flat list of ticked rows without a wrapper, so the spacing between
 * rows is left to the parent's layout.
 */
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ReadableRestriction } from '../model/rewardKinds';

/**
 * A ready text wins; otherwise the limits that exist are joined, so "Min 2" and "Max 5" give "Min
 * 2, Max 5" and a lone limit has no comma.
 */
const textOfRestriction = ({ text, minText, maxText }: ReadableRestriction) =>
  text ?? [minText, maxText].filter(Boolean).join(', ');

/** What a reward can be used for, a line for each condition. */
export const RewardConditions = ({ restrictions }: { restrictions: readonly ReadableRestriction[] }) =>
  restrictions.map((restriction, index) => {
    // Worked out once, so the visible row and its spoken label cannot differ.
    const text = textOfRestriction(restriction);
    return (
      <Row
        key={`${index}-${restriction.type}`}
        gap="siblingSpace"
        accessible
        accessibilityLabel={QVLocalisedString('generosity.rewardCard.body.accessibilityLabel', {
          currentRestriction: index + 1,
          totalNumRestrictions: restrictions.length,
          text,
        })}
      >
        <TalvoraIcon iconName="GeneralTickCircle" size="sm" color="coreGreen" />
        <Text shrink fontSize="smallcopy">
          {text}
        </Text>
      </Row>
    );
  });
