import type { Middleware } from '@reduxjs/toolkit';
import { createMarketSubscriptionMiddleware } from '#/betslip/marketSubscription/marketSubscriptionMiddleware';

/** What the rooms above add to the store, in the order in which actions pass. */
export function createFeatureMiddleware(): Middleware[] {
  return [createMarketSubscriptionMiddleware()];
}
