import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { BetslipChangesToAccept } from './pendingBet';

const createDialog = (id: string, title: string, message: string, buttonText: string): DialogConfig => ({
  id,
  contentStyle: DialogContentStyle.Alert,
  title,
  message,
  buttons: [{ id: 'positive', style: 'secondary', text: buttonText }],
});

export function betslipChangeDialog(change: BetslipChangesToAccept): DialogConfig {
  if (change === BetslipChangesToAccept.PRICE_CHANGE) {
    return createDialog(
      DialogConstants.DIALOG_ID_BET_PRICE_CHANGE_ERROR,
      QVLocalisedString('betslipErrorDialog.priceChange.heading'),
      QVLocalisedString('betslipErrorDialog.priceChange.body'),
      QVLocalisedString('betslipErrorDialog.priceChange.buttonText'),
    );
  }
  if (change === BetslipChangesToAccept.REWARD_LOST) {
    return createDialog(
      DialogConstants.DIALOG_ID_BET_PRICE_CHANGE_ERROR,
      QVLocalisedString('betslipErrorDialog.rewards.heading'),
      QVLocalisedString('betslipErrorDialog.rewards.expired.rewards.body'),
      QVLocalisedString('betslipErrorDialog.rewards.buttonText'),
    );
  }
  if (change === BetslipChangesToAccept.OTHER_BETS) {
    return createDialog(
      DialogConstants.DIALOG_ID_BET_PRICE_CHANGE_ERROR,
      QVLocalisedString('betslipErrorDialog.invalidBetType.heading'),
      QVLocalisedString('betslipErrorDialog.invalidBetType.body'),
      QVLocalisedString('betslipErrorDialog.generalError.buttonText'),
    );
  }
  return createDialog(
    DialogConstants.DIALOG_ID_BET_PLACEMENT_REQUESTED_HANDICAP_NOT_AVAILABLE,
    QVLocalisedString('betslipErrorDialog.handicapNotAvailable.heading'),
    QVLocalisedString('betslipErrorDialog.handicapNotAvailable.body'),
    QVLocalisedString('betslipErrorDialog.generalError.buttonText'),
  );
}
