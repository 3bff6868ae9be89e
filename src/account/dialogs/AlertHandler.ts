/*
 * Gathers the listeners for dialog buttons and the support chat in one component that draws
 * nothing. They work only while it is mounted.
 */
import { useAlert } from '#/navigation/dialogs/useAlerts';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { permissions } from '#/shell/device/permissions';
import { useLocationDialogAnswers } from '../geolocation/dialogs/useLocationDialogAnswers';
import { useLogoutDialogAnswers } from '../session/useLogoutDialogAnswers';
import { useSalesforceSupportListeners } from '../support/useSalesforceSupportListeners';

/** Answers the buttons of dialogs whose senders don't stay to hear which one was pressed. */
export function AlertHandler() {
  useSalesforceSupportListeners();
  useLocationDialogAnswers();
  useLogoutDialogAnswers();
  useAlert(DialogConstants.DIALOG_ID_NOTIFICATION_PERMISSIONS, 'positive', handleEnableNotifications);
  return null;
}

/**
 * Nobody waits for the outcome, so a failed request is caught here and only logged; otherwise it
 * would be an unhandled rejection.
 */
function handleEnableNotifications() {
  permissions
    .request('android.permission.POST_NOTIFICATIONS')
    .catch((error: unknown) => console.warn('The permission to notify could not be asked for:', error));
}
