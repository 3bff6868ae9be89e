import { HostType } from '#/config/environment/hostTypes';
import { closeModalUrl } from '#/config/theme/webView/externalUrlBlockList';
import { Answer, customerBookOf, service, type ServiceCall } from './service.ts';

/** Browsers find every such host on this machine, and the app trusts none of them. */
const strangerHost = 'stranger.localhost';

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

function readCookies(header = ''): Partial<Record<string, string>> {
  const pairs = header.split('; ').map((pair) => pair.split('=') as [string, string?]);
  return Object.fromEntries(pairs.map(([name, value = '']) => [name, decodeURIComponent(value)]));
}

/** "token-rewards" reads "Token rewards". */
function toTitle(path: string) {
  const words = path.replaceAll('-', ' ');
  return escapeHtml(words.charAt(0).toUpperCase() + words.slice(1));
}

function createPage(title: string, content: string, script: string): Answer {
  const html = `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>${title}</title>
  <style>
    :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif }
    body { margin: 24px 16px }
    h1 { font-size: 22px }
    button, a { display: block; box-sizing: border-box; width: 100%; margin: 12px 0; padding: 10px; border-radius: 8px;
      border: 1px solid #1668e3; background: none; color: #1668e3; font: inherit; text-align: center; text-decoration: none }
  </style>
  <h1>${title}</h1>
  ${content}
  <script>
    const post = (type, payload = {}) => parent.postMessage({ type, payload }, '*');
    ${script}
  </script>
</html>`;
  return new Answer(html, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
}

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
    <a href="${closeModalUrl}">Back to the app</a>`,
    `document.querySelector('#deposit')?.addEventListener('click', async ({ target }) => {
      const token = decodeURIComponent(/session=([^;]*)/.exec(document.cookie)[1]);
      const headers = { 'content-type': 'application/json' };
      const body = JSON.stringify({ token, deposit: 25 });
      const { balance } = await (await fetch('/stand-in/wallet', { method: 'POST', headers, body })).json();
      target.textContent = 'Your balance is $' + balance.toFixed(2);
      post('BALANCE_MAY_HAVE_CHANGED_ACTION');
    });`,
  );
}

/** The pages of the account web site that the app shows inside itself. */
export const accountPagesService = service(HostType.ACCOUNT_WEB, {
  'GET /:page': (call) => showPage(call.params.page, call),
  'GET /:section/:page': (call) => showPage(call.params.page, call),
  'GET /:section/:group/:page': (call) => showPage(call.params.page, call),
});
