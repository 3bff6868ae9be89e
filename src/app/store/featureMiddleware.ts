import { isAnyOf, type Middleware } from '@reduxjs/toolkit';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { betslipActions, changesSelections } from '#/betslip/model/betslipSlice';
import {
  clearMarketSubscriptionState,
  marketSubscriptionMiddleware,
} from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';
import { flushAmounts } from '#/betslip/wager/useAmountText';
import { adoptStoredBets } from '#/store/preload/persistedState';

const changesBets = isAnyOf(
  adoptStoredBets,
  changesSelections,
  betslipActions.implyBetsDataReceived,
  obpActions.receiveCombinationQuote,
);
/** What stands in a field belongs to the bet on the screen: it arrives before another bet takes that place. */
const amountsComeFirst: Middleware = () => (next) => (action) => {
  if (changesBets(action)) flushAmounts();
  return next(action);
};

/** What the rooms above add to a new store, in the order in which actions pass. */
export function createFeatureMiddleware(): Middleware[] {
  clearMarketSubscriptionState();
  return [amountsComeFirst, marketSubscriptionMiddleware];
}
