/*
 * Passes a link and its message to another app, as a thunk. It reports the choice, fills in the
 * target's address, asks the system whether it can be opened, and opens it. A missing app leads to
 * a report and an alert, a failed opening to a report alone.
 */
import { Linking } from 'react-native';
import { EventNames } from '#/analytics';
import type { EventParameters } from '#/analytics/analyticsTypes';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import type { AppThunk } from '#/store/storeTypes';
import { DIALOG_ID_SHARE_BET_ERROR_APP_NOT_SUPPORTED, ShareBetErrorReason } from '../shareVocabulary';
import { buildShareAddress, type ShareTarget } from './shareTargets';

/**
 * Only makes the action; the thunk dispatches it. The localised name of the target fills the gap
 * in both title and text.
 */
function createNotInstalledDialog({ nameCopyKey }: ShareTarget) {
  const platform = QVLocalisedString(nameCopyKey);
  return alertActions.showAlert({
    id: DIALOG_ID_SHARE_BET_ERROR_APP_NOT_SUPPORTED,
    contentStyle: DialogContentStyle.Alert,
    title: QVLocalisedString('shareBet.appNotInstalledError.title', { platform }),
    message: QVLocalisedString('shareBet.appNotInstalledError.body', { platform }),
    buttons: [{ id: 'neutral', text: QVLocalisedString('shareBet.appNotInstalledError.accept') }],
  });
}

/** Hands a link to one of the customer's apps; `details` is what reports say of it. */
export const shareToTarget =
  (
    target: ShareTarget,
    { url, message }: { url: string; message: string },
    details: EventParameters,
  ): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { analytics }) => {
    const reportFailure = (errorReason: ShareBetErrorReason) =>
      analytics.log(EventNames.SOCIAL_SHARE_LINK_SELECTED_ERROR, { ...details, errorReason });

    // Logged before anything is checked, so that a choice counts even if no app opens.
    analytics.log(EventNames.SOCIAL_SHARE_LINK_SELECTED, details);
    const address = buildShareAddress(target.url, url, message);
    // Whether there is such an app is more than some systems tell.
    const canOpen = await Linking.canOpenURL(address).catch(() => undefined);
    if (canOpen === undefined) return;
    // Here the system has answered no, and openURL is not tried.
    if (!canOpen) {
      reportFailure(ShareBetErrorReason.APP_NOT_INSTALLED);
      dispatch(createNotInstalledDialog(target));
      return;
    }
    try {
      // Resolves when the address has been opened. The report after it therefore says that the
      // customer got to the app, not that they sent the message there.
      await Linking.openURL(address);
      analytics.log(EventNames.SOCIAL_SHARE_LINK_SHARED, details);
    } catch {
      reportFailure(ShareBetErrorReason.ERROR_SHARING);
    }
  };
