import { filter, firstValueFrom, map } from 'rxjs';
import type { AppThunk } from '#/store/storeTypes';
import { alertActions, type DialogConfig } from '../model/alertSlice';
import { hasEnded } from '../model/appStateSlice';

/**
 * Shows a dialog and gives the id of the button that the customer presses; nothing when the dialog is taken back, or the
 * app ends. For what has to go on though the component that began it may be gone by then.
 */
export const askInDialog =
  (dialog: DialogConfig): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState, { store }) => {
    const earlier = getState().alert.action;
    dispatch(alertActions.showAlert(dialog));
    const end = await firstValueFrom(
      store
        .observe((state) => state)
        .pipe(
          map((state) => {
            const { action, dialog: shown, dialogQueue } = state.alert;
            // A window of the platform may outlast it.
            if (hasEnded(state)) return { buttonId: undefined };
            if (action !== earlier && action?.dialogId === dialog.id) return { buttonId: action.buttonId };
            const isThere = shown?.id === dialog.id || dialogQueue.some(({ id }) => id === dialog.id);
            return isThere ? undefined : { buttonId: undefined };
          }),
          filter((outcome) => outcome !== undefined),
        ),
    );
    if (end.buttonId !== undefined) dispatch(alertActions.clearAlert(dialog.id));
    return end.buttonId;
  };
