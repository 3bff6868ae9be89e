import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DialogConstants, dialogTypeOf } from './DialogConstants';

export const DialogContentStyle = {
  Modal: 'Modal',
  Alert: 'Alert',
  StackedAlert: 'StackedAlert',
  ActionSheet: 'ActionSheet',
} as const;
export type DialogContentStyle = (typeof DialogContentStyle)[keyof typeof DialogContentStyle];

/** What a press on the button opens: an address or a route of the app. */
export interface DialogButtonLink {
  kind: string;
  details: object;
}

export interface DialogButton {
  /** "positive", "neutral", "negative" or "close"; in an action sheet the option's own id. */
  id: string;
  text: string;
  /** For screen readers. */
  title?: string;
  style?: 'primary' | 'secondary' | 'tertiary' | 'naked' | 'nakedWhite' | 'destructive' | 'default';
  link?: DialogButtonLink;
}

export interface DialogModalProps {
  fullHeight?: boolean;
  fullWidth?: boolean;
  small?: boolean;
  overflow?: 'visible' | 'hidden';
  contentStyles?: object;
  shouldCloseOnOverlayClick?: boolean;
  /** Default true: a tap outside presses "close". */
  shouldCloseOnTapOutside?: boolean;
  touchableWithoutFeedback?: boolean;
}

/** What a dialog keeps while it is on show. */
export interface DialogState {
  /** Of an action sheet. */
  shouldShow?: boolean;
  [member: string]: unknown;
}

export interface DialogConfig {
  id: string;
  contentStyle: DialogContentStyle;
  title?: string;
  message?: string;
  buttons?: DialogButton[];
  /** For large screens of the web build. */
  desktopButtons?: DialogButton[];
  modalProps?: DialogModalProps;
  /** Its state at first. */
  defaultValue?: DialogState;
  dialogData?: unknown;
  selectionPress?: (buttonId: string) => void;
  defaultButtonId?: string;
}

export interface DialogAction {
  dialogId: string;
  buttonId: string;
}

interface AlertState {
  dialog?: DialogConfig;
  dialogQueue: DialogConfig[];
  dialogNext?: DialogConfig;
  /** The last press that nobody has acted on yet. */
  action?: DialogAction;
}

const initialState: AlertState = { dialogQueue: [] };

const without = (state: AlertState, isMeant: (id: string) => boolean): AlertState => ({
  ...state,
  dialog: state.dialog && isMeant(state.dialog.id) ? undefined : state.dialog,
  dialogQueue: state.dialogQueue.filter(({ id }) => !isMeant(id)),
});

const alertSlice = createSlice({
  name: 'alert',
  initialState,
  reducers: {
    /** One dialog of an id at a time: the visible one stays, a waiting one takes the newer record in its place. */
    showAlert: (state, { payload }: PayloadAction<DialogConfig>): AlertState => {
      const current = state as AlertState;
      if (current.dialog?.id === payload.id) return current;
      const isWaiting = current.dialogQueue.some(({ id }) => id === payload.id);
      const dialogQueue = isWaiting
        ? current.dialogQueue.map((dialog) => (dialog.id === payload.id ? payload : dialog))
        : [...current.dialogQueue, payload];
      return { ...current, dialogQueue };
    },
    promoteToNext: (state, { payload }: PayloadAction<DialogConfig>): AlertState => ({
      ...(state as AlertState),
      dialogNext: payload,
    }),
    promoteToVisible: (state, { payload }: PayloadAction<DialogConfig>): AlertState => ({
      ...(state as AlertState),
      dialog: payload,
      dialogNext: undefined,
      dialogQueue: (state as AlertState).dialogQueue.filter(({ id }) => id !== payload.id),
    }),
    /** Another page has taken its place: it comes after those that wait. */
    postponeAlert: (state, { payload: dialogId }: PayloadAction<string>): AlertState => {
      const { dialog, ...rest } = state as AlertState;
      if (dialog?.id !== dialogId) return state as AlertState;
      return { ...rest, dialogQueue: [...rest.dialogQueue, dialog] };
    },
    /** A window whose dialog was taken back may still be pressed; that doesn't end the dialog after it. */
    actionAlert: (state, { payload }: PayloadAction<DialogAction>): AlertState => {
      const { dialog, ...rest } = state as AlertState;
      return { ...rest, action: payload, dialog: dialog?.id === payload.dialogId ? undefined : dialog };
    },
    /** Who clears late names the dialog that is meant: by then another one may be on show. */
    clearAlert: (state, { payload: dialogId }: PayloadAction<string | undefined>): AlertState => {
      const { dialog, ...rest } = state as AlertState;
      const isMeant = dialogId === undefined || dialogId === dialog?.id;
      return { ...rest, dialog: isMeant ? undefined : dialog, action: undefined };
    },
    removeAlertId: (state, { payload }: PayloadAction<string>) => without(state as AlertState, (id) => id === payload),
    alertRemoveIds: (state, { payload }: PayloadAction<readonly string[]>) =>
      without(state as AlertState, (id) => payload.includes(id)),
  },
});

const customersDialogs: readonly string[] = [
  DialogConstants.DIALOG_ID_BET_NOT_SENT,
  DialogConstants.DIALOG_ID_BET_UNANSWERED,
  DialogConstants.DIALOG_ID_UNANSWERED,
  DialogConstants.DIALOG_ID_UNDERTAKING_DONE,
  DialogConstants.DIALOG_ID_FURTHER_BET,
  DialogConstants.DIALOG_ID_CASHOUT_ERROR,
  DialogConstants.DIALOG_ID_BET_BACK_ERROR,
];
/** What has become of a request, or that nobody knows yet, concerns the one who has made it. */
export const withoutCustomersDialogs = (former: AlertState): AlertState =>
  without(former, (id) => customersDialogs.includes(dialogTypeOf(id)));

export const alertActions = alertSlice.actions;
export const alertReducer = alertSlice.reducer;
