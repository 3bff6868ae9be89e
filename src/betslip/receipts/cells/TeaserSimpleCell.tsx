import type { TeaserSimpleRow } from '#/betslip/model/receipts/receiptModel';
import { BetReceiptRunnerDetails } from '../rows/BetReceiptRunnerDetails';
import { useReceiptRunner } from '../selection/useReceiptRunner';
import { useTeasedLine } from './useTeasedLine';

/** A leg of a teaser shows its new line where others have their odds. */
export const TeaserSimpleCell = ({ row }: { row: TeaserSimpleRow }) => (
  <BetReceiptRunnerDetails {...useReceiptRunner(row.runner)} runnerDisplayCurrentOdds={useTeasedLine(row)} />
);
