/*
 * Puts together the display name of a selection and the name of its market from the store. The
 * market and the handicap are read through selectors, so the name follows later changes to either.
 */
import { useState } from 'react';
import { withHandicap } from '#/config/text/handicaps';
import { createGetRunnerName } from '#/markets/model/selectors/runnerDetails';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerHandicap, getSingleBetName } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetLeg } from '../model/betslipTypes';

/** What a selection is called, with its line as it stands now. */
export function useGetSelectionDetails(selection: Pick<BetLeg, 'marketId' | 'selectionId'>) {
  const { marketId, selectionId } = selection;
  const marketSelectionId = getRunnerId(selection);
  // React calls the factory once, so each component keeps its own getter across renders.
  const [getRunnerName] = useState(createGetRunnerName);
  const market = useStateSelector((state) => getMarket(state, marketId));
  const nameOnBetslip = useStateSelector(({ betslip }) => getSingleBetName(betslip.selections, marketSelectionId));
  const handicap = useStateSelector(({ cache }) => getRunnerHandicap(cache, { marketSelectionId }));
  // An empty name counts as missing too, and the name stored with the betslip's selection takes
  // its place.
  const name = getRunnerName(market, selectionId) || nameOnBetslip;
  return { runnerName: withHandicap(name, handicap), marketName: market?.marketName ?? '' };
}
