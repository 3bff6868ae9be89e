/*
 * Runs the store, the thunks and the geolocation manager against a location service whose verdicts
 * the tests release by hand. A test starts checks, answers them by number in whatever order it
 * needs, and compares the stored location and the queue of dialogs. Each test gets a new app, so
 * checks are numbered from 0 every time. Tests of the time limit switch to a fake clock while they
 * wait, and back before they await an answer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { LogLevel as AnalyticsLogLevel } from '#/config/monitoring/logLevel';
import { RouteNames } from '#/config/routes/routeNames';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { alertActions } from '#/navigation/model/alertSlice';
import type { LocationVerdict } from '#/shell/device/geolocation';
import { createAppStore } from '#/app/store/createAppStore';
import { getGeolocationJwtProperties } from '#/config/session/getGeolocationJwtProperties';
import { accountActions } from '../model/accountSlice';
import { createGeolocationManager } from './createGeolocationManager';
import { generateValidPluginUrl } from './generateValidPluginUrl';
import { type GeolocationLogger, LogLevel } from './geolocationLogger';
import { GeolocationTriggerReason } from '../model/geolocationReasons';
import { selectIsSportsbookLocationVerified } from '../model/geolocationSelectors';
import type { GeolocationError } from '../model/geolocationSlice';
import { handleGeolocationErrorThunk, triggerGeolocationThunk } from './geolocationThunks';

// Vitest lifts this call above the imports, so the modules under test already see isWeb as false;
// the other platform flags keep their values.
vi.mock('#/config/platform/platformChecks', async (original) => ({ ...(await original<object>()), isWeb: false }));

/**
 * A verdict with a token is a yes, one with errors a no.
 */
const passed: LocationVerdict = { jwt: 'location-token' };
const failure = (type: 'PLC_ERROR' | 'LOCATION_PERMISSIONS_ERROR' | 'OS_ERROR', url?: string): GeolocationError => ({
  type: 'failure',
  retry: true,
  failure: { type, url },
});
/**
 * Unlike the failures built above, this one can't be retried.
 */
const rejection: GeolocationError = { type: 'rejection', retry: false, title: 'Outside', message: 'Come back' };

/**
 * A timer fires after the promise callbacks already waiting, so what follows from a verdict has
 * run by then. On the fake clock it fires only when the clock is advanced.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

function open() {
  // Holds one resolver for each call of verify, in the order of the calls, so that answers[0]
  // belongs to the first check.
  const answers: ((verdict: LocationVerdict) => void)[] = [];
  const verify = vi.fn((_check: unknown, _reason: string) => new Promise<LocationVerdict>((go) => answers.push(go)));
  let invalidate = (_reason: unknown) => {};
  let logger: GeolocationLogger | undefined;
  // The router below reads this variable on every call, which lets showRoute change the page in
  // the middle of a test.
  let route: string = RouteNames.HOME;
  const dependencies = {
    storage: createTestStorage(),
    featureFlags: createTestFlags(),
    analytics: { log: vi.fn() },
    router: { router: { getState: () => ({ name: route }) } },
  } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  dependencies.store = store;
  // The spread copies the fields as they are now, so the store has to be in the dependencies
  // before the manager is created.
  dependencies.geolocationManager = createGeolocationManager({
    ...dependencies,
    wrapper: {
      verify,
      onInvalidated(listener) {
        invalidate = listener;
        return () => (invalidate = () => {});
      },
      reportTo(given) {
        logger = given;
        return () => (logger = undefined);
      },
    },
  });
  return {
    store,
    verify,
    manager: dependencies.geolocationManager,
    start: (reason: GeolocationTriggerReason) => store.dispatch(triggerGeolocationThunk(reason, 'test')),
    // Also waits for the consequences, so a test can look at the state right after awaiting it.
    answer: async (index: number, verdict: LocationVerdict) => {
      answers[index]?.(verdict);
      await settle();
    },
    // Looks up the listener at the time of the call; handing out the variable itself would fix the
    // one that was set when open returned.
    invalidate: (reason: unknown) => invalidate(reason),
    logger: () => logger,
    log: dependencies.analytics.log,
    showRoute: (name: string) => void (route = name),
    location: () => store.getState().geolocation,
    dialogs: () => store.getState().alert.dialogQueue.map(({ id }) => id),
  };
}
let app: ReturnType<typeof open>;
beforeEach(() => void (app = open()));

// Checks 0, 1 and 2 belong to the login, the casino and the return from it. Check 3 is the renewal
// after the failed bet.
test("a late verdict for another product or a former session doesn't touch the location that counts", async () => {
  app.start(GeolocationTriggerReason.LOGIN);
  app.store.dispatch(appStateActions.setCurrentProduct('CASINO'));
  app.start(GeolocationTriggerReason.CASINO_LOBBY_LAUNCH);
  app.store.dispatch(appStateActions.setCurrentProduct('SB'));
  app.start(GeolocationTriggerReason.RETURN_FROM_CASINO);
  await app.answer(2, passed);
  expect(selectIsSportsbookLocationVerified(app.store.getState())).toBe(true);
  // The casino's refusal comes after the sportsbook's yes and must leave it alone.
  await app.answer(1, { errors: [rejection] });
  expect(app.location()).toMatchObject({ product: 'SB', status: 'Verified', jwt: 'location-token' });

  app.start(GeolocationTriggerReason.BET_FAILURE);
  // A renewal keeps the present token while it waits for its answer.
  expect(app.location()).toMatchObject({ status: 'Renewing', jwt: 'location-token' });
  // The session ends while check 3 is still open, so its yes must not bring a token back.
  app.manager.endSession('SB');
  app.store.dispatch(accountActions.logout());
  await app.answer(3, passed);
  expect(app.location()).toMatchObject({ status: 'Inactive', jwt: '' });
  app.start(GeolocationTriggerReason.DEBUG);
  // The four calls are checks 0 to 3; the attempt after the logout adds none.
  expect(app.verify).toHaveBeenCalledTimes(4);
});

test('a session that is renewed during a check keeps the token of its own check', async () => {
  app.start(GeolocationTriggerReason.LOGIN);
  const renewed = { sessionId: 'session-2', userId: '42', userAuthToken: 'token-2' };
  await app.manager.updateConfigSession({ session: renewed, product: 'SB' });
  // The new session starts check 1 by itself, with its own user details.
  expect(app.verify).toHaveBeenLastCalledWith({ product: 'SB', userDetails: renewed }, 'Renew Location');
  await app.answer(1, { jwt: 'token-of-session-2' });
  // The first check, made for the former session, answers last and must not replace the newer
  // token.
  await app.answer(0, passed);
  expect(app.location()).toMatchObject({ status: 'Verified', jwt: 'token-of-session-2' });
});

// Check 0 begins at 0 seconds and check 1 at 10. The further 20 seconds bring check 0 to its limit
// of 30, after check 1 has passed.
test('a check that gets no answer takes nothing from a later one', async () => {
  vi.useFakeTimers();
  app.start(GeolocationTriggerReason.LOGIN);
  await vi.advanceTimersByTimeAsync(10_000);
  app.start(GeolocationTriggerReason.BET_FAILURE);
  // Not awaited, because its timer runs on the fake clock and would wait for the advance on the
  // next line.
  void app.answer(1, passed);
  await vi.advanceTimersByTimeAsync(20_000);
  vi.useRealTimers();
  expect(app.location().status).toBe('Verified');
  expect(app.dialogs()).toEqual([]);
});

test('a refused permission sends the customer to the settings; on return the location is checked again', async () => {
  app.start(GeolocationTriggerReason.LOGIN);
  await app.answer(0, { errors: [failure('LOCATION_PERMISSIONS_ERROR')] });
  expect(app.dialogs()).toHaveLength(1);
  // Leaving the app and coming back stands for the visit to the settings; the return alone starts
  // check 1.
  app.store.dispatch(appStateActions.updateAppState('background'));
  app.store.dispatch(appStateActions.updateAppState('active'));
  expect(app.verify).toHaveBeenLastCalledWith(expect.anything(), 'Location Permission Recovery');
  await app.answer(1, passed);
  expect(app.location().status).toBe('Verified');
  // The yes also takes away the dialog that the refusal had put up.
  expect(app.dialogs()).toEqual([]);

  app.invalidate('moved');
  // After a move the status is Verifying, not Renewing as in a mere renewal.
  expect(app.location()).toMatchObject({ status: 'Verifying', invalidation: 'moved' });
  await app.answer(2, { errors: [rejection] });
  expect(app.location()).toMatchObject({ status: 'Errored', jwt: '', errors: [rejection] });
});

test('a yes to where the phone was before it moved lets nobody bet', async () => {
  app.start(GeolocationTriggerReason.LOGIN);
  app.invalidate('moved');
  await app.answer(0, passed);
  // The yes of check 0 is for the place before the move, so it gives no token; check 1 decides.
  expect(app.location()).toMatchObject({ status: 'Verifying', jwt: '' });
  await app.answer(1, passed);
  expect(app.location()).toMatchObject({ status: 'Verified', jwt: 'location-token' });
});

// The first service rejects its promise, the second resolves with neither a token nor errors. Both
// must end as the same generic failure.
test.each([
  ['fails to start', () => Promise.reject(new Error('no configuration'))],
  ['gives no verdict', async () => ({}) as LocationVerdict],
])('a location service that %s is an error that may be tried again, not an unhandled one', async (_case, verify) => {
  // This replaces the promises that answer would resolve, so the test waits with settle instead.
  app.verify.mockImplementation(verify);
  app.start(GeolocationTriggerReason.LOGIN);
  await settle();
  expect(app.location().errors).toEqual([{ type: 'failure', retry: true, failure: { type: 'GENERIC' } }]);
  expect(app.dialogs()).toEqual(['DIALOG_ID_GEOCOMPLY_ERROR']);
});

test('a check that gets no answer ends; a late yes counts, unless a newer check has said no', async () => {
  // The check has to start on the fake clock, or its time limit would run on the real one. The
  // real clock is back before answer is awaited.
  const waitInVain = async () => {
    vi.useFakeTimers();
    app.start(GeolocationTriggerReason.LOGIN);
    await vi.advanceTimersByTimeAsync(30_000);
    vi.useRealTimers();
  };
  await waitInVain();
  expect(app.location()).toMatchObject({ status: 'Errored', errors: [{ retry: true }] });
  expect(app.dialogs()).toEqual(['DIALOG_ID_GEOCOMPLY_ERROR']);
  // Nothing newer has been decided, so the late yes replaces the error and removes its dialog.
  await app.answer(0, passed);
  expect(app.location().status).toBe('Verified');
  expect(app.dialogs()).toEqual([]);

  await waitInVain();
  // Check 1 has run out of time and check 2 says no, so the yes that check 1 gives afterwards is
  // too old to count.
  app.start(GeolocationTriggerReason.LOCAL_ERROR);
  await app.answer(2, { errors: [rejection] });
  await app.answer(1, passed);
  expect(app.location()).toMatchObject({ status: 'Errored', errors: [rejection] });
});

test('of a renewal that gets no answer a customer who is betting hears nothing; one that says no counts, however late', async () => {
  app.start(GeolocationTriggerReason.LOGIN);
  await app.answer(0, passed);
  vi.useFakeTimers();
  app.start(GeolocationTriggerReason.PERIODIC);
  // Twice the 30 seconds that end a first check: the renewal is over too, but the earlier yes
  // still stands and no dialog appears.
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  expect(selectIsSportsbookLocationVerified(app.store.getState())).toBe(true);
  expect(app.dialogs()).toEqual([]);
  // No newer check has been made, so this refusal counts even after the time limit and takes the
  // token away.
  await app.answer(1, { errors: [rejection] });
  expect(app.location()).toMatchObject({ status: 'Errored', jwt: '', errors: [rejection] });
});

test('a renewal that is answered after a newer check says nothing any more; one for a new session gets an answer or ends', async () => {
  app.start(GeolocationTriggerReason.LOGIN);
  await app.answer(0, passed);
  app.start(GeolocationTriggerReason.PERIODIC);
  app.start(GeolocationTriggerReason.BET_FAILURE);
  // The newer check 2 is answered first, which makes the refusal of check 1 out of date.
  await app.answer(2, passed);
  await app.answer(1, { errors: [rejection] });
  expect(app.location()).toMatchObject({ status: 'Verified', jwt: 'location-token' });

  vi.useFakeTimers();
  const session = { sessionId: 'session-2', userId: '42', userAuthToken: 'token-2' };
  void app.manager.updateConfigSession({ session, product: 'SB' });
  await vi.advanceTimersByTimeAsync(30_000);
  vi.useRealTimers();
  // Unlike the periodic renewal above, a check for a new session that gets no answer ends in an
  // error.
  expect(app.location()).toMatchObject({ status: 'Errored', errors: [{ retry: true }] });
});

test('errors are kept and shown one by one, but never in the background or over the choice of a region', () => {
  // Three errors that lead to three different dialogs, so the queue shows both their number and
  // their order.
  const errors = [failure('PLC_ERROR', 'http://plugin.example/get'), rejection, failure('OS_ERROR')];
  const fail = () => app.store.dispatch(handleGeolocationErrorThunk('SB', errors));
  app.store.dispatch(appStateActions.updateAppState('background'));
  fail();
  // Coming back to the foreground must not show the dialogs held back either, as the queue is
  // still empty below.
  app.store.dispatch(appStateActions.updateAppState('active'));
  app.showRoute(RouteNames.SELECT_REGION);
  fail();
  expect(app.dialogs()).toEqual([]);
  // The errors were stored although no dialog was shown, and the plugin's address went from http
  // to https.
  expect(app.location().geolocationPlugin).toEqual({
    shouldDownloadGeolocationPlugin: true,
    url: 'https://plugin.example/get',
  });
  app.showRoute(RouteNames.HOME);
  fail();
  const shown = app.dialogs();
  expect(shown).toEqual([
    'DIALOG_ID_GEOCOMPLY_DOWNLOAD',
    'DIALOG_ID_GEOCOMPLY_ERROR',
    'DIALOG_ID_GEOCOMPLY_UNSUPPORTED_OS',
  ]);
  // The first one stands below another page.
  app.store.dispatch(alertActions.promoteToVisible({ id: 'DIALOG_ID_GEOCOMPLY_DOWNLOAD', contentStyle: 'Modal' }));
  // The dialogs for these errors are still there, so asking for an explanation must not add them a
  // second time.
  app.manager.explainErrors();
  expect(app.dialogs()).toEqual(shown);
});

test('whoever asks why, with a setting in the way, is located anew: it may be changed by now', async () => {
  const errors = [failure('LOCATION_PERMISSIONS_ERROR')];
  app.start(GeolocationTriggerReason.LOGIN);
  await app.answer(0, { errors });
  const shown = app.dialogs();
  // Stands for the customer closing the dialog, after which asking why starts check 1 instead of
  // showing the stored error at once.
  app.store.dispatch(alertActions.alertRemoveIds(shown));
  app.manager.explainErrors();
  await app.answer(1, { errors });
  expect(app.dialogs()).toEqual(shown);
  app.store.dispatch(alertActions.alertRemoveIds(shown));
  app.manager.explainErrors();
  // The setting has been changed by now, so check 2 passes and no dialog comes up.
  await app.answer(2, passed);
  expect([app.dialogs(), app.location().status]).toEqual([[], 'Verified']);
});

// An address without a scheme gets https, and http is raised to it. The digits after the colon in
// plugin.example:8443 mark a port, so the name before it isn't taken for a scheme. Other schemes
// and missing addresses give the empty text.
test.each([
  ['plugin.example/get?os=a', 'https://plugin.example/get?os=a'],
  ['//plugin.example:8443/x', 'https://plugin.example:8443/x'],
  ['plugin.example:8443/x', 'https://plugin.example:8443/x'],
  ['HTTP://plugin.example', 'https://plugin.example/'],
  ['javascript:alert(1)', ''],
  ['file:///etc/hosts', ''],
  ['intent://plugin.example#Intent;end', ''],
  ['', ''],
  [undefined, ''],
])('the plugin is downloaded from %s as %s', (url, address) => expect(generateValidPluginUrl(url)).toBe(address));

test("a location token's claims are read; one that can't be read has none", () => {
  // The text is chosen for its encoding: the bytes ?>~ become Pz5+ in base64, so the replacement
  // of the plus sign below matters. The number must come back as a number.
  for (const sessionId of ['s?>~', 12]) {
    const properties = { ipAddress: '127.0.0.1', sessionId };
    // Tokens use the URL form of base64, with a minus and an underscore in place of the plus sign
    // and the slash.
    const claims = btoa(JSON.stringify(properties)).replaceAll('+', '-').replaceAll('/', '_');
    expect(getGeolocationJwtProperties(`x.${claims}.y`)).toEqual(properties);
  }
  // These are no token, an empty one, one without parts, and one whose middle part holds no JSON.
  for (const token of [undefined, '', 'text', 'a.b.c']) expect(getGeolocationJwtProperties(token)).toEqual({});
});

test("the library's events reach analytics until a native service is named; then its own switch decides", () => {
  const { log } = app;
  app.start(GeolocationTriggerReason.LOGIN);
  const logger = app.logger();
  // Drops whatever the start of the check has logged, so that the counts below begin at zero.
  vi.mocked(log).mockClear();
  logger?.log('Detail', LogLevel.DetailedInfo);
  expect(log).not.toHaveBeenCalled();
  logger?.log('Check', LogLevel.Info, { device: { model: 'x', os: { name: 'y' } } });
  // Nested properties arrive flat, with the path joined by dots as the key.
  expect(log).toHaveBeenLastCalledWith('Check', {
    metric: 'geo',
    appState: 'active',
    eventName: 'Check',
    logLevel: 'Info',
    'device.model': 'x',
    'device.os.name': 'y',
  });
  // Once a service is named, the properties go through unchanged and the level becomes an argument
  // of its own.
  logger?.setConfiguration({ serviceName: 'geolocation-android', datadogLogsEnabled: true });
  logger?.log('Check', LogLevel.Error, { metric: 'own' });
  expect(log).toHaveBeenLastCalledWith('Check', { metric: 'own' }, undefined, AnalyticsLogLevel.ERROR);
  logger?.setConfiguration({ serviceName: 'geolocation-android', datadogLogsEnabled: false });
  logger?.log('Check', LogLevel.Error);
  // The two calls are the Info event and the first Error event; the last one is held back by the
  // switch.
  expect(log).toHaveBeenCalledTimes(2);
  app.manager.endSession('SB');
  // Ending the session also takes the logger away from the library.
  expect(app.logger()).toBeUndefined();
});
