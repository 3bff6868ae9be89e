/*
 * Fits a reward's restrictions into the limited room of a card. The number of rows is capped, and
 * the lines of text are shared out among the rows shown, so few conditions get more lines each. A
 * row gets the "see more" handler when its own text is cut, or when it is the last one and others
 * were left out.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ReadableRestriction } from '../model/rewardKinds';
import { REWARD_CARD_MAX_RESTRICTIONS } from './rewardCardSizes';
import { RewardsCardRestriction } from './RewardsCardRestriction';
import { getRewardsCardRestrictionAccessibilityText, shortenRestriction } from './restrictionTexts';

interface RewardsCardContentProps {
  restrictions?: readonly ReadableRestriction[];
  /** In place of restrictions. */
  fallbackRestrictionText?: string;
  handleSeeMoreInteraction(): void;
}

/** What a reward can be used for, as far as a card has room for it. */
export function RewardsCardContent({
  restrictions = [],
  fallbackRestrictionText,
  handleSeeMoreInteraction,
}: RewardsCardContentProps) {
  const shown = restrictions.slice(0, REWARD_CARD_MAX_RESTRICTIONS);
  // With free places the rows are packed at the top with a gap; a full card spreads them over the
  // height instead.
  const hasGaps = shown.length < REWARD_CARD_MAX_RESTRICTIONS;
  // Shares the lines out evenly, rounded down: if the maximum were 6, two rows would get 3 lines
  // each and four rows 1 each. The lower bound of 1 avoids dividing by zero when there are no
  // restrictions.
  const numberOfLines = Math.floor(REWARD_CARD_MAX_RESTRICTIONS / Math.max(shown.length, 1));
  return (
    <Column
      fill
      paddingY="siblingSpace"
      overflow="hidden"
      gap={hasGaps ? 'siblingSpace' : 0}
      contentDistribution={hasGaps ? 'start' : 'space-between'}
    >
      {shown.map((restriction, index) => {
        const { text, isCut } = shortenRestriction(restriction, numberOfLines);
        // The second case only applies to the last place of a full card, so the link to left-out
        // restrictions appears once.
        const hasMore = isCut || (index + 1 === REWARD_CARD_MAX_RESTRICTIONS && restrictions.length > shown.length);
        return (
          <RewardsCardRestriction
            key={`${index}-${restriction.type}`}
            text={text}
            numberOfLines={numberOfLines}
            accessibilityLabel={getRewardsCardRestrictionAccessibilityText(restriction, index, shown.length)}
            handleSeeMoreInteraction={hasMore ? handleSeeMoreInteraction : undefined}
          />
        );
      })}
      {shown.length === 0 && fallbackRestrictionText ? (
        <Text numberOfLines={7} ellipsizeMode="tail">
          {fallbackRestrictionText}
        </Text>
      ) : null}
    </Column>
  );
}
