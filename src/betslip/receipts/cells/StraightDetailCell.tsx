/*
 * Draws a straight bet as a head for its one runner and a foot for its money, with no lines
 * between since there are no further legs.
 */
import type { StraightDetailRow } from '#/betslip/model/receipts/receiptModel';
import { ReceiptRunnerDetails } from '../selection/ReceiptRunnerDetails';
import { betDetails } from './betDetails';
import { DetailCellBottom } from '../rows/DetailCellBottom';

export const StraightDetailCell = ({ row }: { row: StraightDetailRow }) => (
  <>
    <ReceiptRunnerDetails
      {...betDetails(row)}
      runner={row.runner}
      placeBetSelectedPitcher={row.placeBetSelectedPitcher}
    />
    <DetailCellBottom money={row} copyKey="straight" />
  </>
);
