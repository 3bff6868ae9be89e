/*
 * Runs the web handler against an axios client whose adapter refuses each address once, in a page
 * where scripts are recorded instead of loaded. The tests play the client script's part by calling
 * the global success callback. Recorded scripts, the offline switch and that callback are reset
 * before each test. The response queue is shared by the whole page and isn't reset, so a test that
 * left a challenge running would make later refusals wait.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CorePx } from '../corePx';
import type { PxEvent } from '../pxEvents';
import { getAppId } from './application';
import { corePxHandler } from './corePxHandler';
import { pxGlobals } from './pxGlobals';

/** What the page has been given to run. It comes at once, unless the customer is offline, and does nothing. */
const scripts: string[] = [];
/**
 * Read at the moment a script is appended, so a test sets it before the request that gets refused.
 */
let isOffline = false;
// The event fires inside append itself, so it reaches only listeners that were attached before the
// element was added.
vi.spyOn(document.head, 'append').mockImplementation((script) => {
  // The attribute keeps the address as written, where the src property would give it resolved
  // against the page.
  scripts.push((script as HTMLScriptElement).getAttribute('src') ?? '');
  (script as HTMLScriptElement).dispatchEvent(new Event(isOffline ? 'error' : 'load'));
});

/**
 * Relative addresses resolve to the page's own origin, which isTrustedScript accepts. Tests spoil
 * single fields of this valid body.
 */
const description = {
  appId: 'app',
  jsClientSrc: '/app/init.js',
  firstPartyEnabled: true,
  uuid: 'u',
  hostUrl: '/h',
  blockScript: '/app/captcha.js',
};

/**
 * Unmounting empties the container but leaves it in the page, so a closed captcha shows as a
 * missing dialog, not a missing container.
 */
const findModal = () => document.querySelector('#px-captcha-modal dialog');

function createContainer() {
  // The sportsbook in "prod" leads to the id "Rq4NwZ7e" and an empty script path.
  const contracts = new Map<string, unknown>([
    [
      'keys/core/libs/core-config-contract',
      { config: async () => ({ appDomain: { product: 'sportsbook' }, environment: { type: 'prod' } }) },
    ],
  ]);
  return {
    resolve: <Contract,>(key: string) => contracts.get(key) as Contract | undefined,
    register(key: string, contract: unknown) {
      // Refusing a taken key is what makes a second initialize on the same container fail.
      if (contracts.has(key)) throw new Error('taken');
      contracts.set(key, contract);
    },
  };
}

/** Its service refuses each address once. */
function createDefendedClient(body: object = description, retry = true) {
  const corePx = corePxHandler(createContainer());
  const events: PxEvent['name'][] = [];
  corePx.addEventListener(({ name }) => events.push(name));
  const sent: InternalAxiosRequestConfig[] = [];
  const client = axios.create({
    adapter: async (config) => {
      // Looked up before this request is recorded: the first "/a" finds nothing and gets 403, the
      // second finds the first and gets 200.
      const isKnown = sent.some(({ url }) => url === config.url);
      sent.push(config);
      const answer = { status: isKnown ? 200 : 403, statusText: '', headers: {}, config, data: isKnown ? 'ok' : body };
      if (isKnown) return answer;
      // The answer goes in as the error's response, from which the interceptor reads body, status
      // and config.
      throw new AxiosError('refused', undefined, config, undefined, answer);
    },
  });
  corePx.applyPxInterceptor(client, retry);
  return { client, events, sent };
}

const endCaptcha = async (isPassed: boolean) => {
  const previous = await vi.waitUntil(() => pxGlobals._pxOnCaptchaSuccess);
  // Cleared before the outcome is told, so the next endCaptcha waits for the function of the
  // repeated challenge. The old function belongs to a promise that is already settled, and a
  // second outcome given to it would be lost.
  pxGlobals._pxOnCaptchaSuccess = undefined;
  previous(isPassed);
};

beforeEach(() => {
  pxGlobals._pxOnCaptchaSuccess = undefined;
  scripts.length = 0;
  isOffline = false;
});
afterEach(() => localStorage.clear());

test('requests refused at once share one captcha, which is shown until it is passed; each is then sent again', async () => {
  const { client, events, sent } = createDefendedClient();
  // Not awaited yet: both requests stay open until the captcha is passed below.
  const answers = Promise.all([client.get('/a'), client.get('/b')]);
  await endCaptcha(false);
  await endCaptcha(false);
  // Nothing behind it can be reached with the keyboard.
  expect(findModal()?.matches(':modal')).toBe(true);
  await endCaptcha(true);

  expect((await answers).map(({ data }) => data)).toEqual(['ok', 'ok']);
  expect(findModal()).toBeNull();
  // The request that ran the challenge and the one that waited in the queue are each sent a second
  // time after a single pass.
  expect(sent.map(({ url }) => url)).toEqual(['/a', '/b', '/a', '/b']);
  // There is one "captcha-requested" for three outcomes, since a failed captcha stays open and
  // isn't requested anew.
  expect(events).toEqual(['captcha-requested', 'captcha-fail', 'captcha-fail', 'captcha-success', 'captcha-closed']);
  expect(scripts).toEqual(['/app/captcha.js']);

  // A pass makes the next challenge count as a first one again, so this refusal renders the
  // captcha and loads its script a second time.
  const next = client.get('/c');
  await endCaptcha(true);
  await next;
  expect(scripts).toEqual(['/app/captcha.js', '/app/captcha.js']);
});

test('a captcha that the app asks for itself stays no longer than until it is passed, either', async () => {
  // The promise is kept rather than awaited, since it settles only after the outcomes given below.
  const isHandled = CorePx.handleFailedRequest(description, 403, '');
  await endCaptcha(false);
  await endCaptcha(true);
  expect(await isHandled).toMatchObject({ type: 'HandledSuccessfully' });
  expect(findModal()).toBeNull();
});

test.each([
  ['lacks a field', { ...description, uuid: undefined, hostUrl: undefined }, ['uuid']],
  ['names a script of a stranger', { ...description, blockScript: 'https://stranger.example/x.js' }, []],
  ['names a client that is no address on the web', { ...description, jsClientSrc: 'data:text/javascript,1' }, []],
])('a refusal that %s reaches the caller, and nothing is run', async (_name, body: object, missing: string[]) => {
  // Fields are removed by name because a key holding undefined still counts as present for
  // Object.hasOwn. In the first case hostUrl stays as such a key, so the lack of uuid alone makes
  // the body fail.
  const sentBody = Object.fromEntries(Object.entries(body).filter(([field]) => !missing.includes(field)));
  const { client, events } = createDefendedClient(sentBody);
  await expect(client.get('/a')).rejects.toThrow('refused');
  // The refusal is sorted out before the challenge starts, so listeners hear nothing either.
  expect([events, findModal(), scripts]).toEqual([[], null, []]);
});

test('a captcha that can not be loaded gives the page back, and the caller its refusal', async () => {
  // The factory logs the failed load; this keeps the expected error out of the test output.
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  isOffline = true;
  const { client } = createDefendedClient();
  await expect(client.get('/a')).rejects.toThrow('refused');
  expect(findModal()).toBeNull();
});

test('a request carries the cookies that bot defence has asked for, those of the page first', async () => {
  localStorage.setItem('x-px-context', '_first,_second,_third');
  localStorage.setItem('x-px-cookies', '_first=old; _second = 2');
  document.cookie = '_first=1';
  const { client, sent } = createDefendedClient(description, false);
  const refused = client.get('/a');
  // Left running beside the request: it waits for the challenge to install its function, then
  // passes it.
  void endCaptcha(true);
  await expect(refused).rejects.toThrow('refused');
  // The context list sets names and order. "_first" is found among the page's cookies before the
  // stored "old", "_second = 2" loses its spaces, and "_third" has no cookie and drops out. One
  // entry also shows that nothing was sent again with retry off.
  expect(sent.map(({ headers }) => headers.get('x-px-context'))).toEqual(['_first=1;_second=2;']);
  // Clearing localStorage leaves cookies alone, so this one is expired by hand.
  document.cookie = '_first=; max-age=0';
});

test('starts the client script of the product and environment, and registers once', async () => {
  const container = createContainer();
  await corePxHandler(container).initialize();
  expect([scripts, pxGlobals._pxAppId]).toEqual([['/Rq4NwZ7e/init.js'], 'Rq4NwZ7e']);
  await expect(corePxHandler(container).initialize()).rejects.toThrow('CorePx already initialized');

  // Without a QV config the page counts as racing's own, and a type other than "prod" or "cert"
  // gets the QA id.
  expect(['prod', 'cert', 'qa'].map((type) => getAppId('racing', type))).toEqual(['Vd6GmQ3a', 'Wn8KpF5t', 'Zc3RjH7v']);
  pxGlobals.QV = { CONFIG: { app: 'qv-dynamic-aw' } };
  // A host page of the sportsbook turns racing into the sportsbook, where each type but "prod"
  // shares one id.
  expect(getAppId('racing', 'cert')).toBe('Lh2XsP9c');
  delete pxGlobals.QV;
});
