import { mergeMap, type Observable } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { getBetslipChangesToAccept } from '../../wallets/pendingBet';
import { handleWebviewMessages, type WebViewEffect } from './handleWebviewMessages';
import { type PostedMessage, type WebViewMessage, WVMessageType } from './webViewMessages';

/** Only the app can say what has changed on the betslip, as of the moment at which the funds arrive. */
function addBetslipChanges({ type, payload }: PostedMessage, { store }: Pick<Dependencies, 'store'>) {
  if (type !== WVMessageType.TOP_UP_COMPLETE_ACTION || typeof payload !== 'object' || !payload)
    return { type, payload };
  const { betNowSource, betKey } = payload as WebViewMessage['payload'];
  const betslipChangesToAccept = getBetslipChangesToAccept(store.getState(), String(betNowSource), betKey);
  return { type, payload: { ...payload, betslipChangesToAccept } };
}

export default function webViewMessageStream(
  messages$: Observable<PostedMessage>,
  dependencies: Pick<Dependencies, 'store'>,
): Observable<WebViewEffect> {
  return messages$.pipe(mergeMap((message) => handleWebviewMessages(addBetslipChanges(message, dependencies)) ?? []));
}
