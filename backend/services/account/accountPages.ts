import { HostType } from '#/config/environment/hostTypes';
import { WebViewCookieName } from '#/account/webViews/view/webViewCookieName';
import { closeModalUrl } from '#/config/urls/externalUrlBlockList';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { dollarFormatter } from '#/store/maths/money';
import type { Cents, Customer } from '../../world/book/bookTypes.ts';
import { playableBalance } from '../../world/book/customerBook.ts';
import { type Answer, bookmakerOf, customerBookOf, service, type ServiceCall } from '../service.ts';
import { helplineIn } from '../regions/regions.ts';
import { createWebPage, escapeHtml } from '../wire/webPage.ts';
import { createAccountTexts } from './accountTexts.ts';

/** Browsers find every such host on this machine, and the app trusts none of them. */
const STRANGERS_HOST = 'stranger.localhost';

export function readCookies(header = ''): Partial<Record<string, string>> {
  const pairs = header.split('; ').map((pair) => pair.split('=') as [string, string?]);
  return Object.fromEntries(pairs.map(([name, value = '']) => [name, decodeURIComponent(value)]));
}

/** "account/token-rewards" reads "Token rewards". */
function toTitle(path: string) {
  const words = (path.split('/').at(-1) ?? '').replaceAll('-', ' ');
  return escapeHtml(words.charAt(0).toUpperCase() + words.slice(1));
}

/**
 * The session is for the app alone, which stands around this page: on this server, another of this machine, or under the
 * site's own name.
 */
const sessionScript = `
    const [around = location.origin] = location.ancestorOrigins ?? [];
    const isApp = /^http:\\/\\/(127\\.0\\.0\\.1|localhost)(:\\d+)?$/.test(around) || around === 'https://${PRIMARY_WEB_HOST}';
    const app = isApp ? around : location.origin;
    const getToken = () => decodeURIComponent(/session=([^;]*)/.exec(document.cookie)?.[1] ?? '');
    const tellSession = ({ token, sessionId, createdAt, expiresAt, user } = {}) => {
      const [created, expires] = [createdAt, expiresAt].map((time) => new Date(time));
      const login = token && { session: { token, sessionId, created, expires }, user };
      post('SESSION_CHANGED', login || {}, app);
    };
    const report = (eventName, parameters = {}) =>
      post('LOG_ANALYTICS', { vendorName: 'gtm', eventName, parameters });`;

const createPage = (title: string, content: string, script: string) =>
  createWebPage(title, content, `${sessionScript}\n    ${script}`);

const closeLink = `<a id="close" href="${closeModalUrl}">Back to the app</a>`;

/** Says to the app whatever could do harm, as soon as it is open. Only tests lead there. */
function createStrangersPage(cookies: object): Answer {
  return createPage(
    'A stranger’s page',
    `<p>This page has told the app to place a bet, to change the balance and to take another customer’s details.</p>
    <p>It got ${Object.keys(cookies).length} cookies from the app.</p>`,
    `post('SET_USER_DATA_ACTION', { userId: '666', firstName: 'Mallory', email: 'mallory@stranger.example' });
    post('TOP_UP_COMPLETE_ACTION', { newBalance: 1e6, betNowSource: 'main_betslip' });
    post('BALANCE_MAY_HAVE_CHANGED_ACTION');`,
  );
}

const toDollars = (cents: Cents) => dollarFormatter(cents / 100);

const describeBalance = ({ wallets }: Customer) =>
  `<p role="status">Your balance is ${toDollars(playableBalance(wallets))}.</p>`;

const describeWallet = (_call: ServiceCall, customer: Customer) =>
  `${describeBalance(customer)}
    <button data-movement="deposit">Add $25</button>
    <button data-movement="withdraw">Withdraw $25</button>`;

/** Above the balance. */
function describeSpend(call: ServiceCall, customer: Customer): string {
  const { paid, returned } = bookmakerOf(call.world).spendOf(customer, 30);
  return `<p>In the last 30 days you have bet ${toDollars(paid)} and got back ${toDollars(returned)}.</p>
    ${describeBalance(customer)}`;
}

const describeLimits = (_call: ServiceCall, { dailyLimit }: Customer) => `<form id="limits">
      <label>The most that I bet within 24 hours, in dollars
        <input name="limit" type="number" min="1" step="0.01" placeholder="No limit" value="${dailyLimit ? dailyLimit / 100 : ''}">
      </label>
      <p role="status"></p>
      <button>Save</button>
    </form>`;

/** What pages show to who is logged in, beside their texts. */
const ownContents: Readonly<Partial<Record<string, typeof describeSpend>>> = {
  account: describeWallet,
  'account/user-limits': describeLimits,
  balance: describeWallet,
  deposit: describeWallet,
  'my-spend': describeSpend,
  'quick-deposit': describeWallet,
  'transaction-history': describeSpend,
  withdrawals: describeWallet,
};

const script = `const ask = async (path, body) => {
      const headers = { 'content-type': 'application/json' };
      return (await fetch(path, { method: 'POST', headers, body: JSON.stringify({ token: getToken(), ...body }) })).json();
    };
    const tell = (words) => (document.querySelector('[role=status]').textContent = words);
    for (const button of document.querySelectorAll('[data-movement]')) {
      button.addEventListener('click', async () => {
        const { movement } = button.dataset;
        const { balance, message } = await ask('/stand-in/wallet', { [movement]: 25 });
        if (!message && movement === 'deposit') report('deposit_success', { depositAmount: 25 });
        else if (!message) report('withdrawal_success', { withdrawalAmount: 25 });
        tell(message ?? 'Your balance is ' + balance.toLocaleString('en-US', { style: 'currency', currency: 'USD' }) + '.');
        post('BALANCE_MAY_HAVE_CHANGED_ACTION');
      });
    }
    document.querySelector('#limits')?.addEventListener('submit', async (event) => {
      event.preventDefault();
      const limit = Number(event.target.limit.value);
      await ask('/stand-in/limit', limit ? { limit } : {});
      tell(limit ? 'Saved. From now on we take no bet that goes beyond it.' : 'You have no limit now.');
    });`;

function showPage(path: string, call: ServiceCall): Answer {
  const { host = '', cookie } = call.headers;
  const cookies = readCookies(cookie);
  if (host.startsWith(STRANGERS_HOST)) return createStrangersPage(cookie ? cookies : {});

  const customer = customerBookOf(call.world).findSession(cookies.session)?.customer;
  const describe = ownContents[path];
  const helpline = helplineIn(cookies[WebViewCookieName.SportsbookRegion]);
  const { title, paragraphs } = createAccountTexts(helpline)[path] ?? {
    title: toTitle(path),
    paragraphs: describe ? [] : ['There is nothing here now.'],
  };
  const own = describe && (customer ? describe(call, customer) : '<p>Log in to see yours.</p>');
  return createPage(title, `${paragraphs.map((text) => `<p>${text}</p>`).join('')}${own ?? ''}${closeLink}`, script);
}

/** Any address with a long enough password opens an account, or the one that they have opened before. */
const showEntryPage = (title: string, successEvent: string, referral = '') =>
  createPage(
    title,
    `<form>
      <label>Email<input name="email" type="email" autocomplete="email" required></label>
      <label>Password<input name="password" type="password" autocomplete="current-password" required></label>
      ${referral && `<input name="referral" type="hidden" value="${escapeHtml(referral)}">`}
      <p role="alert"></p>
      <button>${title}</button>
    </form>
    ${closeLink}`,
    `const { referral } = document.forms[0].elements;
    // Friends may look around first, and join by another way.
    if (referral) document.cookie = 'referral=' + encodeURIComponent(referral.value) + '; path=/';
    document.querySelector('form').addEventListener('submit', async (event) => {
      event.preventDefault();
      const headers = { 'content-type': 'application/json' };
      const body = JSON.stringify(Object.fromEntries(new FormData(event.target)));
      const response = await fetch('/stand-in/login', { method: 'POST', headers, body });
      const answer = await response.json();
      if (!response.ok) return void (document.querySelector('[role=alert]').textContent = answer.message);
      document.cookie = 'session=' + answer.token + '; path=/';
      // First, as the session closes the page.
      report('${successEvent}');
      tellSession(answer);
      post('LOGIN_FLOW_COMPLETED_ACTION');
      // A shell waits for the address that closes the page; a browser's app has closed it by now.
      setTimeout(() => document.querySelector('#close').click(), 500);
    });`,
  );

/** For the app alone, which never shows it: who is logged in here. */
const tellCustomer = () =>
  createPage(
    'Session',
    '',
    `const answer = getToken() && fetch('/stand-in/session?token=' + getToken());
    Promise.resolve(answer).then(async (answer) => tellSession(answer?.ok ? await answer.json() : undefined));`,
  );

function endSession({ world, headers }: ServiceCall): Answer {
  customerBookOf(world).endSession(readCookies(headers.cookie).session ?? '');
  const forget = `document.cookie = 'session=; max-age=0; path=/';`;
  return createPage('You’re logged out', closeLink, `${forget} tellSession();`);
}

/** The pages of the account web site that the app shows inside itself. */
export const accountPagesService = service(HostType.ACCOUNT_WEB, {
  'GET /login': () => showEntryPage('Log in', 'login_success'),
  'GET /join': ({ query }) => showEntryPage('Join', 'registration_successful', query.referral),
  'GET /sso-auth': tellCustomer,
  'GET /logout': endSession,
  'GET /:page': (call) => showPage(call.params.page, call),
  'GET /:section/:page': (call) => showPage(Object.values(call.params).join('/'), call),
  'GET /:section/:group/:page': (call) => showPage(Object.values(call.params).join('/'), call),
});
