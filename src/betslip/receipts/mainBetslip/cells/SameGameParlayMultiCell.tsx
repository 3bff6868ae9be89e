/*
 * Shows a bet that combines same game parlays: a titled head, its legs and its money.
 */
import type { BetMoney } from '#/betslip/model/receipts/receiptModel';
import { BetReceiptRunnerDetails } from '../selection/BetReceiptRunnerDetails';
import { betDetails } from './betDetails';
import { BetLegLines } from './BetLegLines';
import { DetailCellBottom } from '../summary/DetailCellBottom';

/**
 * The title and subtitle come after the spread so that they win over those of betDetails. The
 * title's copy key must stay the one that BetReceiptRunnerDetailsHeader compares with, or the tag
 * disappears.
 */
export const SameGameParlayMultiCell = ({ row }: { row: BetMoney }) => (
  <>
    <BetReceiptRunnerDetails
      {...betDetails(row)}
      runnerName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.SGPMulti.title')}
      marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.SGPMulti.subtitle', {
        numberOfLegs: row.numberOfLegs,
      })}
    />
    <BetLegLines runners={row.runners} />
    <DetailCellBottom money={row} copyKey="SGPMulti" />
  </>
);
