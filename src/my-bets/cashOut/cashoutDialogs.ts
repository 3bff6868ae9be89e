import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { getQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';
import { dollarFormatter } from '#/store/maths/money';
import { LinkType } from '#/store/static/linkTypes';

const contentStyle = DialogContentStyle.Alert;

/** Before the bet is settled: the amount is the one that the customer gets, or they are asked again. */
export function createConfirmDialog(betId: string, quote: number): DialogConfig {
  const amount = { formattedValue: dollarFormatter(quote) };
  const howItWorks = QVLocalisedString('cashout.confirmDialog.buttons.neutral');
  return {
    id: `${DialogConstants.DIALOG_ID_CASHOUT_CONFIRM}-${betId}`,
    contentStyle,
    title: QVLocalisedString('cashout.confirmDialog.title'),
    message: QVLocalisedString('cashout.confirmDialog.message', amount),
    buttons: [
      { id: 'positive', text: QVLocalisedString('cashout.confirmDialog.buttons.positive', amount) },
      {
        id: 'neutral',
        style: 'naked',
        text: howItWorks,
        link: getQuickLinkDetails({ linkType: LinkType.CashOutHowItWorks, title: howItWorks }),
      },
      { id: 'negative', style: 'naked', text: QVLocalisedString('cashout.confirmDialog.buttons.negative') },
    ],
  };
}

export function createChangedQuoteDialog(betId: string, quote: number): DialogConfig {
  const amount = { formattedValue: dollarFormatter(quote) };
  return {
    id: `${DialogConstants.DIALOG_ID_CASHOUT_INVALID_QUOTE_ERROR}-${betId}`,
    contentStyle,
    title: QVLocalisedString('cashout.error.invalidQuote.title'),
    message: QVLocalisedString('cashout.error.invalidQuote.message', amount),
    buttons: [
      { id: 'positive', text: QVLocalisedString('cashout.error.invalidQuote.buttons.positive', amount) },
      { id: 'neutral', style: 'naked', text: QVLocalisedString('cashout.error.invalidQuote.buttons.neutral') },
    ],
  };
}

export type UnavailableReason =
  | 'generalError'
  | 'marketSuspended'
  | 'notEligible'
  | 'betClosed'
  | 'stillOpen'
  | 'sessionEnded';

export function createUnavailableDialog(betId: string, reason: UnavailableReason): DialogConfig {
  return {
    id: `${DialogConstants.DIALOG_ID_CASHOUT_ERROR}-${betId}`,
    contentStyle,
    title: QVLocalisedString(`cashout.error.${reason}.title`),
    message: QVLocalisedString(`cashout.error.${reason}.message`),
    buttons: [{ id: 'neutral', text: QVLocalisedString(`cashout.error.${reason}.button`) }],
  };
}
