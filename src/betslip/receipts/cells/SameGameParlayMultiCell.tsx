/*
 * Draws a bet that joins same game parlays: a head with the number of legs, the legs, and a foot
 * with copy of its own. No game is named in the head, so isSameGame stays off and each leg tells
 * its game.
 */
import type { BetMoney } from '#/betslip/model/receipts/receiptModel';
import { BetReceiptRunnerDetails } from '../rows/BetReceiptRunnerDetails';
import { betDetails } from './betDetails';
import { BetLegLines } from './BetLegLines';
import { DetailCellBottom } from '../rows/DetailCellBottom';

export const SameGameParlayMultiCell = ({ row }: { row: BetMoney }) => (
  <>
    <BetReceiptRunnerDetails
      {...betDetails(row)}
      betType="sgmMultiples"
      runnerName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.SGPMulti.title')}
      marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.SGPMulti.subtitle', {
        numberOfLegs: row.numberOfLegs,
      })}
    />
    <BetLegLines runners={row.runners} />
    <DetailCellBottom money={row} copyKey="SGPMulti" />
  </>
);
