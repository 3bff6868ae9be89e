import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ActionSheet } from '#/design-system/sheets/actionSheet/ActionSheet';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { useStateSelector } from '#/store/useStateSelector';
import { AlertDialog, StackedDialog } from './AlertDialog';
import { AlertModal } from './AlertModal';
import { promoteToNext, promoteToVisible } from '../model/alertSelectors';
import { alertActions, type DialogConfig, DialogContentStyle, type DialogState } from '../model/alertSlice';
import { type ContentFactory, nullDialogFactory } from './dialogContent';

const factories: Partial<Record<string, ContentFactory>> = {
  [DialogContentStyle.ActionSheet]: ActionSheet,
  [DialogContentStyle.Alert]: AlertDialog,
  [DialogContentStyle.StackedAlert]: StackedDialog,
};

function dialogContentResolver(dialog: DialogConfig) {
  return (factories[dialog.contentStyle] ?? nullDialogFactory)(dialog);
}

/** Shows the dialogs of the app, one at a time and in order. Mounted once, at the root. */
export function Alert() {
  const { store } = useDependencies();
  const dialog = useStateSelector((state) => state.alert.dialog);
  const nextDialogFromQueue = useStateSelector(promoteToNext);
  const nextDialog = useStateSelector(promoteToVisible);

  useEffect(() => {
    if (nextDialogFromQueue) store.dispatch(alertActions.promoteToNext(nextDialogFromQueue));
  }, [store, nextDialogFromQueue]);
  useEffect(() => {
    if (nextDialog) store.dispatch(alertActions.promoteToVisible(nextDialog));
  }, [store, nextDialog]);

  const isLargeWindow = useDisplaySize() === DisplaySize.LARGE && !isNative;
  if (!dialog) return null;
  const { buttons, desktopButtons = buttons } = dialog;
  const shown = isLargeWindow ? { ...dialog, buttons: desktopButtons } : dialog;
  // Between two dialogs there is always a moment without one, so each starts with a state of its own.
  return <AlertComponent key={dialog.id} dialog={shown} />;
}

function AlertComponent({ dialog }: { dialog: DialogConfig }) {
  if (dialog.contentStyle !== DialogContentStyle.Modal) return <DialogContent dialog={dialog} />;
  return isNative ? <NativeModalOpener dialog={dialog} /> : <AlertModal {...dialog} />;
}

/** An installed app shows a modal dialog on a screen of its own, over whatever is open. */
function NativeModalOpener({ dialog }: { dialog: DialogConfig }) {
  const { router } = useDependencies();
  const open = useEffectEvent(() => router.router.navigate(RouteNames.NATIVE_MODAL, { dialog }));
  useEffect(() => void open(), []);
  return null;
}

function DialogContent({ dialog }: { dialog: DialogConfig }) {
  const { store, analytics, router } = useDependencies();
  const theme = useStyleTheme();
  const safeArea = useSafeInsets();
  const [state, setState] = useState<DialogState>(dialog.defaultValue ?? {});

  return dialogContentResolver(dialog)({
    dialogDispatch: {
      actionAlert: (action) => void store.dispatch(alertActions.actionAlert(action)),
      clearAlert: () => void store.dispatch(alertActions.clearAlert(dialog.id)),
      removeAlertId: (id) => void store.dispatch(alertActions.removeAlertId(id)),
    },
    analytics,
    router,
    theme,
    safeArea,
    state,
    setState,
  });
}
