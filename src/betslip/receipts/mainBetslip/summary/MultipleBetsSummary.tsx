/*
 * Sums up the money of a receipt that lists its bets in rows: wager, charge, odds, winnings and
 * payout. The content type picks the wording, and the rewards are split so that each kind is
 * tagged on the rows it affects. Optional rows bring their own divider with them, so leaving one
 * out doesn't leave two dividers together.
 */
import { Content, type ListReceipt } from '#/betslip/model/receipts/receiptModel';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { SGPMultiplesSummary } from '../../../sameGame/SGPMultiplesSummary';
import { BoostedOdds } from '../BoostedOdds';
import { SummaryRow } from './SummaryRow';

/**
 * These contents form one bet even though the receipt has several rows, so they use the singular
 * copy.
 */
const oneBet: readonly Content[] = [Content.Parlay, Content.SGP, Content.SingleTeaser];

/** What the bets of a receipt cost together and what they can pay. */
export function MultipleBetsSummary({ receipt }: { receipt: ListReceipt }) {
  const { content, sgpMultiples, totalChargeIncludingFee, oddsDetails, rewardsUsed } = receipt;
  const { boostedRewards, nonBoostedRewards, multipleBonusBetsUsed } = rewardsUsed;
  const { runnerDisplayPreviousOdds: before, runnerDisplayCurrentOdds: after } = oddsDetails;
  // Content.Parlay reads from betReceipt.single.summary, for example, and Content.SGMMultiples
  // from betReceipt.multiple.summary.
  const copy = QVLocalisedString(`betReceipt.${oneBet.includes(content) ? 'single' : 'multiple'}.summary`);
  // The struck-through pair needs both a boosted reward and a previous price. With a boost but no
  // previous price, the current one is shown plainly.
  const odds =
    boostedRewards.length > 0 && before ? (
      <BoostedOdds
        priceColor="copy"
        before={before}
        after={after}
        liveProfitBoosted={boostedRewards.some(({ type }) => type === 'LIVE_PROFIT_BOOST')}
        rewardExclusivity={rewardsUsed.exclusivity}
      />
    ) : (
      after
    );
  // Non-boosted rewards are tagged on the wager. Boosted ones go to the odds row, and to the
  // winnings as well when there is no previous price to show the boost. When the current price is
  // empty the odds row is left out, so the winnings row can still carry them in that case.
  return (
    <Column backgroundColor="plain">
      {content === Content.SGMMultiples && sgpMultiples && (
        <>
          <SummaryRow
            title={QVLocalisedString('betActionButton.multiples.prefix')}
            value={
              <SGPMultiplesSummary
                styling="betslipSGMMutliple"
                shouldRemovePrefix
                includesMultipleSGP={sgpMultiples.sameGameParlaysCount}
                includesSelections={sgpMultiples.selectionCount}
              />
            }
          />
          <RowDivider />
        </>
      )}
      <SummaryRow
        title={copy.wager}
        value={receipt.totalWager}
        rewardsUsed={nonBoostedRewards}
        bonusFundsAmount={receipt.bonusFundsUsedAmount}
        multipleBonusBetsUsed={multipleBonusBetsUsed}
      />
      {totalChargeIncludingFee !== undefined && (
        <>
          <RowDivider />
          <SummaryRow
            title={QVLocalisedString('betReceipt.multiple.summary.totalChargeIncludingFee')}
            value={totalChargeIncludingFee}
          />
        </>
      )}
      <RowDivider />
      {after !== '' && (
        <>
          <SummaryRow title={copy.odds} value={odds} rewardsUsed={boostedRewards} />
          <RowDivider />
        </>
      )}
      <SummaryRow title={copy.toWin} value={receipt.potentialWinnings} rewardsUsed={before ? [] : boostedRewards} />
      <RowDivider />
      <SummaryRow title={copy.totalPayout} value={receipt.potentialPayout} valueFontSize="subheading" />
      <RowDivider fullWidth />
    </Column>
  );
}
