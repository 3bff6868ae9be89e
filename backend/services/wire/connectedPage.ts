/*
 * Builds a web page whose buttons talk to the app that embeds it. createConnectedPage joins the
 * style, a status line and the caller's content, and passes the browser script on with the
 * attachments that adding a bet needs. In the browser, a press on a new bet posts a request and
 * shows as pressed through pending until the app answers with sessionUpdated, which replaces the
 * session and clears pending, or with addToBetslipRejected. The markup of the buttons and the
 * script meet only in class names and data attributes, so they have to change together.
 */
import type { AddToBetslipPayload, NativeToAppActions } from '#/casino/connectedPage/pageMessages';
import type { Runner } from '../../world/worldTypes.ts';
import type { ServiceCall } from '../service.ts';
import { attach } from './attachments.ts';
import { toWireOdds } from './odds.ts';
import { createWebPage, escapeHtml } from './webPage.ts';

export interface OfferedSelection {
  marketId: string;
  runner: Runner;
}

/** Presses on it ask something of the app. */
export function appButton<Type extends keyof NativeToAppActions>(
  label: string,
  type: Type,
  payload?: NativeToAppActions[Type],
) {
  // JSON is full of double quotes, so it has to be escaped to fit in the attribute. The browser
  // undoes that before the script parses dataset.request. A missing payload is sent as an empty
  // object.
  const request = escapeHtml(JSON.stringify({ type, payload: payload ?? {} }));
  return `<button class="ask" data-request="${request}">${escapeHtml(label)}</button>`;
}

export const betButton = ({ marketId, runner }: OfferedSelection) => {
  const { americanDisplayOdds, decimalDisplayOdds } = toWireOdds(runner.decimalOdds);
  // A negative number brings its own sign, so only positive ones get one added below: 150 is shown
  // as +150, -110 stays as it is.
  const american = americanDisplayOdds.americanOddsInt;
  // The script joins data-market and data-selection with a hyphen and looks for the result in
  // session.betslipIds. The empty b element must stay the last child, because draw() writes the
  // odds into lastElementChild.
  return `<button class="bet" aria-pressed="false" data-market="${marketId}" data-selection="${runner.selectionId}"
    data-american="${american > 0 ? '+' : ''}${american}" data-decimal="${decimalDisplayOdds.decimalOdds.toFixed(2)}"
    >${escapeHtml(runner.name)} <b></b></button>`;
};

/**
 * The script sets alone or connected on the body. Alone hides the buttons that need an app,
 * connected hides the hint that sends people to it.
 */
const style = `<style>
  .row { display: flex; gap: 8px }
  .row > * { flex: 1; min-width: 0; margin: 4px 0 }
  .bet { overflow-wrap: anywhere }
  .bet b { display: block }
  .bet[aria-pressed=true] { background: #066370; color: white }
  h2 { font-size: 16px; margin: 20px 0 4px }
  .alone .bet, .alone .ask, .connected .only-alone { display: none }
</style>`;

/** What the page keeps of the app's messages, and what it asks in return. */
const script = `
  let session = { betslipIds: [], isLoggedIn: false, oddsDisplayType: '' };
  /** Pressed, and not yet heard of. */
  const pending = new Set();
  const bets = [...document.querySelectorAll('.bet')];
  const idOf = ({ dataset }) => dataset.market + '-' + dataset.selection;
  function draw() {
    for (const bet of bets) {
      bet.setAttribute('aria-pressed', session.betslipIds.includes(idOf(bet)) || pending.has(idOf(bet)));
      bet.lastElementChild.textContent = session.oddsDisplayType === 'DECIMAL_ODDS' ? bet.dataset.decimal : bet.dataset.american;
    }
    const balance = (session.playableBalance ?? 0).toLocaleString('en-US', { style: 'currency', currency: 'USD' });
    status.textContent = session.isLoggedIn ? 'Balance ' + balance : 'Not logged in';
  }
  const status = document.querySelector('[role=status]');
  for (const bet of bets) bet.onclick = () => {
    const { market, selection } = bet.dataset;
    const id = idOf(bet);
    if (session.betslipIds.includes(id)) {
      post('RemoveFromBetslip', { ids: [id], marketAndSelectionIds: [{ marketId: market, selectionId: Number(selection) }] });
      return;
    }
    pending.add(id);
    draw();
    post('AddToBetslip', { ...attachments, ids: [id], crossSellTab: document.title });
  };
  for (const button of document.querySelectorAll('.ask')) button.onclick = () => {
    const { type, payload } = JSON.parse(button.dataset.request);
    post(type, payload);
  };
  addEventListener('message', ({ source, data }) => {
    if (source !== parent) return;
    if (data.type === 'sessionUpdated') {
      session = data.payload;
      pending.clear();
      // In a web view a page has nobody around it, and yet there is an app.
      document.body.className = 'connected';
    }
    if (data.type === 'addToBetslipRejected') for (const id of data.payload.ids) pending.delete(id);
    draw();
  });
  document.body.className = parent === window ? 'alone' : 'connected';
  draw();
  post('FirstLoadComplete');`;

/** A page of another product that works with the app around it. In a plain browser there is nothing to bet with. */
export function createConnectedPage(
  { world, query }: Pick<ServiceCall, 'world' | 'query'>,
  title: string,
  content: string,
  marketIds: readonly string[] = [],
  origin: Pick<AddToBetslipPayload, 'analyticsModule' | 'source'> = {
    analyticsModule: 'star_players_list',
    source: 'explore',
  },
) {
  // These records go out with each AddToBetslip message, so marketIds should cover the markets of
  // the bet buttons in content.
  const { markets, events, competitions } = attach(world, marketIds);
  const attachments = JSON.stringify({ markets, events, competitions, ...origin }).replaceAll('<', '\\u003c');
  // Any theme but "dark", a missing one included, gives the light scheme.
  const scheme = `<style>:root { color-scheme: ${query.theme === 'dark' ? 'dark' : 'light'} }</style>`;
  return createWebPage(
    title,
    `${style}${scheme}<p role="status"></p><p class="only-alone">Bets are placed in the Sportsbook app.</p>${content}`,
    `const attachments = ${attachments};${script}`,
  );
}
