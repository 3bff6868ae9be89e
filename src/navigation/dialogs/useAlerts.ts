import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from './alertSlice';
import { storeSubscription } from './storeSubscription';

/** Runs the callback when a listed button of a listed dialog is pressed while the component is mounted. */
export function useAlerts(dialogIds: readonly string[], buttonIds: readonly string[], callback: () => void) {
  const { store } = useDependencies();
  const onPress = useEffectEvent(callback);
  const watched = JSON.stringify([dialogIds, buttonIds]);

  useEffect(() => {
    const [dialogs, buttons] = JSON.parse(watched) as [string[], string[]];
    const watch = storeSubscription(store, alertActions.clearAlert)(dialogs, buttons, () => onPress());
    return () => watch.unsubscribe();
  }, [store, watched]);
}

export function useAlert(dialogId: string, buttonId: string, callback: () => void) {
  useAlerts([dialogId], [buttonId], callback);
}
