/*
 * Runs whole shells against a real server in the same process and plays both sides: the app, by
 * calling native modules, and the customer, by pressing buttons on sheets and alert windows. Every
 * test gets a new shell and an empty event list, while the server and what it knows are shared by
 * all of them. That is why most customers appear in one test only. A test that needs another
 * device or its own memory calls `start` again, which replaces the shell that the helpers look at.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { AccountNativeModule } from '#/shell/coreModules/accountModule';
import type { CorePxNativeModule } from '#/shell/coreModules/corePxModule';
import type { WalletNativeModule } from '#/shell/coreModules/walletModule';
import type { geolocation } from '#/shell/device/geolocation';
import type { PermissionsModule } from '#/shell/device/permissions';
import { type RunningServer, startServer } from '../../backend/server.ts';
import type { DeviceState } from './device.ts';
import { Shell, type ShellEvent } from './shell.ts';

let server: RunningServer;
let shell: Shell;
let events: ShellEvent[];

// Port 0 lets the system pick a free one, so the shells take the address from `server.url`.
beforeAll(async () => void (server = await startServer({ seed: 1, port: 0 })));
afterAll(() => server.close());

function start(options: { device?: Partial<DeviceState>; memory?: Storage } = {}) {
  shell = new Shell({ serverOrigin: server.url, ...options });
  events = [];
  shell.events.subscribe((event) => events.push(event));
}
beforeEach(() => start());

/**
 * Looks the module up at each call, so it finds the shell of the latest `start`. The type is the
 * caller's word and is not checked.
 */
const moduleOf = <Module>(name: string) => shell.modules[name] as Module;
const account = () => moduleOf<AccountNativeModule>('AccountModule');
const password = 'long enough';

/** Presses a button of the page that the shell shows. */
function press(label: string, values = {}) {
  // Hands back what the action returns, so that a test can wait for it or expect its refusal. A
  // missing button throws, or a test could pass without having pressed anything.
  const action = shell.sheets.value?.actions.find((candidate) => candidate.label === label);
  if (!action) throw new Error(`No button "${label}"`);
  return action.run(values);
}

test('a customer joins, is told of mistakes, and the app hears of the session until it ends', async () => {
  await account().subscribeSession(undefined);
  // A silent question must answer null and leave the page closed when nobody is logged in.
  expect(await account().getSessionAsync({ hint: 'Silent' }, undefined)).toBeNull();
  expect(shell.sheets.value).toBeUndefined();

  // Not awaited yet: the promise settles only after the customer has dealt with the pages, which
  // the lines below do.
  const session = account().getSessionAsync({ hint: 'Normal' }, undefined);
  await expect.poll(() => shell.sheets.value?.title).toBe('Log in');
  await press('Join now');
  await expect(press('Create account', { email: 'ann@example.com', password: 'short' })).rejects.toThrow(
    '8 characters',
  );
  // The same button is pressed again without opening anything, so the refused password must have
  // left the page open.
  await press('Create account', { email: 'ann@example.com', password });
  expect(await session).toMatchObject({ token: expect.any(String), sessionId: expect.any(String) });
  expect(shell.sheets.value).toBeUndefined();

  await account().clearSession(undefined);
  // Length and order count as well: the session comes before the news of the registration, and the
  // refused attempt has left no event.
  expect(events.map(({ payload }) => payload)).toMatchObject([
    { session: await session },
    { name: 'registration_successful' },
    { session: null },
  ]);
});

test('a customer is told when they were here last, not when somebody else was', async () => {
  const visit = async (email: string) => {
    await shell.account.logIn({ email, password });
    const prior = await account().getPriorSession();
    await account().clearSession(undefined);
    return prior;
  };
  expect(await visit('ann@example.com')).toBeNull();
  // Ann was here just before, on the same phone; Bob must not be given her visit as his own.
  expect(await visit('bob@example.com')).toBeNull();
  expect(await visit('ann@example.com')).toEqual({ created: expect.any(String) });
});

test('an app that starts without a network is told', async () => {
  start({ device: { isConnected: false } });
  moduleOf<{ addListener(name: string): void }>('NetworkMonitoring').addListener('NetworkStatusChanged');
  // Polled because the module tells it from a timer, after `addListener` has returned.
  await expect.poll(() => events).toEqual([{ name: 'NetworkStatusChanged', payload: { isConnected: false } }]);
});

test('a restarted phone knows its customer, unless the server has ended the session', async () => {
  const entries = new Map<string, string>();
  // Stands for the storage of one phone. Handing the same object to several shells is what makes
  // the later ones a restart.
  const memory = {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, text: string) => void entries.set(key, text),
    removeItem: (key: string) => void entries.delete(key),
  } as Storage;
  start({ memory });
  await shell.account.logIn({ email: 'bob@example.com', password });
  const { token } = shell.account;

  start({ memory });
  expect(await account().getSessionAsync({ hint: 'Silent' }, undefined)).toMatchObject({ token });

  // Makes the server forget its sessions while the phone's memory still holds the token, so the
  // next silent question must find out that it is worthless.
  await fetch(`${server.url}/stand-in/reset`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: '{"seed":1}',
  });
  start({ memory });
  expect(await account().getSessionAsync({ hint: 'Silent' }, undefined)).toBeNull();
});

test('money moves to the cent; a page that is left moves none', async () => {
  await shell.account.logIn({ email: 'cleo@example.com', password });
  const wallet = moduleOf<WalletNativeModule>('WalletModule');
  const domain = { product: 'sportsbook', region: 'nj' };

  const toppedUp = wallet.topUpFundsAsync(12.35, 50, domain);
  await expect.poll(() => shell.sheets.value?.fields?.[0]?.value).toBe('12.35');
  // The refused amount leaves the page open and the first promise pending; the next press finishes
  // the same top-up.
  await expect(press('Add funds', { amount: 'ten' })).rejects.toThrow('Enter an amount');
  await press('Add funds', { amount: '12.35' });
  // The new balance, not the amount: 1000 to begin with and 12.35 on top.
  expect(await toppedUp).toBe(1012.35);

  const abandoned = wallet.topUpFundsAsync(10, 50, domain);
  await expect.poll(() => shell.sheets.value).toBeDefined();
  // Leaving the page settles the promise with 0 instead of an error, and the balance below is
  // still 1012.35.
  shell.goBack();
  expect(await abandoned).toBe(0);
  expect(await wallet.getBalancesAsync()).toMatchObject([{ accountType: 'SPORTSBOOK_PLAYABLE', balance: 1012.35 }]);
});

test('the app hears of money that moves by itself, such as a win', async () => {
  // Set before `initialize`, so that an interval started there is already a fake one. Other timers
  // stay real, as the requests to the server take real time.
  vi.useFakeTimers({ toFake: ['setInterval'] });
  await moduleOf<WalletNativeModule>('WalletModule').initialize();
  await shell.account.logIn({ email: 'dora@example.com', password });
  // Runs afresh at each attempt of the poll: another round, another five seconds on the fake
  // clock, then all payloads so far. News that arrives too late for one attempt is seen by the
  // next.
  async function win() {
    await shell.playCasinoRound(shell.account.token, 1, 2);
    vi.advanceTimersByTime(5_000);
    return events.map(({ payload }) => payload);
  }
  await expect.poll(win).toContainEqual({ name: 'wallet-balance-changed' });
  vi.useRealTimers();
});

const check = { product: 'SB', userDetails: { userAuthToken: '', sessionId: 'session', userId: '' } };

// Each row changes the factory state, which is inside, granted and with the service on, in one
// point. The first row changes nothing and so must pass.
test.each<[Partial<DeviceState>, object]>([
  [{}, { jwt: expect.any(String) }],
  [{ place: 'outside' }, { errors: [{ type: 'rejection' }] }],
  [{ locationPermission: 'blocked' }, { errors: [{ failure: { type: 'LOCATION_PERMISSIONS_ERROR' } }] }],
  [{ isLocationServiceOn: false }, { errors: [{ failure: { type: 'NO_LOCATION_SERVICES_ERROR' } }] }],
])('a location check with %o', async (device, verdict) => {
  start({ device });
  const module = moduleOf<NonNullable<ReturnType<typeof geolocation>>>('Geolocation');
  expect(await module.verify(check, 'Login')).toMatchObject(verdict);
});

test('a phone asks for the location until it is allowed or refused twice, and the app is left meanwhile', async () => {
  const types = ['android.permission.ACCESS_FINE_LOCATION', 'android.permission.ACCESS_COARSE_LOCATION'];
  const request = (asked = types) => moduleOf<PermissionsModule>('Permissions').request(asked);
  // Waits for the window before it presses, as the request opens it only after some steps of its
  // own. Button 0 refuses, button 1 allows.
  const answer = async (button: number) => {
    const answered = request();
    await expect.poll(() => shell.alertWindows.value).toHaveLength(1);
    shell.alertWindows.value[0]?.buttons[button]?.press();
    return answered;
  };
  start({ device: { locationPermission: 'denied' } });
  // Asked for the precise location alone, the phone opens no window, so this resolves without a
  // press.
  expect(await request(types.slice(0, 1))).toBe('denied');
  // The calls run one after the other. The last one is not answered by anybody: it would hang if a
  // blocked phone still opened a window.
  expect([await answer(0), await answer(0), await request()]).toEqual(['denied', 'blocked', 'blocked']);

  start({ device: { locationPermission: 'denied' } });
  expect([await answer(0), await answer(1), await request()]).toEqual(['denied', 'granted', 'granted']);
  const appStates = events.map(({ payload }) => (payload as { app_state: string }).app_state);
  // Two questions, each leaving and coming back. The third request finds the permission granted
  // and adds nothing; events of the first phone went with the second `start`.
  expect(appStates).toEqual(['background', 'active', 'background', 'active']);
});

test('a verified customer who leaves the state is told', async () => {
  await moduleOf<NonNullable<ReturnType<typeof geolocation>>>('Geolocation').verify(check, 'Login');
  shell.device.change({ place: 'outside' });
  // Can be read without waiting, since the device tells its followers within `change`.
  expect(events.map(({ name }) => name)).toEqual(['LocationLogged', 'LocationInvalidated']);
});

test('bot defence lets a request through once its challenge is solved, and leaves other refusals alone', async () => {
  const botDefence = moduleOf<CorePxNativeModule>('CorePxModule');
  const refuse = (body: object | '', status = 403) =>
    botDefence.handleFailedRequest(JSON.stringify(body), status, 'http://127.0.0.1:8080/SIB/bets');
  expect(await refuse({ message: 'Not your bet' })).toEqual({ type: 'NonPxError' });

  const headersBefore = await botDefence.getRequestHeaders('');
  const challenge = refuse({ appId: 'app', blockScript: '/block.js' });
  // No poll here: the window must be open as soon as the call has returned its promise. Without it
  // nothing would be pressed and the next line would wait in vain.
  shell.alertWindows.value[0]?.buttons[1]?.press();
  const { type, newHeaders } = await challenge;
  expect(type).toBe('HandledSuccessfully');
  expect(newHeaders).not.toEqual(headersBefore);
  // The headers from the solved challenge must stay in force for later requests, not just for the
  // one that was refused.
  expect(await botDefence.getRequestHeaders('')).toEqual(newHeaders);

  // Holds for one challenge. The 500 doesn't use it up, the first 403 does, and the same 403 after
  // it is an ordinary refusal again.
  shell.botDefence.nextOutcome = 'failed';
  expect(await refuse('', 500)).toEqual({ type: 'NonPxError' });
  expect(await refuse('')).toMatchObject({ type: 'HandledUnsuccessfully', error: expect.any(String) });
  expect(await refuse('')).toEqual({ type: 'NonPxError' });
});

test.each<[string, unknown[], boolean]>([
  ['as declared', ['tap', 1, null], true],
  ['without the last one', ['tap', 1], false],
  ['with a number as text', ['tap', '1', null], false],
  ['with nothing where something must be', [null, 1, null], false],
])('a module takes its arguments %s: %j', (_how, given, isTaken) => {
  // A refused call also writes to the console before it throws; this keeps that out of the test's
  // output.
  vi.spyOn(console, 'error').mockReturnValue();
  // The bold row names the module, the row below declares its method. Of the three parameters only
  // `details` may be null, and it still has to be given: two arguments are refused.
  const guide = '| **`Reports`** | |\n| `tell(kind: String, count: Double, details: ReadableMap?): Unit` | |';
  const tell = vi.fn();
  const { Reports } = new Shell({ serverOrigin: server.url, guide }).declare({ Reports: { tell } });
  const call = () => (Reports as { tell: typeof tell }).tell(...given);
  if (isTaken) call();
  else expect(call).toThrow(TypeError);
  // A refused call must never reach the module's own method, not even with the arguments that did
  // fit.
  expect(tell).toHaveBeenCalledTimes(isTaken ? 1 : 0);
});
