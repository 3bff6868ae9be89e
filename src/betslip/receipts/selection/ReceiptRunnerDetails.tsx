/*
 * Joins what the store knows of a placed selection with what the receipt passes in, and draws both
 * as one head.
 */
import type { StraightSimpleRow } from '../../model/receipts/receiptModel';
import { BetReceiptRunnerDetails, type BetReceiptRunnerDetailsProps } from '../rows/BetReceiptRunnerDetails';
import { useReceiptRunner } from './useReceiptRunner';

type Given = Pick<
  BetReceiptRunnerDetailsProps,
  | 'placeBetSelectedPitcher'
  | 'runnerDisplayCurrentOdds'
  | 'runnerDisplayPreviousOdds'
  | 'rewardUsed'
  | 'bonusFundsUsedAmount'
  | 'legRewardUsed'
  | 'showsRewards'
>;

/** A placed selection, with the line at which it was placed. */
export function ReceiptRunnerDetails({ runner, ...given }: Given & Pick<StraightSimpleRow, 'runner'>) {
  // The handicap is read from the placed runner and set last, so nothing spread before it can
  // replace that line.
  return <BetReceiptRunnerDetails {...useReceiptRunner(runner)} {...given} handicap={runner?.handicap} />;
}
