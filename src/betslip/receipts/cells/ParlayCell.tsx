/*
 * Draws a parlay in three parts that all read the same row: a head with the odds and reward, the
 * legs, and a foot for the money.
 */
import type { BetMoney } from '#/betslip/model/receipts/receiptModel';
import { BetReceiptRunnerDetails } from '../rows/BetReceiptRunnerDetails';
import { betDetails } from './betDetails';
import { BetLegLines } from './BetLegLines';
import { DetailCellBottom } from '../rows/DetailCellBottom';

/**
 * The spread of betDetails supplies no title, so both texts are set here.
 */
export const ParlayCell = ({ row }: { row: BetMoney }) => (
  <>
    <BetReceiptRunnerDetails
      {...betDetails(row)}
      runnerName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.parlay.title', {
        numberOfLegs: row.numberOfLegs,
      })}
      marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.parlay.subtitle')}
    />
    <BetLegLines runners={row.runners} />
    <DetailCellBottom money={row} copyKey="parlay" />
  </>
);
