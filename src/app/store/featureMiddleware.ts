import type { Middleware } from '@reduxjs/toolkit';
import {
  clearMarketSubscriptionState,
  marketSubscriptionMiddleware,
} from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';

/** What the rooms above add to a new store, in the order in which actions pass. */
export function createFeatureMiddleware(): Middleware[] {
  clearMarketSubscriptionState();
  return [marketSubscriptionMiddleware];
}
