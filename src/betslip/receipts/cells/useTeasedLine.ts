/*
 * Works out the teased line of one leg as text: it reads the runner's market from the store,
 * learns from it whether the selection is an over/under, and shifts the placed handicap by the
 * teaser's offset.
 */
import { useState } from 'react';
import type { TeaserSimpleRow } from '#/betslip/model/receipts/receiptModel';
import { prefixNumberWithSign } from '#/config/text/handicaps';
import { createGetOverUnder } from '#/markets/model/selectors/runnerDetails';
import { getMarket } from '#/store/content/marketSelectors';
import { getTeasedAmount } from '#/store/maths/getTeasedAmount';
import { useStateSelector } from '#/store/useStateSelector';

/** The line that a placed selection has with the points of its teaser. */
export function useTeasedLine({ runner, edgeContext }: Pick<TeaserSimpleRow, 'runner' | 'edgeContext'>): string {
  // The factory is passed uncalled, so React runs it for the first render and each mounted user
  // keeps its own selector.
  const [getOverUnder] = useState(createGetOverUnder);
  const market = useStateSelector((state) => getMarket(state, runner?.marketId ?? ''));
  const overUnder = getOverUnder(market, runner?.selectionId ?? 0);
  const line = getTeasedAmount({
    teasedOffset: Number(edgeContext?.offset ?? 0),
    currentHandicap: runner?.handicap ?? 0,
    overUnder,
  });
  // A total of 44.5 stays "44.5", while other lines go through the sign prefix.
  return overUnder ? String(line) : prefixNumberWithSign(line);
}
