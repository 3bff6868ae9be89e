/*
 * Drives the account in a real browser page, with frames that post session messages as the account
 * site does. Two tests let frames speak unasked; the other two connect a small site whose page
 * loads whenever the bridge asks for the session or ends it. The bridge is made once, when its
 * module loads, so a session left over would reach the next test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createTestStorage } from '#/config/storage/testStorage';
import { WVMessageType } from '../webViews/messages/webViewMessages';
import { Account } from './account';
import { connectAccountSite } from './siteAccount';

/** As a page in a frame says it to the app; one in a sandbox is no page of the account site. */
function say(payload: object, isStranger = false) {
  const frame = document.createElement('iframe');
  const message = JSON.stringify({ type: WVMessageType.SESSION_CHANGED, payload });
  // The sandbox gives the frame an opaque origin, which differs from the site's, while a plain
  // srcdoc frame has this page's. It must be set before the frame is appended.
  if (isStranger) frame.sandbox.add('allow-scripts');
  frame.srcdoc = `<script>parent.postMessage(${message}, '*')</script>`;
  document.body.append(frame);
}

test('in a browser the customer’s session is what the pages of the account site say, and no others', async () => {
  connectAccountSite(location.origin, createTestStorage());
  const tokens: (string | undefined)[] = [];
  const stop = await Account.subscribeSession((session) => tokens.push(session?.token));

  // Were this one heard, its token would spoil the comparisons below, whichever frame loads first.
  say({ session: { token: 'stranger' } }, true);
  say({ session: { token: 'ann', expires: '2026-12-24T00:00:00Z' }, user: { userId: '7' } });
  await expect.poll(() => tokens).toEqual(['ann']);
  expect(await Account.getSessionAsync('Silent')).toMatchObject({ expires: new Date('2026-12-24T00:00:00Z') });
  expect(await Account.getUserAsync()).toEqual({ userId: '7' });

  say({ session: null, user: null });
  await expect.poll(() => tokens).toEqual(['ann', undefined]);
  say({ session: { token: 'of a site that says no more' } });
  await vi.waitFor(() => expect(tokens.at(-1)).toBe('of a site that says no more'));
  await Account.clearSession();
  stop?.();
});

test('a page that still knows an ended session doesn’t bring it back, and the next log-in counts', async () => {
  connectAccountSite(location.origin, createTestStorage());
  const tokens: (string | undefined)[] = [];
  const stop = await Account.subscribeSession((session) => tokens.push(session?.token));
  const ann = { session: { sessionId: '1', token: 'ann', created: 'a time that no browser reads' } };
  say(ann);
  await expect.poll(() => tokens).toEqual(['ann']);
  await Account.clearSession();
  // Clearing doesn't call the listener, so the list still has one entry. This message is
  // recognised by sessionId 1 and passed on as no session: hence undefined, not ann twice.
  say(ann);
  await expect.poll(() => tokens).toEqual(['ann', undefined]);
  say({ session: { sessionId: '2', token: 'ann again' } });
  await expect.poll(() => tokens).toEqual(['ann', undefined, 'ann again']);
  await Account.clearSession();
  stop?.();
});

/** The hidden pages of a site, which answer with what it knows when they are asked: at once, later, or not at all. */
function openSite() {
  const site = {
    token: undefined as string | undefined,
    isAway: false,
    late: undefined as (() => void)[] | undefined,
    visits: 0,
  };
  Object.assign(window, { site });
  // These sessions have no id, so an ended one is known by its beginning, made from the token's
  // length: ann has 3 letters and begins on the 23rd, bob bob on the 27th.
  const script = `
    const { site } = parent;
    site.visits += 1;
    if (!site.isAway) {
      if (location.hash.endsWith('/logout')) site.token = undefined;
      const created = '2026-12-2' + site.token?.length + 'T00:00:00Z';
      const payload = site.token ? { session: { token: site.token, created } } : {};
      const answer = () => parent?.postMessage({ type: '${WVMessageType.SESSION_CHANGED}', payload }, '*');
      if (site.late) site.late.push(answer);
      else answer();
    }`;
  const page = new Blob([`<script>${script}</script>`], { type: 'text/html' });
  // After the # both /sso-auth and /logout are only a hash, so one page serves both.
  connectAccountSite(`${URL.createObjectURL(page)}#`, createTestStorage());
  return site;
}
const getToken = async () => (await Account.getSessionAsync('Silent'))?.token;
afterEach(() => vi.useRealTimers());

test('who logs in or out on another tab does so here; without a network nobody is logged out, but who wants to be is', async () => {
  const site = openSite();
  expect(await getToken()).toBeUndefined();
  site.token = 'ann';
  expect(await getToken()).toBe('ann');

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  site.isAway = true;
  const { visits } = site;
  const check = expect(Account.checkValidSession()).rejects.toThrow();
  // The page must load while the site is away, or it would answer after all.
  await vi.waitFor(() => expect(site.visits).toBe(visits + 1));
  await vi.advanceTimersByTimeAsync(3_000);
  await check;
  expect(await getToken()).toBe('ann');

  await Account.clearSession();
  await vi.waitFor(() => expect(site.visits).toBe(visits + 2));
  site.isAway = false;
  // The site still says ann, but the stored beginning marks that session as ended.
  expect(await getToken()).toBeUndefined();
  expect(site.token).toBe('ann');
  // The log-out page that loaded in vain is given up after 30 000 ms; only another one can clear
  // the token.
  await vi.advanceTimersByTimeAsync(31_000);
  await vi.waitFor(() => expect(site.token).toBeUndefined());
});

test('a late answer of the account site counts, but for one from before the customer has logged in', async () => {
  const site = openSite();
  site.late = [];
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  async function askInVain() {
    const { length } = site.late ?? [];
    const question = expect(getToken()).rejects.toThrow();
    await vi.waitFor(() => expect(site.late).toHaveLength(length + 1));
    await vi.advanceTimersByTimeAsync(3_000);
    await question;
  }
  await askInVain();
  site.token = 'bob bob';
  await askInVain();
  // The first answer says nobody, the second bob bob. Once the second counts, the token has
  // changed since the first visit began, so that frame is removed and its answer finds no parent
  // to post to.
  site.late[1]?.();
  await vi.waitFor(async () => expect(await getToken()).toBe('bob bob'));
  site.late[0]?.();
  // Leaves time for a message to arrive, had one been sent; this function isn't faked.
  await new Promise((resolve) => requestAnimationFrame(resolve));
  expect(await getToken()).toBe('bob bob');
});
