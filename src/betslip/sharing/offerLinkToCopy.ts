import { EventNames } from '#/analytics';
import type { EventParameters } from '#/analytics/analyticsTypes';
import { getSessionId } from '#/config/session/sessionSelectors';
import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { copyText } from '#/shell/device/clipboard';
import type { AppThunk } from '#/store/storeTypes';
import { DIALOG_ID_SHARE_BET_ERROR, DIALOG_ID_SHARE_MY_BETS_URL } from './shareVocabulary';

const createCopyDialog = (betId: string) => ({
  id: `${DIALOG_ID_SHARE_MY_BETS_URL}${betId}`,
  contentStyle: DialogContentStyle.Alert,
  title: QVLocalisedString('shareBet.webAlert.title'),
  buttons: [
    { id: 'positive', text: QVLocalisedString('shareBet.webAlert.copyLink') },
    { id: 'neutral', style: 'naked' as const, text: QVLocalisedString('select.optionLabels.cancel') },
  ],
});

function createFailedDialog() {
  const { title, body, ok } = QVLocalisedString('shareBet.errorAlert');
  return {
    id: DIALOG_ID_SHARE_BET_ERROR,
    contentStyle: DialogContentStyle.Alert,
    title,
    message: body,
    buttons: [{ id: 'neutral', text: ok }],
  };
}

/** For browsers that can't hand a link to other apps: the customer takes it along. `details` is what reports say of it. */
export const offerLinkToCopy =
  (url: string, betId: string, details: EventParameters): AppThunk<Promise<void>> =>
  async (dispatch, getState, { analytics }) => {
    const sessionId = getSessionId(getState());
    const answer = await dispatch(askInDialog(createCopyDialog(betId)));
    // The link names the customer, whom the dialog may have outlived.
    if (answer !== 'positive' || getSessionId(getState()) !== sessionId) return;
    try {
      await copyText(url);
    } catch {
      dispatch(alertActions.showAlert(createFailedDialog()));
      return;
    }
    analytics.log(EventNames.SOCIAL_SHARE_LINK_COPIED, details);
  };
