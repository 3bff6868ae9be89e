import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { alertActions, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import type { AppThunk } from '#/store/storeTypes';
import { isAnyPlacementOnScreen } from './isAnyPlacementOnScreen';

export const unansweredBetDialogId = (customerRef: string) =>
  `${DialogConstants.DIALOG_ID_BET_UNANSWERED}-${customerRef}`;

function createNotice(betsTitle: string, news: 'unknown' | 'missing' | 'answeredMeanwhile') {
  const { heading, body, button } = QVLocalisedString(`unansweredBets.${news}`);
  return { title: heading, message: [betsTitle, body].join('\n\n'), buttons: [{ id: 'positive', text: button }] };
}

/** It is drawn by the app: it has to go when the outcome comes, and a window of the platform stays. */
export const createUnansweredBetDialog = (
  customerRef: string,
  betsTitle: string,
  news: 'unknown' | 'missing' = 'unknown',
): DialogConfig => ({
  ...createNotice(betsTitle, news),
  id: unansweredBetDialogId(customerRef),
  contentStyle: DialogContentStyle.Modal,
});

function createFurtherBetDialog(unansweredTitles: readonly string[]): DialogConfig {
  const { heading, body, buttons } = QVLocalisedString('unansweredBets.further');
  return {
    id: DialogConstants.DIALOG_ID_FURTHER_BET,
    contentStyle: DialogContentStyle.Alert,
    title: heading,
    message: [...unansweredTitles, body].join('\n\n'),
    buttons: [
      { id: 'positive', text: buttons.positive },
      { id: 'negative', style: 'naked', text: buttons.negative },
    ],
  };
}

const createNotPlacedDialog = (betsTitle: string): DialogConfig => ({
  ...createNotice(betsTitle, 'answeredMeanwhile'),
  id: DialogConstants.DIALOG_ID_BET_NOT_SENT,
  contentStyle: DialogContentStyle.Alert,
});

/** Whether the customer wants a bet though they may have these already. */
export const confirmFurtherBet =
  (betsTitle: string, unansweredTitles: readonly string[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if ((await dispatch(askInDialog(createFurtherBetDialog(unansweredTitles)))) !== 'positive') return false;
    if (!isAnyPlacementOnScreen(getState())) return true;
    // What became of the other bets has come while they were asked: they would take that for the outcome of this one.
    dispatch(alertActions.showAlert(createNotPlacedDialog(betsTitle)));
    return false;
  };
