import axios from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { askAgainOnceBack } from '#/services/http/askAgainOnceBack';
import { noteAnswer, noteRequest } from '#/services/http/lastAnswer';
import { renderInApp } from '#/testing/renderInApp';
import { MonitorNetworkStatusOrchestration } from './useMonitorNetworkStatus';

afterEach(() => void vi.useRealTimers());

test('two failed checks in a row mean offline; one alone, or while other services answer, means nothing', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const refuse = () => Promise.reject(new Error('no network'));
  const hang = () => new Promise<never>(() => undefined);
  const agree = () => Promise.resolve();
  const answerElsewhere = () => void setTimeout(noteAnswer, 1000);
  const refuseAlone = () => refuse().finally(answerElsewhere);
  const outcomes = [refuse, agree, hang, agree, refuse, refuse, hang, agree, refuseAlone, refuseAlone, refuseAlone];
  const fetch = () => ({ promise: outcomes.shift()?.(), cancelToken: { cancel: vi.fn() } });
  const { store } = await renderInApp(<MonitorNetworkStatusOrchestration />, {
    dependencies: {
      methods: { [HostType.STATUS]: { getNetworkStatusCheck: { fetch } } },
      featureFlags: createTestFlags(),
    },
  });
  const statuses: unknown[] = [];
  store.subscribe(() => statuses.push(store.getState().appState.networkStatus));
  while (outcomes.length > 0) await vi.advanceTimersByTimeAsync(1_000);
  await vi.advanceTimersByTimeAsync(100);
  expect(statuses).toEqual(
    ['ONLINE', 'ONLINE', 'OFFLINE', 'OFFLINE', 'ONLINE', 'ONLINE', 'ONLINE'].map((status) =>
      expect.stringMatching(new RegExp(status, 'i')),
    ),
  );
});

test('a network that lets nothing through is told after 20 s, and its return at once: what was lost is asked again', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'performance'] });
  let answerCheck: () => void = () => undefined;
  const check = vi.fn(() => ({
    promise: new Promise<void>((resolve) => (answerCheck = resolve)),
    cancelToken: { cancel: vi.fn() },
  }));
  const { store } = await renderInApp(<MonitorNetworkStatusOrchestration />, {
    dependencies: {
      methods: { [HostType.STATUS]: { getNetworkStatusCheck: { fetch: check } } },
      featureFlags: createTestFlags({ [Flag.FERNOS_ENABLE_NETWORK_STATUS_NATIVE]: true }),
    },
  });
  const statusAfter = async (seconds: number) => {
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    return store.getState().appState.networkStatus;
  };
  noteAnswer(undefined);
  expect(await statusAfter(60)).toBe('ONLINE');
  expect(check).not.toHaveBeenCalled();
  const ask = vi.fn(async () => noteRequest(new Promise<void>(() => undefined)));
  void askAgainOnceBack(ask, axios.CancelToken.source().token);
  await statusAfter(5);
  answerCheck();
  noteAnswer(undefined);
  await statusAfter(10);
  // Its service alone is slow.
  expect(ask).toHaveBeenCalledOnce();
  noteRequest(undefined);
  expect(await statusAfter(15)).toBe('ONLINE');
  expect(await statusAfter(5)).toBe('SILENT');
  answerCheck();
  expect(await statusAfter(0)).toBe('ONLINE');
  expect(await statusAfter(20)).toBe('SILENT');
  expect(ask).toHaveBeenCalledTimes(2);
  noteAnswer(undefined);
  expect(await statusAfter(5)).toBe('ONLINE');
});
