/*
 * Lists the money of a straight bet from wager to payout, and tags the one reward on the row it
 * affects. All amounts come in as finished texts except the bonus funds, which are a number.
 */
import { isBoostedRewardUsedInBetReceipt } from '#/betslip/model/receipts/rewardsUsed';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { SummaryRow } from './SummaryRow';

interface SingleBetSlipStraightBetSummaryProps {
  wager: string;
  odds: string;
  toWin: string;
  totalPayout: string;
  rewardUsed?: RewardUsed;
  /** In dollars. */
  bonusFundsUsedAmount?: number;
  /**
   * Undefined means that the row is left out; any other text, even an empty one, shows it.
   */
  totalChargeIncludingFee?: string;
}

/** What a straight bet cost and what it can pay. */
export function SingleBetSlipStraightBetSummary({
  wager,
  odds,
  toWin,
  totalPayout,
  rewardUsed,
  bonusFundsUsedAmount,
  totalChargeIncludingFee,
}: SingleBetSlipStraightBetSummaryProps) {
  const copy = QVLocalisedString('betReceipt.single.summary');
  // Bonus funds have a tag of their own, with their amount.
  const rewards = rewardUsed && rewardUsed.type !== 'BONUS_FUNDS' ? [rewardUsed] : [];
  // Picks the row for the reward: a boost raises what can be won and is tagged there, while
  // another reward is tagged on the wager. The tag never appears on both.
  const isBoosted = isBoostedRewardUsedInBetReceipt(rewardUsed);
  // For BONUS_FUNDS the rewards list is empty, so neither row gets a reward tag and only the
  // amount on the wager row tells of it.
  return (
    <Column backgroundColor="plain">
      <SummaryRow
        title={copy.wager}
        value={wager}
        rewardsUsed={isBoosted ? [] : rewards}
        bonusFundsAmount={bonusFundsUsedAmount}
      />
      {totalChargeIncludingFee !== undefined && (
        <>
          <RowDivider />
          <SummaryRow title={copy.totalChargeIncludingFee} value={totalChargeIncludingFee} />
        </>
      )}
      <RowDivider />
      <SummaryRow title={copy.odds} value={odds} />
      <RowDivider />
      <SummaryRow title={copy.toWin} value={toWin} rewardsUsed={isBoosted ? rewards : []} />
      <RowDivider />
      <SummaryRow title={copy.totalPayout} value={totalPayout} valueFontSize="subheading" />
    </Column>
  );
}
