/*
 * Turns one of three device settings into a dialog with a button towards the settings and one to
 * dismiss. The setting decides the dialog's id and the wording of the first button, and goes along
 * as dialogData in the form that getLocationErrorContent understands.
 */
import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { LocationErrorType } from './LocationErrorType';

/**
 * useLocationDialogAnswers tells the settings apart by these ids, so a new setting needs an entry
 * here and an answer there.
 */
const dialogIds = {
  [LocationErrorType.LOCATION_SERVICES]: DialogConstants.DIALOG_ID_NATIVE_LOCATION_SERVICES_ERROR,
  [LocationErrorType.LOCATION_PERMISSIONS]: DialogConstants.DIALOG_ID_NATIVE_LOCATION_PERMISSION_ERROR,
  [LocationErrorType.LOCATION_PRECISE]: DialogConstants.DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR,
};

/** Sends the customer to the setting that keeps the app from locating them. */
export function buildNativeLocationErrorDialog(dialogData: LocationErrorType): DialogConfig {
  // Precise location gets the "turn on" wording; services and permissions share the "go to
  // settings" one.
  const isPrecise = dialogData === LocationErrorType.LOCATION_PRECISE;
  const toSettings = isPrecise
    ? {
        text: QVLocalisedString('geoComply.errorModal.notVerified.buttons.turnOnInSettings'),
        title: QVLocalisedString('geoComply.errorModal.notVerified.buttons.turnOnInSettingsLabel'),
      }
    : {
        text: QVLocalisedString('geoComply.errorModal.notVerified.buttons.goToSettings'),
        title: QVLocalisedString('geoComply.errorModal.notVerified.buttons.goToSettingsLabel'),
      };
  return {
    id: dialogIds[dialogData],
    contentStyle: DialogContentStyle.Modal,
    modalProps: { fullHeight: false },
    dialogData,
    buttons: [
      { id: 'positive', style: 'primary', ...toSettings },
      {
        id: 'neutral',
        style: 'nakedWhite',
        text: QVLocalisedString('geoComply.errorModal.notVerified.buttons.dismiss'),
        title: QVLocalisedString('geoComply.errorModal.notVerified.buttons.dismissLabel'),
      },
    ],
  };
}
