import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { merge } from 'rxjs';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { RootState } from './storeTypes';

/** Calls back for each action of these types, with the state as the action has left it. */
export function useObserveStoreAction<Action extends UnknownAction>(
  actionTypes: readonly string[],
  callback: (action: Action, state: RootState) => void,
) {
  const { store } = useDependencies();
  const onAction = useEffectEvent(callback);
  // As one text, so that a new list of the same types starts nothing anew.
  const typesText = actionTypes.join(' ');

  useEffect(() => {
    const types = typesText.split(' ').filter(Boolean);
    const actions = merge(...types.map((type) => store.observe<Action>(type)));
    const subscription = actions.subscribe((action) => onAction(action, store.getState()));
    return () => subscription.unsubscribe();
  }, [store, typesText]);
}
