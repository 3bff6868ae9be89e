import type { UnknownAction } from '@reduxjs/toolkit';
import type { AppStore } from '#/store/storeTypes';
import type { DialogAction } from '../model/alertSlice';

export interface AlertWatch {
  unsubscribe(): void;
  /** The press that this watch saw last. The watch that takes its place starts from it. */
  getLastSeen(): DialogAction | undefined;
}

/**
 * Watches for a press on a button of a dialog. A press that was there before the watch began is not its business: a
 * cash-out row that mounts after one would cash out by itself. One press runs one callback, whoever else watches.
 */
export function storeSubscription(
  store: Pick<AppStore, 'getState' | 'observe' | 'dispatch'>,
  clearAlert: (dialogId: string) => UnknownAction,
) {
  return (
    dialogIds: readonly string[],
    buttonIds: readonly string[],
    callback: () => void,
    previous?: AlertWatch,
  ): AlertWatch => {
    let lastSeen = previous ? previous.getLastSeen() : store.getState().alert.action;
    const subscription = store
      .observe((state) => state.alert.action)
      .subscribe((action) => {
        if (action === lastSeen) return;
        lastSeen = action;
        if (!action || !dialogIds.includes(action.dialogId) || !buttonIds.includes(action.buttonId)) return;
        store.dispatch(clearAlert(action.dialogId));
        callback();
      });
    return { unsubscribe: () => subscription.unsubscribe(), getLastSeen: () => lastSeen };
  };
}
