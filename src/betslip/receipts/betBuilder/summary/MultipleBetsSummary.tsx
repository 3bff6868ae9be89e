/*
 * Draws the money block under a multi-bet receipt as a column of SummaryRow lines, from the wager
 * down to the payout. The wager, winnings and payout rows are drawn for every receipt, while the
 * charge and odds rows appear only when the receipt has a text for them. The charge brings the
 * divider above it and the odds bring the one below, so leaving either out never puts two dividers
 * together. A bonus bet is tagged at the wager, a profit boost at the odds and the winnings.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Box } from '#/design-system/talvora';
import { BoostedOdds } from '../../../kit/odds/BoostedOdds';
import type { MultiBetReceiptRecord } from '../receiptRecords';
import { SummaryRow } from './SummaryRow';

/** What the bets of a receipt cost together and what they can pay. */
export function MultipleBetsSummary({ receipt }: { receipt: MultiBetReceiptRecord }) {
  // The odds row shows the old odds beside the new ones only with both a boost amount and the
  // original odds; with either missing it gets totalOdds as plain text, which SummaryRow also puts
  // in its spoken label.
  const { totalOdds, originalTotalOdds, profitBoostAmount, bonusBetAmount, totalChargeIncludingFee } = receipt;
  // This word becomes part of each copy key, as in "betReceipt.multiple.summary.wager" for SGP, so
  // both sets of copy need the same five endings.
  const set = receipt.content === 'SGP' ? 'multiple' : 'single';
  return (
    <Box bg="backgroundSurface">
      <SummaryRow
        summaryRowType="wager"
        title={LocalisedString(`betReceipt.${set}.summary.wager`)}
        value={receipt.totalWager}
        rewardsUsed={bonusBetAmount ? [{ type: 'BONUS_BET', balance: bonusBetAmount }] : []}
        bonusFundsAmount={receipt.bonusFundsAmount}
        multipleBonusBetsUsed={receipt.multiBonusBetsUsed}
      />
      {totalChargeIncludingFee ? (
        <>
          <RowDivider />
          <SummaryRow
            summaryRowType="totalChargeIncludingFee"
            title={LocalisedString(`betReceipt.${set}.summary.totalChargeIncludingFee`)}
            value={totalChargeIncludingFee}
          />
        </>
      ) : null}
      <RowDivider />
      {totalOdds ? (
        <>
          <SummaryRow
            summaryRowType="odds"
            title={LocalisedString(`betReceipt.${set}.summary.odds`)}
            value={
              profitBoostAmount && originalTotalOdds ? (
                <BoostedOdds
                  oddsDisplayValue={originalTotalOdds}
                  boostedOddsDisplayValue={totalOdds}
                  prefixTestID="bet-receipt"
                />
              ) : (
                totalOdds
              )
            }
            rewardsUsed={profitBoostAmount ? [{ type: 'PROFIT_BOOST', generosity: profitBoostAmount }] : []}
          />
          <RowDivider />
        </>
      ) : null}
      <SummaryRow
        summaryRowType="toWin"
        title={LocalisedString(`betReceipt.${set}.summary.toWin`)}
        value={receipt.winnings}
        rewardsUsed={receipt.profitBoostUsed ? [{ type: 'PROFIT_BOOST', generosity: profitBoostAmount }] : []}
      />
      <RowDivider />
      <SummaryRow
        summaryRowType="payout"
        title={LocalisedString(`betReceipt.${set}.summary.totalPayout`)}
        value={receipt.payout}
      />
      <RowDivider fullWidth />
    </Box>
  );
}
