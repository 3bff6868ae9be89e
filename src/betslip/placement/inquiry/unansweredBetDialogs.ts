import { askInDialog } from '#/navigation/dialogs/askInDialog';
import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import type { AppThunk } from '#/store/storeTypes';
import { isAnyPlacementOnScreen } from './isAnyPlacementOnScreen';

export const unansweredBetDialogId = (customerRef: string) =>
  `${DialogConstants.DIALOG_ID_BET_UNANSWERED}-${customerRef}`;

/** It is drawn by the app: it has to go when the outcome comes, and a window of the platform stays. */
export function createUnansweredBetDialog(
  customerRef: string,
  betsTitle: string,
  news: 'unknown' | 'missing' = 'unknown',
): DialogConfig {
  const { heading, body, button } = QVLocalisedString(`unansweredBets.${news}`);
  return {
    id: unansweredBetDialogId(customerRef),
    contentStyle: DialogContentStyle.Modal,
    title: heading,
    message: [betsTitle, body].join('\n\n'),
    buttons: [{ id: 'positive', text: button }],
  };
}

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

/** Whether the customer wants a bet though they may have these already. Their receipt may come while they are asked. */
export const confirmFurtherBet =
  (unansweredTitles: readonly string[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) =>
    (await dispatch(askInDialog(createFurtherBetDialog(unansweredTitles)))) === 'positive' &&
    !isAnyPlacementOnScreen(getState());
