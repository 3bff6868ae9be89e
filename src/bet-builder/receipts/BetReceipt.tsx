import { BetReceiptActions, type BetReceiptActionsProps } from '#/betslip/receipts/BetReceiptActions';
import { ReceiptWithoutDetails } from '#/betslip/receipts/ReceiptWithoutDetails';
import { UnplacedBetsWarning } from '#/betslip/receipts/UnplacedBetsWarning';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { MultipleBetReceipt } from './MultipleBetReceipt';
import { BetReceiptType, type MultiBetReceiptRecord, type SingleBetReceiptRecord } from './receiptRecords';
import { SingleBetReceipt } from './SingleBetReceipt';

interface BetReceiptProps extends Omit<BetReceiptActionsProps, 'testIDs'> {
  /** None where the service has said no more than that the bets are placed. */
  type?: BetReceiptType;
  /** Refused while the others were taken. */
  unplacedBets?: number;
  singleBetReceiptProps?: SingleBetReceiptRecord;
  multiBetReceiptProps?: MultiBetReceiptRecord;
  safeInsetTop: number;
  safeInsetBottom: number;
}

const testIDs = { reuse: 'bet-receipt-footer-reuse-selection', done: 'bet-receipt-footer-done' };

/** What a placement of the bet builder brought, and the ways on. */
export const BetReceipt = ({
  type,
  singleBetReceiptProps,
  multiBetReceiptProps,
  unplacedBets,
  safeInsetTop,
  safeInsetBottom,
  ...actions
}: BetReceiptProps) => (
  <Column fill paddingTop={safeInsetTop} testID="bet-receipt">
    <UnplacedBetsWarning count={unplacedBets} />
    {type === undefined && <ReceiptWithoutDetails />}
    {type === BetReceiptType.MULTI && multiBetReceiptProps && <MultipleBetReceipt receipt={multiBetReceiptProps} />}
    {type === BetReceiptType.SINGLE && singleBetReceiptProps && <SingleBetReceipt receipt={singleBetReceiptProps} />}
    <BetReceiptActions {...actions} testIDs={testIDs} />
    <Box height={safeInsetBottom} backgroundColor="plain" />
  </Column>
);
