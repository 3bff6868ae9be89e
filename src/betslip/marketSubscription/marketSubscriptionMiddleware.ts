/*
 * Sits between the odds buttons and the polling slice, and turns single subscribe and unsubscribe
 * actions into batched ones. The counts, the queue and the timer live in the closure of the
 * middleware, outside the store's state.
 */
import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';

export const SUBSCRIBE_MARKET = 'marketSubscription/SUBSCRIBE_MARKET';
export const UNSUBSCRIBE_MARKET = 'marketSubscription/UNSUBSCRIBE_MARKET';

export const subscribeMarket = (marketId: string) => ({ type: SUBSCRIBE_MARKET, payload: { marketId } });
export const unsubscribeMarket = (marketId: string) => ({ type: UNSUBSCRIBE_MARKET, payload: { marketId } });

const flushDelayInMs = 500;

/**
 * Counts which markets visible odds buttons show. The store hears only of the first and the last button of a market,
 * and of a whole burst at once: every change of its list can start price requests.
 */
export function createMarketSubscriptionMiddleware(): Middleware {
  const counts = new Map<string, number>();
  // One entry for each market: a later change replaces an earlier one that hasn't been sent.
  const pending = new Map<string, 1 | -1>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  return ({ dispatch }) => {
    function flush() {
      timer = undefined;
      const idsOf = (change: 1 | -1) => [...pending].filter(([, value]) => value === change).map(([id]) => id);
      const [added, removed] = [idsOf(1), idsOf(-1)];
      // Emptied before the dispatches, so that a change queued while they run isn't wiped out with
      // the old ones.
      pending.clear();
      if (added.length > 0) dispatch(interestedPollingDataActions.incrementMarketSubscriptions(added));
      if (removed.length > 0) dispatch(interestedPollingDataActions.decrementMarketSubscriptions(removed));
    }

    function queueSubscriptionChange(marketId: string, change: 1 | -1) {
      pending.set(marketId, change);
      // Each change restarts the wait: changes at 0 and 300 ms go out together at 800 ms.
      clearTimeout(timer);
      timer = setTimeout(flush, flushDelayInMs);
    }

    return (next) => (action) => {
      const { type, payload } = action as UnknownAction & { payload: { marketId: string } };
      // The two actions of this module end here, as next isn't called for them.
      if (type !== SUBSCRIBE_MARKET && type !== UNSUBSCRIBE_MARKET) return next(action);
      const { marketId } = payload;
      const count = counts.get(marketId) ?? 0;
      if (type === SUBSCRIBE_MARKET) {
        counts.set(marketId, count + 1);
        if (count === 0) queueSubscriptionChange(marketId, 1);
      } else if (count === 1) {
        // Deleting the entry keeps zero counts out of the map. An unsubscribe for a market without
        // a count matches neither branch and changes nothing.
        counts.delete(marketId);
        queueSubscriptionChange(marketId, -1);
      } else if (count > 1) {
        counts.set(marketId, count - 1);
      }
      return undefined;
    };
  };
}
