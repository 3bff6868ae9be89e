/*
 * Runs EventPulse in the app with a stubbed service and counts its requests, which shows the pace
 * that usePulseData keeps. The two tests about pace hold the timeouts still and move them by hand,
 * and real timers come back after each test.
 */
import axios from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import type { EventContentRecord } from '../model/content/eventContentRecords';
import { EventPulse } from './EventPulse';

afterEach(() => void vi.useRealTimers());

/**
 * The stub sits on the PULSE host, which is the one asked while scaling is off. Without an answer
 * the promise is undefined, which suits only a test where no request is made.
 */
async function open(isOn: boolean, answer?: () => Promise<object>, flags: object = {}) {
  const start = rootReducer(undefined, { type: 'start' });
  const fetch = vi.fn(() => ({ promise: answer?.(), cancelToken: axios.CancelToken.source() }));
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <EventPulse eventId={1} listKey="pulse" />
    </OnlyScreen>,
    {
      state: { ...start, cache: { ...start.cache, eventRecords: { 1: {} as EventContentRecord } } },
      dependencies: {
        methods: { [HostType.PULSE]: { getPulseCards: { fetch } } },
        featureFlags: createTestFlags({ [Flag.QYT_ENABLE_PULSE]: isOn, ...flags }),
      },
    },
  );
  return { screen, store, fetch };
}

test('where recommended bets are switched off, nothing waits for them', async () => {
  const { screen } = await open(false);
  await expect.poll(() => screen.container.innerText).toBe('');
});

test('neither a failed request, which is made again at once, nor an answer without an age changes the pace', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const answer = vi.fn(() => Promise.reject<object>(new Error('down')));
  // The card has no legs, so no item is drawn from it, but its kind alone keeps the requests
  // going. With nothing but singles they would stop after the first answer.
  const cards = [{ id: '1', cardType: 'SGP' }];
  answer.mockResolvedValueOnce({ cards, maxAge: 2 }).mockResolvedValueOnce({ cards });
  const { fetch } = await open(true, answer);
  let requests = 1;
  // Opening has made the first request. The maxAge of 2 sets a pace of 2000 ms, and the second
  // answer, which has none, leaves it there. Each 1000 covers the second try after a failure, and
  // then the pace is 2000 again.
  for (const pause of [2000, 2000, 1000, 2000, 1000]) {
    await vi.advanceTimersByTimeAsync(pause);
    expect(fetch).toHaveBeenCalledTimes((requests += 1));
  }
});

test('where only the pulse tab keeps them current, each return to another page asks for them once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const answer = async () => ({ cards: [{ id: '1', cardType: 'SGP' }], maxAge: 2 });
  const { store, fetch } = await open(true, answer, { [Flag.SPRAVEN_PULSE_TAB_SELECTED_POLLING]: true });
  await vi.advanceTimersByTimeAsync(10_000);
  // A pace of 2000 ms would have made several requests in these ten seconds. The first answer
  // ended the polling, because the pulse tab isn't the selected one.
  expect(fetch).toHaveBeenCalledTimes(1);
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
  await vi.advanceTimersByTimeAsync(10_000);
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(fetch).toHaveBeenCalledTimes(2);
});
