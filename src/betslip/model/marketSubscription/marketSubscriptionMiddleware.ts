import type { Dispatch, Middleware, UnknownAction } from '@reduxjs/toolkit';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';

export const SUBSCRIBE_MARKET = 'marketSubscription/SUBSCRIBE_MARKET';
export const UNSUBSCRIBE_MARKET = 'marketSubscription/UNSUBSCRIBE_MARKET';

export const subscribeMarket = (marketId: string) => ({ type: SUBSCRIBE_MARKET, payload: { marketId } });
export const unsubscribeMarket = (marketId: string) => ({ type: UNSUBSCRIBE_MARKET, payload: { marketId } });
type Declaration = ReturnType<typeof subscribeMarket>;

const FLUSH_DELAY_MS = 500;

/** How many odds buttons show each market. */
const counts = new Map<string, number>();
/** Markets that gained their first button (1) or lost their last one (-1) since the last flush. */
const pending = new Map<string, 1 | -1>();
let flushTimer: ReturnType<typeof setTimeout> | undefined;

/** A new store knows of no markets, so the counting starts afresh with it. */
export function clearMarketSubscriptionState() {
  clearTimeout(flushTimer);
  flushTimer = undefined;
  counts.clear();
  pending.clear();
}

function applyPendingSubscription(dispatch: Dispatch) {
  const idsOf = (change: 1 | -1) => [...pending].filter(([, value]) => value === change).map(([id]) => id);
  const [added, removed] = [idsOf(1), idsOf(-1)];
  pending.clear();
  flushTimer = undefined;
  if (added.length > 0) dispatch(interestedPollingDataActions.incrementMarketSubscriptions(added));
  if (removed.length > 0) dispatch(interestedPollingDataActions.decrementMarketSubscriptions(removed));
}

function queueSubscriptionChange(dispatch: Dispatch, marketId: string, change: 1 | -1) {
  pending.set(marketId, change);
  clearTimeout(flushTimer);
  flushTimer = setTimeout(() => applyPendingSubscription(dispatch), FLUSH_DELAY_MS);
}

function count(dispatch: Dispatch, { type, payload: { marketId } }: Declaration) {
  const before = counts.get(marketId) ?? 0;
  const after = type === SUBSCRIBE_MARKET ? before + 1 : before - 1;
  if (after < 0) return;
  if (after === 0) counts.delete(marketId);
  else counts.set(marketId, after);
  if (before === 0) queueSubscriptionChange(dispatch, marketId, 1);
  if (after === 0) queueSubscriptionChange(dispatch, marketId, -1);
}

/**
 * Counts which markets the visible odds buttons show. The store hears only of the first and the last button of a
 * market, and of a whole burst at once: every change of its list can start price requests.
 */
export const marketSubscriptionMiddleware: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const { type } = action as UnknownAction;
    if (type !== SUBSCRIBE_MARKET && type !== UNSUBSCRIBE_MARKET) return next(action);
    count(dispatch, action as Declaration);
    return undefined;
  };
