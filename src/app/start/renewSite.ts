import { lostCode } from '#/navigation/frame/lazyPart';
import { answerInTime } from '#/shell/bridge/answerInTime';

const STORAGE_KEY = 'siteRenewedAt';
/** Code that a new start doesn't bring either mustn't have the site start for ever. */
const SHORTEST_PAUSE_IN_MS = 10 * 60 * 1000;

/** In a tunnel no answer ever comes, and the customer is to learn that something is missing. */
const LONGEST_WAIT_IN_MS = 5_000;

const isAnswering = async () =>
  (await answerInTime(fetch('/', { cache: 'no-store' }), LONGEST_WAIT_IN_MS))?.ok === true;

/** A wager, or in a web page, say to deposit. */
const isCustomerWriting = () => ['INPUT', 'TEXTAREA', 'IFRAME'].includes(document.activeElement?.tagName ?? '');

async function renewSite() {
  const age = Date.now() - Number(sessionStorage.getItem(STORAGE_KEY));
  if (age < SHORTEST_PAUSE_IN_MS || !(await isAnswering()) || isCustomerWriting()) return;
  sessionStorage.setItem(STORAGE_KEY, String(Date.now()));
  location.reload();
  await new Promise(() => {});
}

/**
 * The next version of the site takes this one's files away, and Chromium never asks again for one that got lost on the
 * way. A new start has them all: it keeps the page and the betslip, and tells what has become of bets on their way.
 */
export function renewSiteForLostCode() {
  // Where the browser refuses storage, nobody would know of the last time.
  lostCode.bring = () => renewSite().catch(() => undefined);
}
