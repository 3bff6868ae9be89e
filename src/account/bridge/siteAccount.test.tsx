import { expect, test, vi } from 'vitest';
import { WVMessageType } from '../webViews/messages/webViewMessages';
import { Account } from './account';
import { connectAccountSite } from './siteAccount';

/** As a page in a frame says it to the app; one in a sandbox is no page of the account site. */
function say(payload: object, isStranger = false) {
  const frame = document.createElement('iframe');
  const message = JSON.stringify({ type: WVMessageType.SESSION_CHANGED, payload });
  if (isStranger) frame.sandbox.add('allow-scripts');
  frame.srcdoc = `<script>parent.postMessage(${message}, '*')</script>`;
  document.body.append(frame);
}

test('in a browser the customer’s session is what the pages of the account site say, and no others', async () => {
  connectAccountSite(location.origin);
  const tokens: (string | undefined)[] = [];
  const stop = await Account.subscribeSession((session) => tokens.push(session?.token));

  say({ session: { token: 'stranger' } }, true);
  say({ session: { token: 'ann', expires: '2026-12-24T00:00:00Z' }, user: { userId: '7' } });
  await expect.poll(() => tokens).toEqual(['ann']);
  expect(await Account.getSessionAsync('Silent')).toMatchObject({ expires: new Date('2026-12-24T00:00:00Z') });
  expect(await Account.getUserAsync()).toEqual({ userId: '7' });

  say({});
  await expect.poll(() => tokens).toEqual(['ann', undefined]);
  stop?.();
});

/** The hidden pages of a site, which answer with what it knows by then, or not at all. */
function openSite() {
  const site = { token: undefined as string | undefined, isAway: false };
  Object.assign(window, { site });
  const script = `
    const { site } = parent;
    if (!site.isAway) {
      if (location.hash.endsWith('/logout')) site.token = undefined;
      const payload = site.token ? { session: { token: site.token } } : {};
      parent.postMessage({ type: '${WVMessageType.SESSION_CHANGED}', payload }, '*');
    }`;
  const page = new Blob([`<script>${script}</script>`], { type: 'text/html' });
  connectAccountSite(`${URL.createObjectURL(page)}#`);
  return site;
}

test('who logs in or out on another tab does so here; without a network nobody is logged out, but who wants to be is', async () => {
  const site = openSite();
  const getToken = async () => (await Account.getSessionAsync('Silent'))?.token;
  expect(await getToken()).toBeUndefined();
  site.token = 'ann';
  expect(await getToken()).toBe('ann');

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  site.isAway = true;
  const check = expect(Account.checkValidSession()).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(3_000);
  await check;
  expect(await getToken()).toBe('ann');

  await Account.clearSession();
  await vi.advanceTimersByTimeAsync(3_000);
  site.isAway = false;
  expect(await getToken()).toBeUndefined();
  expect(site.token).toBe('ann');
  await vi.advanceTimersByTimeAsync(1_000);
  await vi.waitFor(() => expect(site.token).toBeUndefined());
  vi.useRealTimers();
});
