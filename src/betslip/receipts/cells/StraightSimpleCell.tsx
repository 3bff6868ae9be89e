import type { StraightSimpleRow } from '#/betslip/model/receipts/receiptModel';
import { ReceiptRunnerDetails } from '../selection/ReceiptRunnerDetails';

/** A leg, or a bet whose money stands elsewhere. */
export const StraightSimpleCell = ({ row: { type: _type, oddsDetails, ...details } }: { row: StraightSimpleRow }) => (
  <ReceiptRunnerDetails {...details} {...oddsDetails} />
);
