import type { StoreEnhancer, UnknownAction } from '@reduxjs/toolkit';
import { Observable, Subject } from 'rxjs';
import type { RootState } from '../storeTypes';

export interface ObservableStore {
  observe(target: string | ((state: RootState) => unknown)): Observable<unknown>;
}

/** Lets any part of the app watch an action type or a selected value as a stream. */
export const observableStoreEnhancer: StoreEnhancer<ObservableStore> = (createStore) => (reducer, preloadedState) => {
  const store = createStore(reducer, preloadedState);
  const actions = new Map<string, Subject<UnknownAction>>();
  const reduced = new Subject<void>();

  const observeActions = (type: string) =>
    new Observable<UnknownAction>((subscriber) => {
      const ofType = actions.get(type) ?? new Subject<UnknownAction>();
      actions.set(type, ofType);
      return ofType.subscribe(subscriber);
    });

  // The value of the moment of delivery: when an earlier listener has changed the state, the next sees that.
  const observeSelector = (selector: (state: RootState) => unknown) =>
    new Observable((subscriber) => {
      const deliver = () => subscriber.next(selector(store.getState() as RootState));
      deliver();
      return reduced.subscribe(deliver);
    });

  return {
    ...store,
    dispatch(action) {
      const result = store.dispatch(action);
      actions.get((action as UnknownAction).type)?.next(action);
      reduced.next();
      return result;
    },
    observe: (target) => (typeof target === 'string' ? observeActions(target) : observeSelector(target)),
  };
};
