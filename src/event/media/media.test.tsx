import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { renderInApp } from '#/testing/renderInApp';
import { LiveMedia } from '../model/eventPageOptions';
import { useSelectedMedia } from './useSelectedMedia';

const KEY = 'eventHeader_streamingPreferences';
const initial = rootReducer(undefined, { type: '' });
const stateOf = (loginStatus: 'LOGGED_IN' | 'LOGGED_OUT' | 'INITIALISING') => ({
  account: { ...initial.account, loginStatus, user: { userId: 'ann' } as never },
});

function Media({ mediaTypes }: { mediaTypes: readonly string[] }) {
  const { selectedMedia, setSelectedMedia } = useSelectedMedia({
    competitionId: 5,
    currentEventMediaTypes: mediaTypes,
  });
  return (
    <>
      <p>{`shows ${selectedMedia ?? 'nothing'}`}</p>
      <button type="button" onClick={() => setSelectedMedia(LiveMedia.TRACKER)}>
        track
      </button>
      <button type="button" onClick={() => setSelectedMedia(undefined)}>
        hide
      </button>
    </>
  );
}

interface Visit {
  remembered?: { selectedPill: string; userId: string };
  defaultPill?: string;
  status?: Parameters<typeof stateOf>[0];
  mediaTypes?: readonly string[];
}

async function visit({ remembered, defaultPill, status = 'LOGGED_IN', mediaTypes }: Visit) {
  const storage = createTestStorage(remembered && { [KEY]: JSON.stringify({ 5: remembered }) });
  const featureFlags = createTestFlags({
    [Multivariant.TRAVOK_NEW_EVENT_HEADER]: { isNewEventHeader: true, supportedCompetitions: ['*'], defaultPill },
  });
  const { screen } = await renderInApp(<Media mediaTypes={mediaTypes ?? ['LIVE_VIDEO', 'VISUALIZATION']} />, {
    state: stateOf(status),
    dependencies: { storage, featureFlags },
  });
  return { screen, storage };
}

const tracker = { selectedPill: 'VIZ', userId: 'ann' };

test.each<[string, Visit, string]>([
  ['what the customer has opened last', { remembered: tracker }, 'track-live'],
  ['nothing that another customer has opened', { remembered: { ...tracker, userId: 'bob' } }, 'nothing'],
  [
    'no tracker in place of a stream that isn’t there',
    { remembered: { ...tracker, selectedPill: 'STREAM' }, mediaTypes: ['VISUALIZATION'] },
    'nothing',
  ],
  ['what the experiment opens, before all else', { remembered: tracker, defaultPill: 'stream' }, 'stream-live'],
])('a game begins with %s', async (_name, settings, medium) => {
  const { screen } = await visit(settings);
  await expect.element(screen.getByText(`shows ${medium}`)).toBeVisible();
});

test('a choice holds for the next game, until the customer hides it', async () => {
  const { screen, storage } = await visit({});
  await screen.getByRole('button', { name: 'track' }).click();
  await expect.element(screen.getByText('shows track-live')).toBeVisible();
  expect(JSON.parse(storage.getItem(KEY))).toEqual({ 5: tracker });
  await screen.getByRole('button', { name: 'hide' }).click();
  await expect.element(screen.getByText('shows nothing')).toBeVisible();
  expect(storage.getItem(KEY)).toBe('');
});

test('a medium that the game doesn’t have, or no longer has, shows nothing', async () => {
  const { screen } = await visit({ mediaTypes: ['LIVE_VIDEO'] });
  await screen.getByRole('button', { name: 'track' }).click();
  await expect.element(screen.getByText('shows nothing')).toBeVisible();
});

test('a log-out forgets the choices; the start of the app, before the session is known, doesn’t', async () => {
  const starting = await visit({ remembered: tracker, status: 'INITIALISING' });
  expect(starting.storage.getItem(KEY)).not.toBe('');
  await starting.screen.unmount();
  const { storage } = await visit({ remembered: tracker, status: 'LOGGED_OUT' });
  await expect.poll(() => storage.getItem(KEY)).toBe('');
});
