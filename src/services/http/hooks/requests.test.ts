import axios from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import type { HttpClient, OperationHandle } from '../httpTypes';
import { requestsTo } from '../requests';
import { withSecondTry } from '../withSecondTry';
import { AdaptivePollingLog } from './adaptivePollingLog';
import { AdaptivePolling, checkAdaptivePollingConfig } from './adaptivePolling';
import { NetworkStatus } from './networkStatus';
import { PollingLoop } from './pollingLoop';
import { RequestState } from './requestState';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

interface Answer {
  etag?: string;
  text: string;
}

/** A request that the test answers itself. */
function openRequest(options: Pick<OperationHandle, 'bag'> = {}) {
  const cancelToken = axios.CancelToken.source();
  const { promise, resolve, reject } = withResolvers<Answer>();
  void cancelToken.token.promise.then(reject);
  return { start: () => ({ promise, cancelToken, ...options }), resolve, reject };
}

function withResolvers<Value>() {
  let resolve!: (value: Value) => void;
  let reject!: (reason: unknown) => void;
  const promise = new Promise<Value>((onResolve, onReject) => {
    resolve = onResolve;
    reject = onReject;
  });
  return { promise, resolve, reject };
}

test('the latest request counts: the one before is cancelled and never shows', async () => {
  const requests = new RequestState<Answer>(() => false);
  const statuses: string[] = [];
  requests.subscribe(() => statuses.push(requests.getOutcome().status));
  const [first, second] = [openRequest(), openRequest({ bag: 7 })];
  const outcomes = [requests.makeRequest(first.start), requests.makeRequest(second.start)];
  second.resolve({ text: 'second' });
  await Promise.all(outcomes);
  expect(new Set(statuses)).toEqual(new Set(['loading', 'success']));
  expect(requests.getOutcome()).toMatchObject({ status: 'success', data: { text: 'second' }, bag: 7 });
});

test('whatever becomes of a superseded request, and however late, changes nothing', async () => {
  const requests = new RequestState<Answer>(() => false);
  const cancelToken = axios.CancelToken.source();
  const slow = withResolvers<Answer>();
  const superseded = requests.makeRequest(() => ({ promise: slow.promise, cancelToken }));
  const next = openRequest();
  const outcome = requests.makeRequest(next.start);
  next.reject(new Error('500'));
  await outcome;
  expect(requests.getOutcome().status).toBe('errored');

  slow.reject(cancelToken.token.reason);
  await superseded;
  expect(requests.getOutcome()).toMatchObject({ status: 'errored', error: new Error('500') });
});

test('who leaves cancels the request under way, and finds on return what was there', async () => {
  const requests = new RequestState<Answer>(() => false);
  const [first, second] = [openRequest(), openRequest()];
  const answered = requests.makeRequest(first.start);
  first.resolve({ text: 'first' });
  await answered;
  const left = requests.makeRequest(second.start);
  requests.leaveRequest();
  await left;
  expect(second.start().cancelToken.token.reason).toBeDefined();
  expect(requests.getOutcome()).toMatchObject({ status: 'success', data: { text: 'first' } });
});

test('a request that nobody answers fails after a while, and is not made again; one that moves money waits', async () => {
  const post = vi.fn(() => new Promise<never>(() => undefined));
  const service = requestsTo({ post } as unknown as HttpClient, { host: HostType.SCO });
  const requests = new RequestState<object>(() => false);
  void requests.makeRequest(() => withSecondTry(() => service.post<object>('/page', {}, { needs: {} })));
  const onEnd = vi.fn();
  void service.post<object>('/bet', {}, { needs: {}, isNeverGivenUp: true }).promise.finally(onEnd);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(requests.getOutcome()).toMatchObject({ status: 'errored', error: { code: 'ETIMEDOUT' } });
  expect([post.mock.calls.length, onEnd.mock.calls.length]).toEqual([2, 0]);
});

test('a throw before the request is a failure like any other, and the next request works', async () => {
  const requests = new RequestState<Answer>(() => false);
  const error = new Error('Shared bet ID is required and cannot be empty');
  await requests.makeRequest(() => {
    throw error;
  });
  expect(requests.getOutcome()).toEqual({ status: 'errored', error, bag: undefined });

  const next = openRequest();
  const outcome = requests.makeRequest(next.start);
  next.reject(new Error('500'));
  await outcome;
  expect(requests.getOutcome().status).toBe('errored');

  const cancelled = requests.makeRequest(openRequest().start);
  requests.cancelRequest();
  await cancelled;
  expect(requests.getOutcome()).toEqual({ status: 'pending', bag: undefined });
});

test('a failure shows until there is an answer, unless the customer asks for another try', async () => {
  const requests = new RequestState<Answer>(() => false);
  const statuses: string[] = [];
  requests.subscribe(() => statuses.push(requests.getOutcome().status));
  for (const ask of [requests.refresh, requests.refresh, requests.makeRequest]) {
    const request = openRequest();
    const outcome = ask(request.start);
    request.reject(new Error('500'));
    await outcome;
  }
  const request = openRequest();
  request.resolve({ text: 'back' });
  await requests.refresh(request.start);
  expect(statuses).toEqual(['loading', 'errored', 'errored', 'loading', 'errored', 'success']);
});

test('an unchanged etag keeps the data on screen, but not after a failure or once the data was taken off', async () => {
  const requests = new RequestState<Answer>(() => true);
  const ask = async (answer: Answer | Error) => {
    const request = openRequest();
    const outcome = requests.makeRequest(request.start);
    if (answer instanceof Error) request.reject(answer);
    else request.resolve(answer);
    await outcome;
    return requests.getOutcome().data;
  };
  const first = await ask({ etag: 'a', text: 'first' });
  expect(await ask({ etag: 'a', text: 'same' })).toBe(first);
  expect(await ask({ etag: 'b', text: 'new' })).toMatchObject({ text: 'new' });
  expect(await ask(new Error('500'))).toBeUndefined();
  expect(await ask({ etag: 'b', text: 'again' })).toMatchObject({ text: 'again' });
  requests.setData(undefined);
  expect(await ask({ etag: 'b', text: 'back' })).toMatchObject({ text: 'back' });
});

/** A loop whose answers take a while. The first requests fail. */
function startLoop(answerInMs: number, failures = 0) {
  const asked: number[] = [];
  const ask = vi.fn(async () => {
    asked.push(Date.now());
    await new Promise((resolve) => setTimeout(resolve, answerInMs));
    return asked.length > failures ? NetworkStatus.Success : NetworkStatus.Errored;
  });
  const loop = new PollingLoop(ask, () => undefined);
  const begin = Date.now();
  return { loop, times: () => asked.map((time) => time - begin) };
}

test('polling pauses after each answer; a new pause re-times the next request and makes none', async () => {
  const { loop, times } = startLoop(0);
  loop.apply({ delayInMs: 5_000, isEnabled: true });
  await vi.advanceTimersByTimeAsync(6_000);
  loop.apply({ delayInMs: 10_000, isEnabled: true });
  await vi.advanceTimersByTimeAsync(11_000);
  expect(times()).toEqual([0, 5_000, 16_000]);
  loop.stop();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(times()).toHaveLength(3);
});

test.each([
  [120_000, [0, 6_000, 17_000, 138_000]],
  [8_000, [0, 6_000, 15_000, 24_000]],
])('what failed is asked for again sooner than after a pause of %i ms', async (delayInMs, expected) => {
  const { loop, times } = startLoop(1_000, 2);
  loop.apply({ delayInMs, isEnabled: true });
  await vi.advanceTimersByTimeAsync(expected.at(-1) ?? 0);
  expect(times()).toEqual(expected);
  loop.stop();
});

test('a slow service that is switched off and on is asked by one tick only', async () => {
  const { loop, times } = startLoop(3_000);
  loop.apply({ delayInMs: 1_000, isEnabled: true });
  await vi.advanceTimersByTimeAsync(1_000);
  loop.apply({ delayInMs: 1_000, isEnabled: false });
  loop.apply({ delayInMs: 1_000, isEnabled: true });
  await vi.advanceTimersByTimeAsync(8_500);
  expect(times()).toEqual([0, 1_000, 5_000, 9_000]);
});

test('adaptive polling asks less often while nothing changes, and at once again when something does', async () => {
  const answers = ['a', 'a', 'a', 'a', undefined, 'b', 'b'];
  const received: string[] = [];
  const times: number[] = [];
  const begin = Date.now();
  const ask = async () => {
    times.push(Date.now() - begin);
    const etag = answers.shift();
    return etag === undefined ? undefined : { data: { etag, age: times.length } };
  };
  const polling = new AdaptivePolling({ minInterval: 100, maxInterval: 250, incrementStep: 100 }, ask, ({ etag }) =>
    received.push(etag),
  );
  polling.resume();
  await vi.advanceTimersByTimeAsync(1_400);
  // 100 after the first answer, then 200, 250, 250; the failure changes nothing; the change brings 100 back.
  expect(times.slice(0, 7)).toEqual([0, 100, 300, 550, 800, 1_050, 1_150]);
  expect(received).toEqual(['a', 'b']);

  polling.pause();
  const asked = times.length;
  await vi.advanceTimersByTimeAsync(1_000);
  expect(times).toHaveLength(asked);
  polling.resume();
  expect(times).toHaveLength(asked + 1);
  polling.pause();
});

test('the log of a polling tells the interval that each answer leads to', () => {
  const lines: string[] = [];
  const write = (line: string) => void lines.push(line);
  vi.spyOn(console, 'log').mockImplementation(write);
  vi.spyOn(console, 'group').mockImplementation(write);
  const log = new AdaptivePollingLog('scores', { minInterval: 100, maxInterval: 250, incrementStep: 100 });
  for (const etag of ['a', 'a', 'a', 'b']) {
    log.polling();
    log.received({ etag });
  }
  vi.restoreAllMocks();
  expect(lines.filter((line) => line.includes('Poll #')).map((line) => /\d+ms/.exec(line)?.[0])).toEqual([
    '100ms',
    '100ms',
    '200ms',
    '250ms',
  ]);
  expect(lines).toContain('\u001B[33m[AdaptivePolling scores] 🔄 Interval change: 250ms → 100ms (changed)\u001B[0m');
});

test.each([
  [{ minInterval: 0, maxInterval: -1, incrementStep: 0 }, 'minInterval must be positive, got 0'],
  [{ minInterval: 5000, maxInterval: 4000, incrementStep: 1 }, 'maxInterval (4000) must be >= minInterval (5000)'],
  [{ minInterval: 1, maxInterval: 2, incrementStep: -1 }, 'incrementStep must be positive, got -1'],
])('refuses the adaptive configuration %o', (config, reason) => {
  expect(() => checkAdaptivePollingConfig(config)).toThrow(`useAdaptivePollingAPI: ${reason}`);
});
