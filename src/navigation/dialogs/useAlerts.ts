import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from '../model/alertSlice';
import { type AlertWatch, storeSubscription } from './storeSubscription';

/**
 * Runs the callback when one of the buttons of one of the dialogs is pressed while the component is mounted. The watch
 * is renewed with the callback and the extra dependencies, not with the lists.
 */
export function useAlerts(
  dialogIds: readonly string[],
  buttonIds: readonly string[],
  callback: () => void,
  extraDependencies: readonly unknown[] = [],
) {
  const { store } = useDependencies();
  const watch = useRef<AlertWatch>(undefined);

  useEffect(() => {
    const current = storeSubscription(store, alertActions.clearAlert)(dialogIds, buttonIds, callback, watch.current);
    watch.current = current;
    return () => current.unsubscribe();
    // oxlint-disable-next-line react/exhaustive-deps -- new lists alone don't start a new watch
  }, [store, callback, ...extraDependencies]);
}

export function useAlert(dialogId: string, buttonId: string, callback: () => void) {
  useAlerts([dialogId], [buttonId], callback);
}
