/*
 * Draws a round robin from one row: a head with its odds and reward, a line for each runner, and a
 * foot with the money under the round robin's own copy.
 */
import type { RoundRobinRow } from '#/betslip/model/receipts/receiptModel';
import { BetReceiptRunnerDetails } from '../rows/BetReceiptRunnerDetails';
import { betDetails } from './betDetails';
import { BetLegLines } from './BetLegLines';
import { DetailCellBottom } from '../rows/DetailCellBottom';

/**
 * The title needs both numbers of the row, the bet type and the lines.
 */
export const RoundRobinCell = ({ row }: { row: RoundRobinRow }) => (
  <>
    <BetReceiptRunnerDetails
      {...betDetails(row)}
      runnerName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.roundRobin.title', {
        betTypeAsNumber: row.betTypeAsNumber,
        numberOfLines: row.numberOfLines,
      })}
      marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.roundRobin.subtitle')}
    />
    <BetLegLines runners={row.runners} />
    <DetailCellBottom money={row} copyKey="roundRobin" />
  </>
);
