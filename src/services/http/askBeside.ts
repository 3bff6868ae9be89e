import axios, { type CancelToken } from 'axios';
import { answerInTime } from '#/shell/bridge/answerInTime';

/** The last one comes before the caller's 30 s have passed. */
const NEXT_TRY_AFTER_MS = 9_000;
const yes = () => true;

/**
 * For requests that only ask. What was sent in a tunnel never gets an answer, a slow service gives one in the end: after a
 * while the same is asked again, beside the first time, and whichever answer comes first counts. How long to wait for
 * one at all is for the caller to say.
 */
export async function askBeside<Answer>(
  ask: (cancelToken: CancelToken) => Promise<Answer>,
  callersToken: CancelToken,
): Promise<Answer> {
  const source = axios.CancelToken.source();
  void callersToken.promise.then(({ message }) => source.cancel(message));

  async function tryAgainAndAgain(): Promise<Answer> {
    const current = ask(source.token);
    const hasEnded = await answerInTime(current.then(yes, yes), NEXT_TRY_AFTER_MS);
    if (hasEnded) return current;
    const next = tryAgainAndAgain();
    return Promise.race([current.catch(() => next), next.catch(() => current)]);
  }
  try {
    return await tryAgainAndAgain();
  } finally {
    source.cancel();
  }
}
