import type { UnknownAction } from '@reduxjs/toolkit';
import type { AppStore } from '#/store/storeTypes';

export interface AlertWatch {
  unsubscribe(): void;
}

/**
 * Watches for a press on a button of a dialog. A press that was there before the watch began is not its business: a
 * cash-out row that mounts after one would cash out by itself. One press runs one callback, whoever else watches.
 */
export function storeSubscription(
  store: Pick<AppStore, 'getState' | 'observe' | 'dispatch'>,
  clearAlert: () => UnknownAction,
) {
  return (
    dialogIds: readonly string[],
    buttonIds: readonly string[],
    callback: () => void,
    lastSeen = store.getState().alert.action,
  ): AlertWatch => {
    let seen = lastSeen;
    return store
      .observe((state) => state.alert.action)
      .subscribe((action) => {
        if (action === seen) return;
        seen = action;
        if (!action || !dialogIds.includes(action.dialogId) || !buttonIds.includes(action.buttonId)) return;
        store.dispatch(clearAlert());
        callback();
      });
  };
}
