import { expect, test } from 'vitest';
import { getEventScreenAnalyticsParameters } from './useLogEventContentLoaded';

test.each([
  [true, ['MATCH_STATS'], 'stats_view', true],
  [true, ['LIVE_VIDEO'], 'video_view', false],
  [false, ['LIVE_VIDEO', 'MATCH_STATS'], 'none', false],
])('in play: %s, with %j: reported as %s', (inPlay, mediaTypes, onDisplay, isStatsAvailable) =>
  expect(getEventScreenAnalyticsParameters({ eventId: 1, inPlay, mediaTypes })).toMatchObject({
    onDisplay,
    isStatsAvailable,
    isLive: inPlay,
  }),
);
