import type { RootState } from '#/app/store/rootReducer';
import { QVAppStateStatus } from './appStateSlice';
import type { DialogConfig } from './alertSlice';

export const getCurrentDialogId = (state: RootState): string | undefined => state.alert.dialog?.id;

/** Dialogs that are asked for in the background wait for the customer to come back. */
function getHead({ alert, appState }: RootState): DialogConfig | undefined {
  return alert.dialog || appState.status !== QVAppStateStatus.ACTIVE ? undefined : alert.dialogQueue[0];
}

export const promoteToNext = getHead;

/** The chosen dialog in its newest form, unless it has been taken out of the queue since. */
export function promoteToVisible(state: RootState): DialogConfig | undefined {
  const head = getHead(state);
  return head?.id === state.alert.dialogNext?.id ? head : undefined;
}
