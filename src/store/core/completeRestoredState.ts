import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

/** A restart brings back only some members of a slice; the others start as on the first day. */
export function completeRestoredState<State extends object>(
  reducer: Reducer<State>,
  initialState: State,
): Reducer<State, UnknownAction, Partial<State>> {
  const keys = Object.keys(initialState);
  const isComplete = (state: Partial<State>): state is State => keys.every((key) => key in state);
  let lastComplete: State | undefined;
  return (state, action) => {
    const isKnown = state === lastComplete || state === undefined || isComplete(state);
    lastComplete = reducer(isKnown ? (state as State) : { ...initialState, ...state }, action);
    return lastComplete;
  };
}
