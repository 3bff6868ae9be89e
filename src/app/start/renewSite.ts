import { lostCode } from '#/navigation/frame/lazyPart';

const STORAGE_KEY = 'siteRenewedAt';
/** Code that a new start doesn't bring either mustn't have the site start for ever. */
const SHORTEST_PAUSE_IN_MS = 10 * 60 * 1000;

const isAnswering = () =>
  fetch('/', { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

async function renewSite() {
  const age = Date.now() - Number(sessionStorage.getItem(STORAGE_KEY));
  // The customer may be typing there, say to deposit.
  const isInWebPage = document.activeElement?.tagName === 'IFRAME';
  if (age < SHORTEST_PAUSE_IN_MS || isInWebPage || !(await isAnswering())) return;
  sessionStorage.setItem(STORAGE_KEY, String(Date.now()));
  location.reload();
  await new Promise(() => {});
}

/**
 * The next version of the site takes this one's files away, and Chromium never asks again for one that got lost on the
 * way. A new start has them all: it keeps the page and the betslip, and tells what has become of bets on their way.
 */
export function renewSiteForLostCode() {
  lostCode.bring = renewSite;
}
