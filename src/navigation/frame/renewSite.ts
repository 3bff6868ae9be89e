import { isWeb } from '#/config/platform/platformChecks';
import { answerInTime } from '#/shell/bridge/answerInTime';

const STORAGE_KEY = 'siteRenewedAt';
/** Code that a new start doesn't bring either mustn't have the site start for ever. */
const SHORTEST_PAUSE_IN_MS = 10 * 60 * 1000;
/** In a tunnel no answer ever comes, and the customer is to learn that something is missing. */
const LONGEST_WAIT_IN_MS = 5_000;

/** Else an error page of the browser's or the server's would take the place of a site that is loaded anew. */
export const isSiteAnswering = async () =>
  (await answerInTime(fetch('/', { cache: 'no-store' }), LONGEST_WAIT_IN_MS))?.ok === true;

/** A wager, or in a web page, say to deposit. */
const isCustomerWriting = () => ['INPUT', 'TEXTAREA', 'IFRAME'].includes(document.activeElement?.tagName ?? '');

async function startAnew(shortestPauseInMs: number) {
  const pauseInMs = Date.now() - Number(sessionStorage.getItem(STORAGE_KEY));
  if (pauseInMs < shortestPauseInMs || !(await isSiteAnswering()) || isCustomerWriting()) return;
  sessionStorage.setItem(STORAGE_KEY, String(Date.now()));
  location.reload();
  await new Promise(() => {});
}

/**
 * For code that is needed now and could not be loaded. The web site's next version takes this one's files away, and
 * older Chromium never asks again for one that got lost on the way. A new start has them all: it keeps the page and the
 * betslip, and tells what has become of bets on their way. Where there can be none, the error is thrown again.
 */
export async function renewSite(error: unknown, shortestPauseInMs = SHORTEST_PAUSE_IN_MS): Promise<never> {
  // Where the browser refuses storage, nobody would know of the last time.
  if (isWeb) await startAnew(shortestPauseInMs).catch(() => undefined);
  throw error;
}
