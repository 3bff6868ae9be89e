/*
 * Lays out one line of a receipt's money block: the title at the left, reward tags stacked at the
 * right, then the value. Both summaries build their blocks from it. A text value is styled here
 * and joined to the title for screen readers, while an element is placed as it is.
 */
import type { ReactElement } from 'react';
import { BodyText, Flex } from '#/design-system/talvora';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { GenerosityTagRecord } from '#/rewards/tags/generosityTagTexts';

interface SummaryRowProps {
  summaryRowType: 'odds' | 'payout' | 'wager' | 'toWin' | 'totalChargeIncludingFee';
  title: string;
  /** A text, or what is drawn in its place. */
  value: string | ReactElement;
  /** The rewards that this amount owes something to. */
  rewardsUsed?: readonly (GenerosityTagRecord | undefined)[];
  /** In dollars. */
  bonusFundsAmount?: number;
  /**
   * Passed on to the tags of rewardsUsed only, not to the bonus funds tag. Those tags are keyed by
   * reward type, so one row can hold each type once.
   */
  multipleBonusBetsUsed?: boolean;
}

/** An amount with its name, and the rewards that are in it. */
export function SummaryRow({
  summaryRowType,
  title,
  value,
  rewardsUsed = [],
  bonusFundsAmount,
  multipleBonusBetsUsed,
}: SummaryRowProps) {
  // The row type keeps the ids of title and value distinct, as in
  // "bet-receipt-summary-row-wager-title".
  const testID = `bet-receipt-summary-row-${summaryRowType}`;
  // A text is read out with the title and hidden on its own, so it is heard once. An element
  // cannot be joined to a label, so the title then speaks for itself.
  const isText = typeof value === 'string';
  return (
    <Flex align="center" gap="space2" minHeight={44} px="space4" py="space1">
      <BodyText
        strong
        size="md"
        color="contentDefault"
        flex={1}
        accessibilityLabel={isText ? `${title} ${value}` : title}
        testID={`${testID}-title`}
      >
        {title}
      </BodyText>
      <Flex direction="column" align="end" gap="space1" flexShrink={0}>
        {rewardsUsed.map(
          (reward) =>
            reward && (
              <GenerosityTag key={reward.type} tagToShow={reward} multipleBonusBetsUsed={multipleBonusBetsUsed} />
            ),
        )}
        {Boolean(bonusFundsAmount) && <GenerosityTag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusFundsAmount }} />}
      </Flex>
      {isText ? (
        <BodyText size="md" color="contentDefault" aria-hidden testID={`${testID}-value`}>
          {value}
        </BodyText>
      ) : (
        value
      )}
    </Flex>
  );
}
