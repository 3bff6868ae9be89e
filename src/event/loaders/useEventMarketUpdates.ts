import { RECEIVE_MARKETS, type receiveMarkets } from '#/store/content/contentActions';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { eventContentActions } from '../model/content/eventContentSlice';
import { getEventRecord } from '../model/eventRecordSelectors';

const occasions = [RECEIVE_MARKETS];

/** Markets that close leave the event's page; those that were on their way appear with their first price. */
export function useEventMarketUpdates(eventId: number) {
  const dispatch = useStoreDispatch();
  useObserveStoreAction<ReturnType<typeof receiveMarkets>>(occasions, ({ payload }, state) => {
    const record = getEventRecord(state, { eventId });
    if (!record) return;
    const closed = payload.marketsIdsToRemove.filter((id) => record.allMarketIds.includes(id));
    if (closed.length > 0) dispatch(eventContentActions.marketClosedInEvent({ eventId, marketIds: closed }));
    const priced = record.marketsMissingPrices.filter((id) =>
      payload.markets[id]?.runners?.some(({ winRunnerOdds }) => winRunnerOdds),
    );
    if (priced.length > 0) dispatch(eventContentActions.unpricedMarketsUpdated({ eventId, marketIds: priced }));
  });
}
