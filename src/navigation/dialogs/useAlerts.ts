import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from '../model/alertSlice';
import { type AlertWatch, storeSubscription } from './storeSubscription';

/** Runs the callback when one of the buttons of one of the dialogs is pressed while the component is mounted. */
export function useAlerts(
  dialogIds: readonly string[],
  buttonIds: readonly string[],
  callback: () => void,
  extraDependencies: readonly unknown[] = [],
) {
  const { store } = useDependencies();
  const watch = useRef<AlertWatch>(undefined);
  // A recycled row may show another dialog's bet with the very same callback. New lists of the same ids start nothing.
  const watched = [...dialogIds, '', ...buttonIds].join(' ');

  useEffect(() => {
    const current = storeSubscription(store, alertActions.clearAlert)(dialogIds, buttonIds, callback, watch.current);
    watch.current = current;
    return () => current.unsubscribe();
    // oxlint-disable-next-line react/exhaustive-deps -- the lists are compared by what they hold
  }, [store, callback, watched, ...extraDependencies]);
}

export function useAlert(dialogId: string, buttonId: string, callback: () => void) {
  useAlerts([dialogId], [buttonId], callback);
}
