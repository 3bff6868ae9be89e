import { EventNames } from '#/analytics';
import { isBetNowSource } from '#/betslip/model/betNowSource';
import { alertActions } from '#/navigation/model/alertSlice';
import { ANALYTICS, type EffectAction, REDUX } from '#/store/effects/effectActions';
import { requestWallet } from '#/store/session/sessionActions';
import { betslipChangeDialog } from '../../wallets/betslipChangeDialog';
import { BetslipChangesToAccept, getPendingBet } from '../../wallets/pendingBet';
import { walletActions } from '../../model/walletsSlice';
import { type WebViewMessage, WVMessageType } from './webViewMessages';

export const USER_DETAILS_UPDATED = 'USER_DETAILS_UPDATED';

export type WebViewEffect = EffectAction | { type: typeof USER_DETAILS_UPDATED; payload: WebViewMessage['payload'] };

const isFilledRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isMessage = (message: unknown): message is WebViewMessage =>
  isFilledRecord(message) && Boolean(message.type) && isFilledRecord(message.payload);

/** The bet that asked for the funds is placed, unless the customer has to look at it again. */
function continueBet({ betslipChangesToAccept, betNowSource, betKey }: WebViewMessage['payload']): WebViewEffect[] {
  const pendingBet = getPendingBet();
  if (!pendingBet || !isBetNowSource(betNowSource)) return [];
  const change = Object.values(BetslipChangesToAccept).find((known) => known === betslipChangesToAccept);
  if (change) return [{ type: REDUX, payload: alertActions.showAlert(betslipChangeDialog(change)) }];
  return [{ type: REDUX, payload: pendingBet.placeBet(betNowSource, betKey, { isDepositReload: true }) }];
}

function updateBalance({ newBalance }: WebViewMessage['payload']): WebViewEffect[] {
  const isBalance = typeof newBalance === 'number' && Number.isFinite(newBalance) && newBalance >= 0;
  return isBalance ? [{ type: REDUX, payload: walletActions.setSportsbookPlayableBalance(newBalance) }] : [];
}

/** What a page's message asks of the app; nothing for a message that the app doesn't know. */
export function handleWebviewMessages(message: unknown): WebViewEffect[] | undefined {
  if (!isMessage(message)) return undefined;
  const { type, payload } = message;
  switch (type) {
    case WVMessageType.BALANCE_MAY_HAVE_CHANGED_ACTION:
      return [{ type: REDUX, payload: requestWallet(true) }];
    case WVMessageType.USER_DETAILS:
    case WVMessageType.SET_USER_DATA_ACTION:
      return [{ type: USER_DETAILS_UPDATED, payload }];
    case WVMessageType.LOG_ANALYTICS:
      return [{ type: ANALYTICS, payload: { event: EventNames.AW_EVENTS, payload: () => payload } }];
    case WVMessageType.TOP_UP_COMPLETE_ACTION:
      return [...updateBalance(payload), ...continueBet(payload)];
    default:
      return undefined;
  }
}
