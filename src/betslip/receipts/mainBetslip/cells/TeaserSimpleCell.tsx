/*
 * Shows one teaser leg with the shared selection details, putting the teased line into the slot
 * for the odds. The runner gives the handicap, the edge context the points, and the market tells
 * how to apply and write them.
 */
import { useState } from 'react';
import type { TeaserSimpleRow } from '#/betslip/model/receipts/receiptModel';
import { prefixNumberWithSign } from '#/config/text/handicaps';
import { createGetOverUnder } from '#/markets/model/selectors/runnerDetails';
import { getMarket } from '#/store/content/marketSelectors';
import { getTeasedAmount } from '#/store/maths/getTeasedAmount';
import { useStateSelector } from '#/store/useStateSelector';
import { BetReceiptRunnerDetails } from '../selection/BetReceiptRunnerDetails';
import { useReceiptRunner } from '../selection/useReceiptRunner';

/** A leg of a teaser shows its new line where others have their odds. */
export function TeaserSimpleCell({ row: { runner, edgeContext } }: { row: TeaserSimpleRow }) {
  // Kept in state so that the selector survives re-renders instead of being created anew each
  // time.
  const [getOverUnder] = useState(createGetOverUnder);
  const details = useReceiptRunner(runner);
  const market = useStateSelector((state) => getMarket(state, runner?.marketId ?? ''));
  const overUnder = getOverUnder(market, runner?.selectionId ?? 0);
  // A missing offset or handicap counts as 0. The same steps stand in useTeasedLine, so a change
  // to one has to be made in the other as well.
  const line = getTeasedAmount({
    teasedOffset: Number(edgeContext?.offset ?? 0),
    currentHandicap: runner?.handicap ?? 0,
    overUnder,
  });
  // The line follows the spread to replace odds that the details may carry.
  return (
    <BetReceiptRunnerDetails
      {...details}
      runnerDisplayCurrentOdds={overUnder ? String(line) : prefixNumberWithSign(line)}
    />
  );
}
