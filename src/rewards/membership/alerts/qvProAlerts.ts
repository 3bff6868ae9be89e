import { alertActions, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';

export const QvProAlert = { INTERSTITIAL: 'INTERSTITIAL', SUCCESS: 'SUCCESS' } as const;
export type QvProAlert = (typeof QvProAlert)[keyof typeof QvProAlert];

/** The bodies of these dialogs have their own ways out. */
const createAlert = (id: string): DialogConfig => ({
  id,
  contentStyle: DialogContentStyle.Modal,
  buttons: [],
  modalProps: { shouldCloseOnOverlayClick: false, shouldCloseOnTapOutside: false, touchableWithoutFeedback: false },
});

export const ALERTS: Record<QvProAlert, DialogConfig> = {
  INTERSTITIAL: createAlert(DialogConstants.DIALOG_ID_QVPRO_INTERSTITIAL),
  SUCCESS: createAlert(DialogConstants.DIALOG_ID_QVPRO_SUCCESS),
};

export const showAlertAction = (alert: QvProAlert) => alertActions.showAlert(ALERTS[alert]);
export const hideAlertAction = (alert: QvProAlert) => alertActions.removeAlertId(ALERTS[alert].id);
