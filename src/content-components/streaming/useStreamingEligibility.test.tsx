import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import type { LiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import { receiveEventRecords } from '#/store/content/contentActions';
import { renderInApp } from '#/testing/renderInApp';
import { useHasEligibleLiveVideo } from './useStreamingEligibility';

const Mark = () => useHasEligibleLiveVideo(7) && 'Video';

test.each([
  ['announced, not begun', true, ['PLAY_BY_PLAY'], true, false],
  ['announced, just begun', true, undefined, true],
  ['announced, but the live game has none', true, ['PLAY_BY_PLAY'], false],
  ['live, though nobody announced it', false, ['PLAY_BY_PLAY', 'LIVE_VIDEO'], true],
])('a game with video: %s', async (_name, videoAvailable, media, isMarked, inPlay = true) => {
  const { screen, store } = await renderInApp(<Mark />, { dependencies: { featureFlags: createTestFlags() } });
  store.dispatch(receiveEventRecords({ events: { 7: { eventId: 7, videoAvailable, inPlay } } }));
  const mediaTypes = media?.map((mediaType) => ({ mediaType }));
  const liveStats = mediaTypes ? { 7: { eventId: 7, mediaTypes } } : {};
  store.dispatch(topLevelLiveStatsActions.receiveLiveStats({ liveStats } as LiveStatsDocument));
  if (isMarked) await expect.element(screen.getByText('Video')).toBeVisible();
  else await expect.element(screen.getByText('Video')).not.toBeInTheDocument();
});
