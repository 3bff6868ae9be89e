import { getBetsTitle } from '#/betslip/placement/wantedBets';
import { type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { getQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';
import { dollarFormatter } from '#/store/maths/money';
import { LinkType } from '#/store/static/linkTypes';
import type { RootState } from '#/store/storeTypes';
import { getHeaderEventName } from '../model/betNames';
import { getMyBetById } from '../model/cashoutSelectors';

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

/** A game's page has a list of its own. */
const findBet = (state: RootState, betId: string) =>
  getMyBetById(state, betId) ??
  Object.values(state.cache.eventRecords)
    .flatMap((record) => record?.eventBets?.activeBets ?? [])
    .find((bet) => bet.betId === betId);

/**
 * "$10 on Bears -3.5": seconds after the press the customer may have pressed for another bet. By then they may have left
 * the page that knows this one, too.
 */
export function getTitleAtPress(state: RootState, betId: string): string {
  const bet = findBet(state, betId);
  if (!bet?.currentSize) return '';
  return getBetsTitle(bet.currentSize, bet.legs, (legs) => getHeaderEventName({ legs }));
}

const sayOfBet = (title: string, message: string) => [title, message].filter(Boolean).join('\n\n');

export function createChangedQuoteDialog(betId: string, betTitle: string, quote: number): DialogConfig {
  const amount = { formattedValue: dollarFormatter(quote) };
  return {
    id: `${DialogConstants.DIALOG_ID_CASHOUT_INVALID_QUOTE_ERROR}-${betId}`,
    contentStyle,
    title: QVLocalisedString('cashout.error.invalidQuote.title'),
    message: sayOfBet(betTitle, QVLocalisedString('cashout.error.invalidQuote.message', amount)),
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

export function createUnavailableDialog(betId: string, betTitle: string, reason: UnavailableReason): DialogConfig {
  return {
    id: `${DialogConstants.DIALOG_ID_CASHOUT_ERROR}-${betId}`,
    contentStyle,
    title: QVLocalisedString(`cashout.error.${reason}.title`),
    message: sayOfBet(betTitle, QVLocalisedString(`cashout.error.${reason}.message`)),
    buttons: [{ id: 'neutral', text: QVLocalisedString(`cashout.error.${reason}.button`) }],
  };
}
