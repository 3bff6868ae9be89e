import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import type { EventContentRecord } from '../model/content/eventContentRecords';
import { EventPulse } from './EventPulse';

test('where recommended bets are switched off, nothing waits for them', async () => {
  const start = rootReducer(undefined, { type: 'start' });
  const state = { ...start, cache: { ...start.cache, eventRecords: { 1: {} as EventContentRecord } } };
  const { screen } = await renderInApp(
    <OnlyScreen>
      <EventPulse eventId={1} listKey="pulse" />
    </OnlyScreen>,
    { state, dependencies: { methods: {}, featureFlags: createTestFlags() } },
  );
  await expect.poll(() => screen.container.innerText).toBe('');
});
