import axios, { type CancelToken } from 'axios';
import { answerInTime } from '#/shell/bridge/answerInTime';
import { untilOnlineOr } from './pause';

/** By then what was only held up is there. */
const REST_IN_MS = 2_000;
const yes = () => true;

/**
 * For requests that only ask. What was sent in a tunnel never gets an answer: once the network is back, the same is asked
 * once more. A service that is slow is waited for.
 */
export async function askAgainOnceBack<Answer>(
  ask: (cancelToken: CancelToken) => Promise<Answer>,
  callersToken: CancelToken,
): Promise<Answer> {
  const source = axios.CancelToken.source();
  void callersToken.promise.then(({ message }) => source.cancel(message));
  const first = ask(source.token);
  const hasEnded = first.then(yes, yes);
  await untilOnlineOr(hasEnded);
  if (await answerInTime(hasEnded, REST_IN_MS)) return first;
  // Browsers keep a question back while the same one is under way.
  source.cancel();
  return ask(callersToken);
}
