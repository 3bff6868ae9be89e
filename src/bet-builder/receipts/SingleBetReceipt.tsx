import { BetReceiptHeader } from '#/betslip/receipts/rows/BetReceiptHeader';
import { BetReceiptRunnerDetails } from '#/betslip/receipts/rows/BetReceiptRunnerDetails';
import LocalisedString from '#/config/copy/LocalisedString';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { detailsTestIDs } from './detailsTestIDs';
import type { SingleBetReceiptRecord } from './receiptRecords';
import { ReceiptSummary } from './ReceiptSummary';

/** One bet on one selection. */
export function SingleBetReceipt({ receipt }: { receipt: SingleBetReceiptRecord }) {
  const { legDescription } = receipt;
  if (!legDescription) return <Column fill />;
  return (
    <Column fill contentPosition="end">
      <BetReceiptHeader
        title={LocalisedString('betReceipt.header.straight.title')}
        betId={receipt.betId}
        date={receipt.date}
      />
      <Column backgroundColor="plain">
        <BetReceiptRunnerDetails
          runnerName={legDescription}
          eventName={receipt.singleEventName}
          betSlipTime={receipt.singleFormattedEventTime}
          runnerDisplayCurrentOdds={receipt.oddsDisplay}
          runnerDisplayPreviousOdds={receipt.originalTotalOdds}
          testIDs={detailsTestIDs.bet}
        />
        <RowDivider fullWidth />
      </Column>
      <ReceiptSummary receipt={receipt} />
    </Column>
  );
}
