import { type ComponentType, useEffect } from 'react';
import { getAppPart } from '#/config/dependencies/appPart';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { alertActions, type DialogConfig } from '../model/alertSlice';
import { dialogTypeOf } from '../model/DialogConstants';

/** For a dialog with nothing to show: it would cover the app, and not every one lets the customer close it. */
function EndedDialog({ id }: Pick<DialogConfig, 'id'>) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    console.error(`Nothing to show for the dialog ${id}`);
    dispatch(alertActions.removeAlertId(id));
  }, [dispatch, id]);
  return null;
}

/** What a modal dialog shows: it gets the whole record. */
export type DialogBody = ComponentType<DialogConfig>;

export const mapDialogIdToModalComponent = (id: string): DialogBody =>
  getAppPart('dialogBodies')?.[dialogTypeOf(id)] ?? EndedDialog;
