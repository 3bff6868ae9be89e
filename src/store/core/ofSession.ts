import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { accountActions } from '#/account/model/accountSlice';

/**
 * Marks what belongs to a customer: it goes with their session, however that ends, and the next customer finds the first
 * day. `startAnew` is for a slice of which a part stays.
 */
export function ofSession<State, Preloaded = State>(
  reducer: Reducer<State, UnknownAction, Preloaded>,
  startAnew: (former: State | Preloaded) => State | undefined = () => undefined,
): Reducer<State, UnknownAction, Preloaded> {
  return (state, action) =>
    reducer(state !== undefined && accountActions.logout.match(action) ? startAnew(state) : state, action);
}
