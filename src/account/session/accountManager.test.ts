import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { isCustomerAwaited, isLoggedOut } from '#/config/session/sessionSelectors';
import { createTestStorage } from '#/config/storage/testStorage';
import { promotionsActions } from '#/rewards/model/promotionsSlice';
import { SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import type { AccountNativeModule, NativeSession } from '#/shell/coreModules/accountModule';
import { createAppStore } from '#/app/store/createAppStore';
import { appStateActions, endStart } from '#/navigation/model/appStateSlice';
import { type AccountBridge, accountFactory } from '../bridge/account';
import type { SessionListener } from '../bridge/nativeEventListener';
import { parseSession } from '../bridge/sessionRecords';
import { createAccountManager } from './createAccountManager';
import { createSecretStorage } from './secretStorage';
import { TokenName } from './sessionStorageHandler';

const native = (token: string, sessionId = 'session-1'): NativeSession => ({
  token,
  sessionId,
  created: '2026-09-10T12:00:00.000Z',
  expires: '2026-09-11T12:00:00.000Z',
});
const user = { userId: '42', firstName: 'Ann' };

let current: NativeSession | null;
let listeners: Set<SessionListener>;
let secrets: Map<string, string>;

const createNative = () =>
  ({
    getSessionAsync: vi.fn(async (_hint: object) => current),
    getUserAsync: vi.fn(async () => (current ? user : null)),
    getLoginTokenAsync: vi.fn(async () => current && 'login-token'),
    getPriorSession: async () => ({ created: '2026-09-01T08:00:00.000Z' }),
    getDeltaT: async () => 90,
    checkValidSession: vi.fn(async () => true),
    keepAlive: vi.fn(async () => undefined),
    clearSession: vi.fn(async () => undefined),
  }) satisfies Partial<AccountNativeModule>;

function start(flags: FlagValues = {}) {
  const shell = createNative();
  const account: AccountBridge = {
    ...accountFactory(shell as unknown as AccountNativeModule),
    subscribeSession: async (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  const storage = createTestStorage();
  const analytics = { log: vi.fn(), logUserDetails: vi.fn(), userLoggedOut: vi.fn() };
  const geolocationManager = {
    triggerGeolocation: vi.fn(async () => ({ isSuccess: true })),
    updateConfigSession: vi.fn(async () => undefined),
    endSession: vi.fn(),
  };
  const dependencies = { storage, analytics, geolocationManager, featureFlags: createTestFlags(flags), region: 'NJ' };
  const store = createAppStore(dependencies as unknown as Dependencies, 'NJ', 'US', {}, null);
  store.dispatch(endStart());
  const manager = createAccountManager({
    ...(dependencies as unknown as Dependencies),
    store,
    account,
    secrets: createSecretStorage({
      getItem: async (key) => secrets.get(key) ?? null,
      setItem: async (key, text) => void secrets.set(key, text),
      removeItem: async (key) => void secrets.delete(key),
    }),
  });
  return { manager, store, storage, analytics, geolocationManager, shell, status: () => store.getState().account };
}

/** The shell's module says so by itself. */
const tell = (session: NativeSession | null) => {
  current = session;
  for (const listener of listeners) listener(parseSession(session));
};
const settle = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => vi.useRealTimers());
beforeEach(() => {
  current = null;
  listeners = new Set();
  secrets = new Map();
});

test('without a session the app knows that nobody is logged in, also when the module fails', async () => {
  const { manager, status, shell } = start();
  await manager.getSessionOnInitialLoad();
  expect(status()).toMatchObject({ loginStatus: 'LOGGED_OUT' });

  const failing = start();
  failing.shell.getSessionAsync.mockRejectedValue(new Error('offline'));
  vi.useFakeTimers();
  await expect(failing.manager.getSessionOnInitialLoad()).rejects.toThrow('offline');
  expect(failing.status().loginStatus).toBe('LOGGED_OUT');
  expect(shell.getSessionAsync).toHaveBeenCalledWith({ hint: 'Silent' }, undefined);
  // It is asked again until it knows.
  failing.shell.getSessionAsync.mockResolvedValue(native('token-1'));
  await vi.advanceTimersByTimeAsync(1_000);
  expect(failing.status().loginStatus).toBe('LOGGED_IN');
});

test('the app waits a few seconds for a module that is slow to find the session, and still takes it over', async () => {
  vi.useFakeTimers();
  const { manager, status, shell } = start();
  let answer = (_session: NativeSession) => {};
  shell.getSessionAsync.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  void manager.getSessionOnInitialLoad();
  await vi.advanceTimersByTimeAsync(4_000);
  expect(status().loginStatus).toBe('INITIALISING');
  await vi.advanceTimersByTimeAsync(1_000);
  expect(status().loginStatus).toBe('LOGGED_OUT');
  answer(native('token-1'));
  await vi.advanceTimersByTimeAsync(0);
  expect(status().loginStatus).toBe('LOGGED_IN');
});

test('who was logged in when the app was left is not asked to log in while the module looks for their session', async () => {
  vi.useFakeTimers();
  const { manager, store, storage, shell } = start();
  storage.setItem(TokenName.SportsbookSessionRegion, 'NJ');
  let giveUp = (_error: Error) => {};
  shell.getSessionAsync.mockReturnValue(new Promise((_resolve, reject) => (giveUp = reject)));
  const search = manager.getSessionOnInitialLoad().catch(() => undefined);
  await vi.advanceTimersByTimeAsync(5_000);
  const look = () => [isLoggedOut(store.getState()), isCustomerAwaited(store.getState())];
  expect(look()).toEqual([true, true]);
  await vi.advanceTimersByTimeAsync(25_000);
  expect(look()).toEqual([true, false]);
  giveUp(new Error('offline'));
  await search;
  expect(look()).toEqual([true, false]);
});

test('the session of last time is renewed also where its customer has left while there was no network', async () => {
  vi.useFakeTimers();
  const { manager, store, shell, status } = start();
  secrets.set(TokenName.Login, 'login-token');
  shell.getSessionAsync.mockRejectedValue(new Error('offline'));
  await manager.getSessionOnInitialLoad().catch(() => undefined);
  await vi.advanceTimersByTimeAsync(500);
  store.dispatch(appStateActions.updateAppState('background'));
  manager.pauseSession();
  shell.getSessionAsync.mockClear();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(shell.getSessionAsync).not.toHaveBeenCalled();
  shell.getSessionAsync.mockImplementation(async (hint: object) => ('loginToken' in hint ? native('token-1') : null));
  store.dispatch(appStateActions.updateAppState('active'));
  await manager.resumeSession();
  await vi.advanceTimersByTimeAsync(8_000);
  expect(status().loginStatus).toBe('LOGGED_IN');
});

test.each([
  ['login-token', { loginToken: 'login-token' }],
  [null, { hint: 'Silent' }],
] as const)(
  'a renewal that is answered after somebody else has logged in leaves the next start to them',
  async (token, hint) => {
    const { manager, shell, status } = start();
    secrets.set(TokenName.Login, 'token of ann');
    shell.getLoginTokenAsync.mockResolvedValue(token);
    let answer = (_session: NativeSession | null) => {};
    shell.getSessionAsync.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const search = manager.getSessionOnInitialLoad();
    await settle();
    tell(native('token-1'));
    await settle();
    answer(current);
    await search;
    expect(status().loginToken).toBe(token ?? undefined);
    const next = start();
    await next.manager.getSessionOnInitialLoad();
    expect(next.shell.getSessionAsync).toHaveBeenCalledWith(hint, undefined);
  },
);

test('a customer keeps their login token where the module names neither them nor a token for a moment', async () => {
  const { manager, shell, status } = start();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  await settle();
  shell.getUserAsync.mockResolvedValueOnce(null);
  shell.getLoginTokenAsync.mockResolvedValueOnce(null);
  vi.spyOn(console, 'error').mockReturnValue(undefined);
  tell(native('token-2', 'session-2'));
  await settle();
  expect(status()).toMatchObject({ loginStatus: 'LOGGED_IN', user });
  expect(secrets.get(TokenName.Login)).toBe('login-token');
});

test('a log-in is stored once, begins what belongs to it, and a restart renews it; its secrets lie encrypted', async () => {
  const { manager, store, storage, analytics, geolocationManager, status } = start();
  await manager.getSessionOnInitialLoad();
  current = native('token-1');
  const login = manager.getSession('Normal');
  tell(current);
  tell(current);
  expect(await login).toMatchObject({ token: 'token-1' });
  expect(status()).toMatchObject({
    loginStatus: 'LOGGED_IN',
    session: { priorSessionTime: '2026-09-01T08:00:00.000Z' },
  });
  await settle();

  expect(status().user).toEqual(user);
  expect(store.getState().session.getWallet).toBe(true);
  expect(analytics.logUserDetails).toHaveBeenCalledExactlyOnceWith(user);
  expect(storage.getItem('registeredUser')).toBe('true');
  expect(geolocationManager.triggerGeolocation).toHaveBeenCalledExactlyOnceWith(
    { product: 'SB', userDetails: { userId: '42', sessionId: 'session-1', userAuthToken: 'token-1' } },
    'Login / Register',
    'initialiseAccountManager',
  );
  const stored = storage.getAllKeys().map((key) => storage.getItem(key));
  expect(stored.join()).not.toMatch(/token|session-1/);
  expect(secrets.get(TokenName.Login)).toBe('login-token');

  // A renewed token is no second log-in.
  tell(native('token-2'));
  await settle();
  expect(status().session.token).toBe('token-2');
  expect(geolocationManager.triggerGeolocation).toHaveBeenCalledOnce();
  expect(geolocationManager.updateConfigSession).toHaveBeenLastCalledWith(
    expect.objectContaining({ session: { sessionId: 'session-1', userId: '42', userAuthToken: 'token-2' } }),
  );

  const restarted = start();
  await restarted.manager.getSessionOnInitialLoad();
  expect(restarted.shell.getSessionAsync).toHaveBeenCalledWith({ loginToken: 'login-token' }, undefined);
  expect(restarted.status().loginStatus).toBe('LOGGED_IN');
});

test('a session that the module ends, also while it is being stored, leaves nothing behind and says so', async () => {
  const { manager, store, status, shell, geolocationManager } = start();
  await manager.getSessionOnInitialLoad();
  tell(native('token-1'));
  tell(null);
  await settle();
  expect(status().loginStatus).toBe('LOGGED_OUT');
  expect(secrets.size).toBe(0);
  expect(geolocationManager.triggerGeolocation).not.toHaveBeenCalled();
  expect(store.getState().alert.dialogQueue.map(({ id }) => id)).toEqual(['DIALOG_ID_SESSION_TIMEOUT']);
  expect(shell.clearSession).toHaveBeenCalled();

  // The next log-in may begin on any page of the shell.
  tell(native('token-2'));
  await settle();
  expect(status()).toMatchObject({ loginStatus: 'LOGGED_IN', user });
});

test('what belongs to a customer goes when their session times out; the tabs of the region stay', async () => {
  const { manager, store } = start();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  store.dispatch(promotionsActions.updateTabRecords([]));
  store.dispatch(promotionsActions.receiveMerchandising({ generosityGames: { status: 'OPEN' } }));
  tell(null);
  expect(store.getState().promotions).toMatchObject({ promotionHubScreen: { tabs: { tabRecords: [] } } });
  expect(store.getState().promotions.generosityGames).toBeUndefined();
});

test('a log-out holds: no late answer, no failing step and no event of the old session undoes it', async () => {
  const { manager, store, status, shell, analytics } = start();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  await settle();

  let answer = (_session: NativeSession | null) => {};
  shell.getSessionAsync.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const resumed = manager.resumeSession();
  await settle();
  analytics.userLoggedOut.mockImplementation(() => {
    throw new Error('a vendor fails');
  });
  shell.clearSession.mockRejectedValueOnce(new Error('offline'));
  await manager.clearSession(SessionEndedReason.MANUAL_LOG_OUT);
  answer(native('token-1'));
  await resumed;
  tell(native('token-1'));
  await settle();
  expect(status()).toMatchObject({ loginStatus: 'LOGGED_OUT', session: { created: null } });
  expect(secrets.size).toBe(0);
  expect(store.getState().alert.dialogQueue.map(({ id }) => id)).toEqual(['DIALOG_ID_LOGOUT_SUCCESS']);
});

test('a 401 has the session checked; requests go on when it still holds', async () => {
  const { manager, store, status, shell } = start();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  let finish = (_isValid: boolean) => {};
  shell.checkValidSession.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const checks = [1, 2].map(() => manager.clearSession(SessionEndedReason.UNAUTHORIZED_REQUEST));
  expect(status()).toMatchObject({ tokenStatus: 'CHECKING', loginStatus: 'LOGGED_IN' });
  finish(true);
  await Promise.all(checks);
  expect(shell.checkValidSession).toHaveBeenCalledOnce();
  expect(status()).toMatchObject({ tokenStatus: 'VALID', loginStatus: 'LOGGED_IN' });
  expect(store.getState().alert.dialogQueue).toEqual([]);

  // The module renews the session in answer: nothing goes out before the new token is there.
  shell.checkValidSession.mockImplementation(async () => {
    tell(native('token-2'));
    return true;
  });
  shell.getLoginTokenAsync.mockImplementation(async () => {
    await settle();
    return 'login-token';
  });
  await manager.clearSession(SessionEndedReason.UNAUTHORIZED_REQUEST);
  expect(status()).toMatchObject({ tokenStatus: 'VALID', session: { token: 'token-2' } });
});

test('another customer who logged in while the app was covered finds nothing of the first', async () => {
  const { manager, store, status, shell, analytics, geolocationManager } = start();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  await settle();
  manager.pauseSession();
  await settle();
  expect(listeners.size).toBe(0);

  const other = { userId: '43', firstName: 'Bob' };
  shell.getUserAsync.mockResolvedValue(other);
  shell.getLoginTokenAsync.mockRejectedValueOnce(new Error('offline'));
  current = native('token-2', 'session-2');
  await manager.resumeSession();
  await settle();
  // With that of the first one the next start would open their account.
  expect(secrets.get(TokenName.Login)).toBeFalsy();
  expect(status()).toMatchObject({ loginStatus: 'LOGGED_IN', user: other, session: { token: 'token-2' } });
  expect(analytics.userLoggedOut).toHaveBeenCalledOnce();
  expect(geolocationManager.endSession).toHaveBeenCalledOnce();
  expect(analytics.logUserDetails).toHaveBeenLastCalledWith(other);
  expect(store.getState().alert.dialogQueue).toEqual([]);
  expect(shell.clearSession).not.toHaveBeenCalled();
});

test('a customer who logs in right after another one gets a session of their own, whatever is renewed or lost meanwhile', async () => {
  const { manager, status, shell, analytics } = start();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  await settle();

  const other = { userId: '43', firstName: 'Bob' };
  shell.getUserAsync.mockResolvedValue(other);
  tell(native('token-2', 'session-2'));
  tell(native('token-3', 'session-2'));
  await settle();
  expect(status()).toMatchObject({ loginStatus: 'LOGGED_IN', user: other, session: { token: 'token-3' } });
  expect(analytics.userLoggedOut).toHaveBeenCalledOnce();

  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockReturnValue(undefined);
  shell.getUserAsync.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  shell.getUserAsync.mockResolvedValue(user);
  tell(native('token-4', 'session-3'));
  await vi.advanceTimersByTimeAsync(10);
  expect(status()).toMatchObject({ loginStatus: 'LOGGED_IN', session: { token: 'token-4' } });
  expect(status()).not.toHaveProperty('user');
  await vi.advanceTimersByTimeAsync(1_000);
  expect(status().user).toEqual(user);
});

test('a manager that was paused while the module ended the session does not listen again', async () => {
  const { manager, shell } = start();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  let finish = () => {};
  shell.clearSession.mockReturnValue(new Promise((resolve) => (finish = () => resolve(undefined))));
  const loggedOut = manager.clearSession(SessionEndedReason.MANUAL_LOG_OUT);
  manager.pauseSession();
  finish();
  await loggedOut;
  expect(listeners.size).toBe(0);
});

test('tokens that the device can no longer read log nobody out', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const unreadable = { getItem: () => Promise.reject(new Error('key lost')), setItem: vi.fn(), removeItem: vi.fn() };
  expect(await createSecretStorage(unreadable).getItem(TokenName.Login)).toBe('');
});

test("the server's time is kept by how far its clock is ahead; activity extends only a customer's session", async () => {
  const { manager, store, shell } = start({ FERNOS_NEW_SERVER_TIME: true });
  manager.extendSession();
  expect(shell.keepAlive).not.toHaveBeenCalled();
  current = native('token-1');
  await manager.getSessionOnInitialLoad();
  manager.extendSession();
  expect(shell.keepAlive).toHaveBeenCalledOnce();
  manager.updateServerTime();
  await settle();
  expect(Math.abs(store.getState().session.serverTime - Date.now() - 90_000)).toBeLessThan(2000);
});
