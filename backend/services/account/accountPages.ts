import { HostType } from '#/config/environment/hostTypes';
import { closeModalUrl } from '#/config/urls/externalUrlBlockList';
import { type Answer, customerBookOf, service, type ServiceCall } from '../service.ts';
import { createWebPage, escapeHtml } from '../wire/webPage.ts';

/** Browsers find every such host on this machine, and the app trusts none of them. */
const strangerHost = 'stranger.localhost';

export function readCookies(header = ''): Partial<Record<string, string>> {
  const pairs = header.split('; ').map((pair) => pair.split('=') as [string, string?]);
  return Object.fromEntries(pairs.map(([name, value = '']) => [name, decodeURIComponent(value)]));
}

/** "token-rewards" reads "Token rewards". */
function toTitle(path: string) {
  const words = path.replaceAll('-', ' ');
  return escapeHtml(words.charAt(0).toUpperCase() + words.slice(1));
}

/** The session is for the app alone, which shares this page's server. */
const sessionScript = `
    const getToken = () => decodeURIComponent(/session=([^;]*)/.exec(document.cookie)?.[1] ?? '');
    const tellSession = ({ token, sessionId, createdAt, expiresAt, user } = {}) => {
      const [created, expires] = [createdAt, expiresAt].map((time) => new Date(time));
      const login = token && { session: { token, sessionId, created, expires }, user };
      post('SESSION_CHANGED', login || {}, location.origin);
    };`;

const createPage = (title: string, content: string, script: string) =>
  createWebPage(title, content, `${sessionScript}\n    ${script}`);

const closeLink = `<a id="close" href="${closeModalUrl}">Back to the app</a>`;

/** Says to the app whatever could do harm, as soon as it is open. */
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

function showPage(path: string, call: ServiceCall): Answer {
  const { host = '', cookie } = call.headers;
  const cookies = readCookies(cookie);
  const [hostname, port] = host.split(':');
  if (hostname === strangerHost) return createStrangersPage(cookie ? cookies : {});

  const customer = customerBookOf(call.world).findSession(cookies.session)?.customer;
  const region = escapeHtml(cookies.sportsbookRegion ?? 'no region');
  return createPage(
    toTitle(path),
    `<p>${customer ? `Logged in as ${escapeHtml(customer.email)}` : 'Not logged in'}, in ${region}.</p>
    ${customer ? '<button id="deposit">Add $25</button>' : ''}
    <a href="http://${strangerHost}:${port}/${HostType.ACCOUNT_WEB}/prize">Follow a stranger’s link</a>
    ${closeLink}`,
    `document.querySelector('#deposit')?.addEventListener('click', async ({ target }) => {
      const headers = { 'content-type': 'application/json' };
      const body = JSON.stringify({ token: getToken(), deposit: 25 });
      const { balance } = await (await fetch('/stand-in/wallet', { method: 'POST', headers, body })).json();
      target.textContent = 'Your balance is $' + balance.toFixed(2);
      post('BALANCE_MAY_HAVE_CHANGED_ACTION');
    });`,
  );
}

/** Any address with a long enough password opens an account, or the one that they have opened before. */
const showEntryPage = (title: string) =>
  createPage(
    title,
    `<form>
      <label>Email<input name="email" type="email" autocomplete="email" required></label>
      <label>Password<input name="password" type="password" autocomplete="current-password" required></label>
      <p role="alert"></p>
      <button>${title}</button>
    </form>
    ${closeLink}`,
    `document.querySelector('form').addEventListener('submit', async (event) => {
      event.preventDefault();
      const headers = { 'content-type': 'application/json' };
      const body = JSON.stringify(Object.fromEntries(new FormData(event.target)));
      const response = await fetch('/stand-in/login', { method: 'POST', headers, body });
      const answer = await response.json();
      if (!response.ok) return void (document.querySelector('[role=alert]').textContent = answer.message);
      document.cookie = 'session=' + answer.token + '; path=/';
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
  'GET /login': () => showEntryPage('Log in'),
  'GET /join': () => showEntryPage('Join'),
  'GET /sso-auth': tellCustomer,
  'GET /logout': endSession,
  'GET /:page': (call) => showPage(call.params.page, call),
  'GET /:section/:page': (call) => showPage(call.params.page, call),
  'GET /:section/:group/:page': (call) => showPage(call.params.page, call),
});
