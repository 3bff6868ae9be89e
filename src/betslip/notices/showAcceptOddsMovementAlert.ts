/*
 * Describes the question as an alert with two buttons and leaves the setting itself alone. The
 * answer comes back separately, as an alert action that carries the dialog's id and the pressed
 * button's id.
 */
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';

/**
 * Ties an answer to this question, so whoever handles or imitates the answer should use this
 * constant.
 */
export const DIALOG_ID_ACCEPT_ODDS_MOVEMENT = 'DIALOG_ID_ACCEPT_ODDS_MOVEMENT';

/** Asks before the customer stops accepting other odds. "neutral" turns it off, "positive" leaves it on. */
export const showAcceptOddsMovementAlert = () =>
  alertActions.showAlert({
    id: DIALOG_ID_ACCEPT_ODDS_MOVEMENT,
    contentStyle: DialogContentStyle.StackedAlert,
    title: QVLocalisedString('betSlipContainer.oddsChangeToggleOffAlert.title'),
    message: QVLocalisedString('betSlipContainer.oddsChangeToggleOffAlert.message'),
    buttons: [
      {
        id: 'neutral',
        text: QVLocalisedString('betSlipContainer.oddsChangeToggleOffAlert.turnToggleOffBtnText'),
        style: 'primary',
      },
      {
        id: 'positive',
        text: QVLocalisedString('betSlipContainer.oddsChangeToggleOffAlert.remainAcceptedBtnText'),
        style: 'secondary',
      },
    ],
  });
