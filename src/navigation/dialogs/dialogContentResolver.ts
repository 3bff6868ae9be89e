import { ActionSheet } from '#/design-system/sheets/actionSheet/ActionSheet';
import { AlertDialog, StackedDialog } from './AlertDialog';
import { type DialogConfig, DialogContentStyle } from '../model/alertSlice';
import { type ContentFactory, nullDialogFactory } from './dialogContent';

const factories: Partial<Record<string, ContentFactory>> = {
  [DialogContentStyle.ActionSheet]: ActionSheet,
  [DialogContentStyle.Alert]: AlertDialog,
  [DialogContentStyle.StackedAlert]: StackedDialog,
};

export function dialogContentResolver(dialog: DialogConfig) {
  return (factories[dialog.contentStyle] ?? nullDialogFactory)(dialog);
}
