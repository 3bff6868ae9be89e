import { afterEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { noteAnswer } from '#/services/http/lastAnswer';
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
