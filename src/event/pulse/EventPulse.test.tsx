import axios from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import type { EventContentRecord } from '../model/content/eventContentRecords';
import { EventPulse } from './EventPulse';

afterEach(() => void vi.useRealTimers());

async function open(isOn: boolean, answer?: () => Promise<object>) {
  const start = rootReducer(undefined, { type: 'start' });
  const fetch = vi.fn(() => ({ promise: answer?.(), cancelToken: axios.CancelToken.source() }));
  const { screen } = await renderInApp(
    <OnlyScreen>
      <EventPulse eventId={1} listKey="pulse" />
    </OnlyScreen>,
    {
      state: { ...start, cache: { ...start.cache, eventRecords: { 1: {} as EventContentRecord } } },
      dependencies: {
        methods: { [HostType.PULSE]: { getPulseCards: { fetch } } },
        featureFlags: createTestFlags({ [Flag.QYT_ENABLE_PULSE]: isOn }),
      },
    },
  );
  return { screen, fetch };
}

test('where recommended bets are switched off, nothing waits for them', async () => {
  const { screen } = await open(false);
  await expect.poll(() => screen.container.innerText).toBe('');
});

test('after a failed request they are asked for again as soon as before', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const answer = vi.fn(() => Promise.reject<object>(new Error('down')));
  answer.mockResolvedValueOnce({ cards: [{ id: '1', cardType: 'SGP' }], maxAge: 2 });
  const { fetch } = await open(true, answer);
  for (const requests of [2, 3, 4]) {
    await vi.advanceTimersByTimeAsync(2000);
    expect(fetch).toHaveBeenCalledTimes(requests);
  }
});
