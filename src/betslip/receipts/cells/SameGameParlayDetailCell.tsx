/*
 * Draws a same game parlay with its game in the head and its legs below. The game is found through
 * the store: the row's market leads to an event id, and that id to the name and time. The legs
 * then show their markets, since the game already stands above them.
 */
import { useState } from 'react';
import type { BetMoney } from '#/betslip/model/receipts/receiptModel';
import { getEventName } from '#/store/content/contentNames';
import { createGetDateTime } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BetReceiptRunnerDetails } from '../rows/BetReceiptRunnerDetails';
import { betDetails } from './betDetails';
import { BetLegLines } from './BetLegLines';
import { DetailCellBottom } from '../rows/DetailCellBottom';

/** All legs of a same game parlay share their game, which any of their markets tells. */
export function SameGameParlayDetailCell({ row }: { row: BetMoney & { marketId?: string } }) {
  // useState calls the factory once, so the cell keeps its own selector over all its renders.
  const [getDateTime] = useState(createGetDateTime);
  // A market that is not in the store leaves the id undefined, which both selectors below then
  // receive.
  const eventId = useStateSelector((state) => getMarket(state, row.marketId ?? '')?.eventId);
  return (
    <>
      <BetReceiptRunnerDetails
        {...betDetails(row)}
        betType="SGP"
        runnerName={QVLocalisedString('betSlipContainer.sameGameParlay.details.title')}
        marketName={QVLocalisedString('betSlipContainer.sameGameParlay.details.marketName', {
          noOfLegs: row.numberOfLegs,
        })}
        eventName={useStateSelector((state) => getEventName(state, eventId))}
        betSlipTime={useStateSelector((state) => getDateTime(state, { eventId }))}
      />
      <BetLegLines runners={row.runners} isSameGame />
      <DetailCellBottom money={row} copyKey="parlay" />
    </>
  );
}
