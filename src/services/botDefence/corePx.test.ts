import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { DeviceEventEmitter } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { CorePxNativeModule, NativeChallengeResult } from '#/shell/coreModules/corePxModule';
import { captchaStatusChange, showCaptcha } from './blockState';
import { createCorePx } from './corePx';
import { getCorePxEventListeners, type PxEvent } from './pxEvents';

function createShell(result: NativeChallengeResult) {
  return {
    initialize: vi.fn(async () => undefined),
    getVid: async () => null,
    getRequestHeaders: async () => ({ 'x-px': 'new' }),
    handleFailedRequest: vi.fn(async () => result),
    setUserId: async () => undefined,
  } satisfies CorePxNativeModule;
}

test("the shell's events reach each listener in one form, until it is removed; two of them are reported", () => {
  const corePx = createCorePx(createShell({ type: 'NonPxError' }));
  const received: PxEvent[] = [];
  const listener = (event: PxEvent) => received.push(event);
  corePx.addEventListener(listener);
  const remove = corePx.addEventListener(listener);
  const log = vi.fn();
  corePx.addEventListener(getCorePxEventListeners({ log }));

  const emit = (event: PxEvent) => DeviceEventEmitter.emit('px-native-event', event);
  emit({ name: 'failed-to-initialise', environment: 'cert' });
  expect(received).toEqual(Array(2).fill({ name: 'failed-to-initialise', payload: { environment: 'cert' } }));
  remove();
  for (const name of ['captcha-requested', 'init-detailed']) emit({ name, payload: { msg: 'ready' } });
  expect(received).toHaveLength(2);
  expect(log.mock.calls.map(([name, properties]) => [name, properties()])).toEqual([
    ['Perimeter X Initialization Failure', { eventCategory: 'perimeter_x', isPerimeterXInitializationError: true }],
    ['Perimeter X Initialization Detail', { eventCategory: 'perimeter_x', eventLabel: 'ready' }],
  ]);
});

/** A client of another part of the app, whose service answers with these statuses in turn. */
function createClient(...statuses: number[]) {
  const sent: InternalAxiosRequestConfig[] = [];
  const client = axios.create({
    adapter: async (config) => {
      sent.push(config);
      const status = statuses.shift() ?? 200;
      const response = { status, statusText: '', headers: {}, config, data: { action: 'captcha' } };
      if (status !== 200) throw new AxiosError('refused', undefined, config, undefined, response);
      return response;
    },
  });
  return { client, sent };
}

test('another client carries the headers too, and repeats a refused request after a passed challenge only', async () => {
  const shell = createShell({ type: 'HandledSuccessfully' });
  const solved = createClient(403);
  createCorePx(shell).applyPxInterceptor(solved.client);
  await expect(solved.client.get('/hub', { headers: { 'x-px': 'old' } })).resolves.toMatchObject({ status: 200 });
  expect(solved.sent.map(({ headers }) => headers.get('x-px'))).toEqual(['new', 'new']);
  expect(shell.handleFailedRequest).toHaveBeenCalledWith('{"action":"captcha"}', 403, '/hub');

  const refusedForGood = createClient(...Array<number>(9).fill(403));
  createCorePx(shell).applyPxInterceptor(refusedForGood.client);
  await expect(refusedForGood.client.get('/hub')).rejects.toMatchObject({ response: { status: 403 } });
  expect(refusedForGood.sent).toHaveLength(1 + 3);

  const refused = createClient(403, 500);
  createCorePx(createShell({ type: 'NonPxError' })).applyPxInterceptor(refused.client);
  await expect(refused.client.get('/hub')).rejects.toMatchObject({ response: { status: 403 } });
  await expect(refused.client.get('/hub')).rejects.toMatchObject({ response: { status: 500 } });
  expect(refused.sent).toHaveLength(2);
});

test('who follows the captcha hears whether there is one, then of each that comes and goes', () => {
  const seen: boolean[] = [];
  const subscription = captchaStatusChange().subscribe((state) => seen.push(state.showCaptcha));
  for (const isShown of [true, false]) showCaptcha(isShown);
  subscription.unsubscribe();
  expect(seen).toEqual([false, true, false]);
});
