/*
 * Mounts a tiny component around the hook and feeds the store the way incoming data would. The
 * first test checks which source decides whether a game has video, the second how often the
 * eligibility request is sent.
 */
import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { afterPaint } from '#/config/rendering/afterPaint';
import { createTestFlags } from '#/config/flags/testFlags';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import type { LiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import { receiveEventRecords } from '#/store/content/contentActions';
import { renderInApp } from '#/testing/renderInApp';
import { useHasEligibleLiveVideo } from './useStreamingEligibility';

/**
 * Watches event 7 only, and draws nothing while the hook says false.
 */
const Mark = () => useHasEligibleLiveVideo(7) && 'Video';

// After the name come the announced video, the media of the live game, whether the mark is
// expected and whether the game is in play. Without a last value the game is in play, so only the
// first case is still to begin; there the announcement outweighs a media list without video.
test.each([
  ['announced, not begun', true, ['PLAY_BY_PLAY'], true, false],
  ['announced, just begun', true, undefined, true],
  ['announced, but the live game has none', true, ['PLAY_BY_PLAY'], false],
  ['live, though nobody announced it', false, ['PLAY_BY_PLAY', 'LIVE_VIDEO'], true],
])('a game with video: %s', async (_name, videoAvailable, media, isMarked, inPlay = true) => {
  const { screen, store } = await renderInApp(<Mark />, { dependencies: { featureFlags: createTestFlags() } });
  store.dispatch(receiveEventRecords({ events: { 7: { eventId: 7, videoAvailable, inPlay } } }));
  const mediaTypes = media?.map((mediaType) => ({ mediaType }));
  // Undefined media means no live entry at all, which differs from an entry that lists no video.
  const liveStats = mediaTypes ? { 7: { eventId: 7, mediaTypes } } : {};
  store.dispatch(topLevelLiveStatsActions.receiveLiveStats({ liveStats } as LiveStatsDocument));
  if (isMarked) await expect.element(screen.getByText('Video')).toBeVisible();
  else await expect.element(screen.getByText('Video')).not.toBeInTheDocument();
});

test("a row doesn't ask anew when others with video come", async () => {
  const answer = <Answer,>(data: Answer) => ({
    promise: Promise.resolve(data),
    cancelToken: axios.CancelToken.source(),
  });
  const ask = vi.fn((eventIds: readonly number[]) => answer(eventIds.map((eventId) => ({ eventId }))));
  const { store } = await renderInApp(<Mark />, {
    dependencies: {
      featureFlags: createTestFlags({ [Flag.VORN_ENABLE_STREAMING_ELIGIBILITY]: true }),
      methods: {
        [HostType.BVP_API]: { getUserDetails: { fetch: () => answer({}) } },
        [HostType.QVX_API]: { getVideoStreamDetails: { fetch: ask } },
      },
    },
  });
  const withVideo = (eventId: number) => ({ [eventId]: { eventId, videoAvailable: true } });
  store.dispatch(receiveEventRecords({ events: { ...withVideo(7), ...withVideo(8) } }));
  // One call whose only argument holds both ids: events that arrive together are asked about
  // together.
  await expect.poll(() => ask.mock.calls).toEqual([[[7, 8]]]);
  // Event 9 has video too, but the row shows event 7, whose answer it doesn't change.
  store.dispatch(receiveEventRecords({ events: withVideo(9) }));
  // Gives a second request the time to go out; counted straight after the dispatch, it could be
  // missed.
  await new Promise((resolve) => afterPaint(() => resolve(undefined)));
  expect(ask).toHaveBeenCalledTimes(1);
});
