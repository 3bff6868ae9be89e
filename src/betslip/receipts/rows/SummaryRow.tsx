import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { RewardUsed } from '#/services/betting/rewardUsed';

export interface SummaryRowProps {
  title: string;
  /** A text, or what is drawn in its place. */
  value: ReactNode;
  valueFontSize?: TextStyleProps['fontSize'];
  /** The rewards that this amount owes something to. */
  rewardsUsed?: readonly RewardUsed[];
  /** In dollars. */
  bonusFundsAmount?: number;
  multipleBonusBetsUsed?: boolean;
  /** The two texts add to it what they are. */
  testID?: string;
}

/** An amount with its name, and the rewards that are in it. */
export function SummaryRow({
  title,
  value,
  valueFontSize = 'default',
  rewardsUsed = [],
  bonusFundsAmount,
  multipleBonusBetsUsed,
  testID,
}: SummaryRowProps) {
  const isText = typeof value === 'string';
  const tags = bonusFundsAmount ? [...rewardsUsed, { type: 'BONUS_FUNDS', balance: bonusFundsAmount }] : rewardsUsed;
  const hasTags = tags.length > 0;
  return (
    <Row
      accessible={isText}
      accessibilityRole={isText ? 'text' : undefined}
      minHeight={44}
      paddingX="screenEdge"
      paddingY="smaller"
      gap="siblingSpace"
      alignChildren="center"
    >
      <Text grow shrink color="copy" fontVariation="bold" testID={testID && `${testID}-title`}>
        {title}
      </Text>
      <Row
        flexWrap="wrap"
        contentPosition="end"
        alignChildren="center"
        gap="siblingSpace"
        // The title gives way to a plain amount only. Where all don't fit in one line, the tags stand above the amount.
        style={{ flexShrink: isText && !hasTags ? 0 : 1000 }}
      >
        {hasTags && (
          <Column gap="smaller" alignChildren="end">
            {tags.map((tag) => (
              <Row key={tag.type}>
                <GenerosityTag tagToShow={tag} multipleBonusBetsUsed={multipleBonusBetsUsed} />
              </Row>
            ))}
          </Column>
        )}
        {isText ? (
          <Text shrink textAlign="right" color="copy" fontSize={valueFontSize} testID={testID && `${testID}-value`}>
            {value}
          </Text>
        ) : (
          value
        )}
      </Row>
    </Row>
  );
}
