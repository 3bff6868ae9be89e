/*
 * Draws the money block of a straight bet as SummaryRow lines: wager, charge with fee if there is
 * one, odds, winnings and payout. The amounts arrive as finished texts and are passed on
 * untouched. The one decision taken here is which row carries the reward's tag.
 */
import { isBoostedReward } from '#/rewards/model/rewardKinds';
import LocalisedString from '#/config/copy/LocalisedString';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Box } from '#/design-system/talvora';
import type { GenerosityTagRecord } from '#/rewards/tags/generosityTagTexts';
import { SummaryRow } from './SummaryRow';

/**
 * Bonus funds come as a number because SummaryRow tests them for zero and hands them to a tag,
 * while the other amounts are only shown.
 */
interface SingleBetsSummaryProps {
  wager: string;
  totalChargeIncludingFee?: string;
  odds: string;
  winnings: string;
  payout: string;
  /** In dollars. */
  bonusFundsUsedAmount: number;
  /**
   * Undefined when the bet was placed without a reward.
   */
  rewardUsed?: GenerosityTagRecord;
}

/** What a straight bet cost and what it can pay. A boost is in the winnings, every other reward in the wager. */
export function SingleBetsSummary({
  wager,
  totalChargeIncludingFee,
  odds,
  winnings,
  payout,
  bonusFundsUsedAmount,
  rewardUsed,
}: SingleBetsSummaryProps) {
  // The reward goes to exactly one row, so its tag cannot show twice. Without a reward one of the
  // two lists is [undefined], which SummaryRow skips.
  const isBoosted = isBoostedReward(rewardUsed);
  return (
    <Box bg="backgroundSurface">
      <SummaryRow
        summaryRowType="wager"
        title={LocalisedString('betReceipt.single.summary.wager')}
        value={wager}
        rewardsUsed={isBoosted ? [] : [rewardUsed]}
        bonusFundsAmount={bonusFundsUsedAmount}
      />
      {totalChargeIncludingFee ? (
        <>
          <RowDivider />
          <SummaryRow
            summaryRowType="totalChargeIncludingFee"
            title={LocalisedString('betReceipt.single.summary.totalChargeIncludingFee')}
            value={totalChargeIncludingFee}
          />
        </>
      ) : null}
      <RowDivider />
      <SummaryRow summaryRowType="odds" title={LocalisedString('betReceipt.single.summary.odds')} value={odds} />
      <RowDivider />
      <SummaryRow
        summaryRowType="toWin"
        title={LocalisedString('betReceipt.single.summary.toWin')}
        value={winnings}
        rewardsUsed={isBoosted ? [rewardUsed] : []}
      />
      <RowDivider />
      <SummaryRow
        summaryRowType="payout"
        title={LocalisedString('betReceipt.single.summary.totalPayout')}
        value={payout}
      />
    </Box>
  );
}
