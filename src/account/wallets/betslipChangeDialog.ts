import { type DialogConfig, DialogContentStyle } from '#/navigation/dialogs/alertSlice';
import { DialogConstants } from '#/navigation/dialogs/DialogConstants';

/** What changed on the betslip while the customer added funds, and must be accepted before the bet is placed. */
export type BetslipChange = 'PRICE_CHANGE' | 'LINE_CHANGE';

const createDialog = (id: string, title: string, message: string, buttonText: string): DialogConfig => ({
  id,
  contentStyle: DialogContentStyle.Alert,
  title,
  message,
  buttons: [{ id: 'positive', style: 'secondary', text: buttonText }],
});

export function betslipChangeDialog(change: BetslipChange): DialogConfig {
  if (change === 'PRICE_CHANGE') {
    return createDialog(
      DialogConstants.DIALOG_ID_BET_PRICE_CHANGE_ERROR,
      QVLocalisedString('betslipErrorDialog.priceChange.heading'),
      QVLocalisedString('betslipErrorDialog.priceChange.body'),
      QVLocalisedString('betslipErrorDialog.priceChange.buttonText'),
    );
  }
  return createDialog(
    DialogConstants.DIALOG_ID_BET_PLACEMENT_REQUESTED_HANDICAP_NOT_AVAILABLE,
    QVLocalisedString('betslipErrorDialog.handicapNotAvailable.heading'),
    QVLocalisedString('betslipErrorDialog.handicapNotAvailable.body'),
    QVLocalisedString('betslipErrorDialog.generalError.buttonText'),
  );
}
