import { BetReceiptHeader } from '#/betslip/receipts/rows/BetReceiptHeader';
import { BetReceiptRunnerDetails } from '#/betslip/receipts/rows/BetReceiptRunnerDetails';
import { SingleBetSummary } from '#/betslip/receipts/rows/SingleBetSummary';
import LocalisedString, { kitCopyTree } from '#/config/copy/LocalisedString';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { detailsTestIDs } from './detailsTestIDs';
import { getOBPRewardUsed } from './getOBPRewardUsed';
import type { SingleBetReceiptRecord } from './receiptRecords';

/** One bet on one selection. */
export function SingleBetReceipt({ receipt }: { receipt: SingleBetReceiptRecord }) {
  const { legDescription } = receipt;
  if (!legDescription) return <Column fill />;
  return (
    <Column fill>
      <BetReceiptHeader
        title={LocalisedString('betReceipt.header.straight.title')}
        betId={receipt.betId}
        date={receipt.date}
      />
      <Column backgroundColor="cardHighlight">
        <BetReceiptRunnerDetails
          isPriceOnTop
          runnerName={legDescription}
          eventName={receipt.singleEventName}
          inPlay={receipt.inPlay}
          betSlipTime={receipt.singleFormattedEventTime}
          runnerDisplayCurrentOdds={receipt.oddsDisplay}
          testIDs={detailsTestIDs.bet}
        />
        <RowDivider fullWidth />
      </Column>
      <SingleBetSummary
        titles={kitCopyTree.betReceipt.single.summary}
        wager={receipt.totalWager}
        totalChargeIncludingFee={receipt.totalChargeIncludingFee}
        odds={receipt.odds}
        toWin={receipt.winnings}
        totalPayout={receipt.payout}
        rewardUsed={getOBPRewardUsed(receipt.bonusBetAmount)}
        bonusFundsAmount={receipt.bonusFundsAmount}
      />
    </Column>
  );
}
