import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

/** A restart brings back only some members of a slice; the others start as on the first day. */
export function completeRestoredState<State extends object>(
  reducer: Reducer<State>,
  initialState: State,
  restore = (initial: State, stored: Partial<State>): State => ({ ...initial, ...stored }),
): Reducer<State, UnknownAction, Partial<State>> {
  const keys = Object.keys(initialState);
  const isComplete = (state: Partial<State>): state is State => keys.every((key) => key in state);
  return (state, action) =>
    reducer(state === undefined || isComplete(state) ? state : restore(initialState, state), action);
}
