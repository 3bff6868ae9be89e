/*
 * Gathers from the store the texts and flags that describe a placed selection. The market is
 * looked up first, and its event id leads to the game's name. Without a market the name falls back
 * to that of the single on the betslip, and the market's name and the time become empty.
 */
import { useState } from 'react';
import { createGetRunnerName, createIsOverUnder } from '#/markets/model/selectors/runnerDetails';
import { getEventName } from '#/store/content/contentNames';
import { createGetDateTime } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerInfos, getSingleBetName, isRunnerClosed } from '#/store/prices/runnerSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { useStateSelector } from '#/store/useStateSelector';
import { getSingles } from '../../model/selectors/betslipSelectors';
import type { StraightSimpleRow } from '../../model/receipts/receiptModel';

const createSelectors = () => ({
  getDateTime: createGetDateTime(),
  getRunnerName: createGetRunnerName(),
  isOverUnder: createIsOverUnder(),
});

/** The names of a placed selection. The app may have dropped its market since: the betslip still knows what it is called. */
export function useReceiptRunner(runner: StraightSimpleRow['runner']) {
  // Passing the function itself makes React run it on the first render only, so each component
  // keeps one set of selectors of its own.
  const [select] = useState(createSelectors);
  // An absent runner becomes '' and 0, so the lookups below still run and the hooks keep their
  // order.
  const { marketId = '', selectionId = 0 } = runner ?? {};
  const market = useStateSelector((state) => getMarket(state, marketId));
  const marketSelectionId = getRunnerId({ marketId, selectionId });
  const nameOnBetslip = useStateSelector((state) => getSingleBetName(getSingles(state), marketSelectionId));
  // A closed runner isn't shown as live, even while its market is still in play.
  const isClosed = useStateSelector((state) => isRunnerClosed(getRunnerInfos(state), { marketSelectionId }));
  const eventId = market?.eventId;
  // Two of these fields call hooks, so no early return may be put above.
  return {
    runnerName: select.getRunnerName(market, selectionId) || nameOnBetslip || '',
    marketName: market?.marketName ?? '',
    eventName: useStateSelector((state) => getEventName(state, eventId)) ?? '',
    betSlipTime: useStateSelector((state) => (market ? select.getDateTime(state, { eventId, marketId }) : '')),
    isOverUnder: select.isOverUnder(market, selectionId),
    inPlay: market?.inPlay === true && !isClosed,
  };
}
