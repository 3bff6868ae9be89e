/*
 * Sends real requests through the HTTP client while the bench spoils chosen answers, and checks
 * what the caller gets and what went over the line. Faults are set with bench.misbehave for one
 * role, and bench.requests then shows what reached that role. The handles status and wallets are
 * made once and shared by the tests, and so is the store, so a test that changes the log-in has to
 * put it back. After each test the spies and the faults that are left are removed.
 */
import axios from 'axios';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { HostType } from '#/config/environment/hostTypes';
import { quorvelStatusMethods } from '#/services/configuration/configurationMethods';
import { path } from '#/services/http/addresses';
import { isServiceResponse } from '#/services/http/answers';
import { getPxBlocked } from '#/services/botDefence/blockState';
import { PollingLoop } from '#/services/http/hooks/pollingLoop';
import { RequestState } from '#/services/http/hooks/requestState';
import { fanOut, requestsTo } from '#/services/http/requests';
import { CorePx } from '#/services/botDefence/corePx';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

let bench: ServiceBench;
let status: ReturnType<typeof requestsTo>;
let wallets: ReturnType<typeof requestsTo>;

beforeAll(async () => {
  bench = await startServiceBench({ PERIMETER_X: true });
  status = requestsTo(bench.api, { host: HostType.STATUS });
  wallets = requestsTo(bench.api, { host: HostType.ACCOUNT_API, requiresAccountAuth: true, accountRequest: true });
});
beforeEach(() => {
  // Emptied in place, because the bench goes on writing to these same arrays.
  bench.clearedSessions.length = 0;
  bench.events.length = 0;
});
afterEach(async () => {
  vi.restoreAllMocks();
  // Faults without a count of times last until they are called off here, and would otherwise spoil
  // the next test.
  await bench.behave();
});
afterAll(() => bench.close());

const STATUS_ROLE = 'QUORVEL_STATUS';
const anything = { needs: 'success' } as const;
const check = () => status.get('/network-check', anything).promise;

test('a server error, a cut line and garbage each reject, and tell whether the server answered; the network check takes any answer', async () => {
  await bench.misbehave({ role: STATUS_ROLE, kind: 'status', status: 500, times: 1 });
  // The rejection is caught and kept as a value, so that it can be looked at twice: as a service
  // response, and for its status and data.
  const refusal = await check().catch((error: unknown) => error);
  expect(isServiceResponse(refusal)).toBe(true);
  expect(refusal).toMatchObject({ status: 500, data: expect.anything() });

  await bench.misbehave({ role: STATUS_ROLE, kind: 'cut', times: 1 });
  // No answer came, so the error isn't a service response. Callers can tell a refusal from a lost
  // line by this.
  expect(isServiceResponse(await check().catch((error: unknown) => error))).toBe(false);

  await bench.misbehave({ role: 'CONFIG', kind: 'garbage', times: 1 });
  const config = requestsTo(bench.api, { host: HostType.CONFIG }).get(path`/static/${'NJ'}.json`, anything);
  await expect(config.promise).rejects.toThrow('isn’t what was asked for');

  await bench.misbehave({ role: STATUS_ROLE, kind: 'garbage', times: 1 });
  // The wait is the check itself: the test fails if the garbage makes this call reject.
  await quorvelStatusMethods(bench.api).getNetworkStatusCheck.fetch().promise;
});

test('cancelling before and during a request rejects with the cancellation and sets nothing off', async () => {
  await bench.misbehave({ role: STATUS_ROLE, kind: 'hang', times: 1 });
  const early = status.get('/network-check', anything);
  // Cancelled before it is sent, so the one hang set above is left for the second request.
  early.cancelToken.cancel();
  expect(axios.isCancel(await early.promise.catch((error: unknown) => error))).toBe(true);

  const slow = status.get('/network-check', anything);
  // Gives the request time to leave, so that the cancellation meets it on its way.
  await new Promise((resolve) => setTimeout(resolve, 50));
  slow.cancelToken.cancel();
  expect(axios.isCancel(await slow.promise.catch((error: unknown) => error))).toBe(true);
  expect(bench.clearedSessions).toEqual([]);
});

test('a 401 rejects and has the session checked once', async () => {
  await bench.misbehave({ role: STATUS_ROLE, kind: 'status', status: 401, times: 1 });
  await expect(check()).rejects.toMatchObject({ status: 401 });
  // One entry only: a single 401 must not have the session checked twice.
  expect(bench.clearedSessions).toEqual(['UNAUTHORIZED_REQUEST']);
});

test('a 403 is sent again after a passed challenge; otherwise the caller sees the refusal, and no flag stays up', async () => {
  const challenge = vi.spyOn(CorePx, 'handleFailedRequest');
  vi.spyOn(CorePx, 'getRequestHeaders').mockResolvedValue({ 'x-visitor': 'known' });
  // Refuses one request only, so a second try, if there is one, gets through.
  const refuse = () => bench.misbehave({ role: STATUS_ROLE, kind: 'status', status: 403, times: 1 });

  // The headers from the passed challenge go with the repeated request, and the caller sees only
  // its success.
  challenge.mockResolvedValueOnce({ type: 'HandledSuccessfully', newHeaders: { 'x-proof': 'a' } });
  await refuse();
  await expect(check()).resolves.toBeDefined();
  expect((await bench.requests(STATUS_ROLE)).at(-1)).toMatchObject({
    headerNames: expect.arrayContaining(['x-proof']),
  });

  // A 403 that has nothing to do with the challenge isn't sent again. The latest request is the
  // refused one, with the usual visitor header.
  challenge.mockResolvedValueOnce({ type: 'NonPxError' });
  await refuse();
  await expect(check()).rejects.toMatchObject({ status: 403 });
  expect((await bench.requests(STATUS_ROLE)).at(-1)).toMatchObject({
    headerNames: expect.arrayContaining(['x-visitor']),
  });

  // If the challenge itself breaks, its error reaches the caller in place of the 403, and the
  // blocked flag must be down again.
  challenge.mockRejectedValueOnce(new Error('The shell is gone'));
  await refuse();
  await expect(check()).rejects.toThrow('The shell is gone');
  expect(getPxBlocked()).toBe(false);
  // Of the three challenges so far only the first was passed, so it alone is reported as
  // completed.
  expect(bench.events.filter((name) => name === 'Perimeter X Captcha Completed')).toHaveLength(1);

  await refuse();
  // With answerRefusal a refusal becomes a normal answer, so the promise resolves with what this
  // function returns.
  const answerRefusal = () => ({ isFull: true });
  await expect(status.get<unknown>('/network-check', { ...anything, answerRefusal }).promise).resolves.toEqual({
    isFull: true,
  });
});

test('a request of the customer waits for the log-in and carries the token; a logged-out one goes without', async () => {
  const { store } = bench;
  const personal = () => status.get('/network-check', { ...anything, requiresAuth: true }).promise;
  const lastHeaders = async () => (await bench.requests(STATUS_ROLE)).at(-1)?.headerNames;

  await personal();
  expect(await lastHeaders()).not.toContain('x-authentication');

  store.dispatch(accountActions.setLoggingIn());
  const waiting = personal();
  // The waiting request hasn't been sent, so it isn't in this count. After the log-in the count is
  // one higher.
  const before = (await bench.requests(STATUS_ROLE)).length;
  await bench.logIn();
  await waiting;
  expect((await bench.requests(STATUS_ROLE)).length).toBe(before + 1);
  expect(await lastHeaders()).toContain('x-authentication');

  // Whoever gives up while the log-in lasts isn't kept waiting for its end.
  store.dispatch(accountActions.setLoggingIn());
  const givenUp = status.get('/network-check', { ...anything, requiresAuth: true });
  // Lets the request get as far as waiting for the log-in before it is given up.
  await new Promise((resolve) => setTimeout(resolve));
  givenUp.cancelToken.cancel();
  expect(axios.isCancel(await givenUp.promise.catch((error: unknown) => error))).toBe(true);

  // The first balance is part of the log-in and can't wait for its end.
  const body = { aggregates: ['SPORTSBOOK_PLAYABLE'], accounts: [] };
  // The store still says that a log-in is under way. The wallet request goes out all the same; if
  // it waited, the log-in could never end.
  await expect(wallets.post('/account/wallet/wallets', body, anything).promise).resolves.toMatchObject({
    aggregated_values: [{ balance: 1000 }],
  });
  // Leaves the shared store without a half-finished log-in, on which later requests of a customer
  // would wait.
  store.dispatch(accountActions.logout());
});

test('a slow service whose polling is switched off and on goes on answering, and is asked by one loop', async () => {
  const answerInMs = 60;
  await bench.misbehave({ role: STATUS_ROLE, kind: 'late', ms: answerInMs });
  const requests = new RequestState<unknown>(() => false);
  const answered: string[] = [];
  const loop = new PollingLoop(
    () => requests.makeRequest(() => status.get('/network-check', anything)),
    () => answered.push(requests.getOutcome().status),
  );
  const before = (await bench.requests(STATUS_ROLE)).length;
  const settings = { delayInMs: 10, isEnabled: true };
  loop.apply(settings);
  // Half of the 60 ms for an answer is well past the delay of 10 ms, so a request is under way
  // when polling is switched off.
  await new Promise((resolve) => setTimeout(resolve, answerInMs / 2));
  loop.apply({ ...settings, isEnabled: false });
  loop.apply(settings);
  await vi.waitFor(() => expect(answered.length).toBeGreaterThan(2));
  loop.stop();
  // The request that was given up must not show as an error: success is the only outcome reported.
  expect(new Set(answered)).toEqual(new Set(['success']));
  // Beside the answered ones only the one that was given up, and perhaps one under way.
  const asked = (await bench.requests(STATUS_ROLE)).length - before;
  // Up to two requests may be unanswered. More would mean that the old loop went on asking beside
  // the new one.
  expect(asked - answered.length).toBeLessThan(3);
});

test('an id from outside stays one segment of the path; one that would leave it sends nothing', async () => {
  const before = (await bench.requests(STATUS_ROLE)).length;
  const ask = (id: string) => status.get(path`/bets/${id}`, anything).promise.catch((error: unknown) => error);
  await ask('../wallet?a=1');
  // The slash, the question mark and the equals sign are escaped, so the id can neither add a
  // segment nor start a query.
  expect((await bench.requests(STATUS_ROLE)).at(-1)?.path).toBe('/bets/..%2Fwallet%3Fa%3D1');
  // Escaping leaves these as they are, and in a path they would mean another place, so they are
  // refused before sending.
  for (const id of ['', '.', '..']) expect(await ask(id)).toBeInstanceOf(Error);
  expect((await bench.requests(STATUS_ROLE)).length).toBe(before + 1);
});

test('one failure of a call that needs several requests fails it; a cancellation ends them all', async () => {
  await bench.misbehave({ role: 'CONFIG', kind: 'hang' });
  await bench.misbehave({ role: STATUS_ROLE, kind: 'status', status: 500 });
  const config = requestsTo(bench.api, { host: HostType.CONFIG });
  const parts: { promise: Promise<unknown> }[] = [];
  const whole = fanOut(
    (source) => {
      // Both requests take the source that fanOut hands in, which lets one cancellation reach each
      // of them.
      const handles = [
        config.get('/static/NJ.json', { ...anything, source }),
        status.get('/network-check', { ...anything, source }),
      ];
      // Kept outside so that the test can wait for the hanging request itself, not just for the
      // whole.
      parts.push(...handles);
      return handles;
    },
    (bodies) => bodies,
  );
  // The whole rejects with the 500 at once, although the other request is still hanging.
  await expect(whole.promise).rejects.toMatchObject({ status: 500 });
  whole.cancelToken.cancel();
  expect(axios.isCancel(await parts[0]?.promise.catch((error: unknown) => error))).toBe(true);
});
