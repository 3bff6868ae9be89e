/*
 * Renders the scoreboard of one finished game inside the app and checks which of two known scores
 * ends up on it. The getScore answer says 3, while live stats dispatched into the store say 2. The
 * live status and the feature flag together settle which one the customer sees.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import { getLiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import { renderInApp } from '#/testing/renderInApp';
import { EventScoreboard } from './EventScoreboard';

/**
 * The away side stays at 0, so the home score is the number that tells the two sources apart.
 */
const scored = (score: number) => ({ iceHockeyDetails: { home: { score }, away: { score: 0 } } });
const answer = (data: object) => ({
  fetch: () => ({ promise: Promise.resolve(data), cancelToken: axios.CancelToken.source() }),
});

// The flag supports NHL alone: NBA misses it and the first case has no available score, so both
// show the stored 2. NHL with an available score shows the fetched 3.
test.each([
  ['can’t be asked for', { isScoreAvailable: false }, 2],
  ['is of a league that isn’t followed game by game', { isScoreAvailable: true, comp: 'NBA' }, 2],
  ['is followed by itself', { isScoreAvailable: true, comp: 'NHL' }, 3],
])('a game’s page shows the score that is known, also one that %s', async (_which, status, score) => {
  // Running the reducer on undefined yields the app's initial state, to which event 7 is then
  // added.
  const { cache } = rootReducer(undefined, { type: 'start' });
  const event = { eventId: 7, name: 'Bears @ Lions' };
  const cmsContent = { ...cache.cmsContent, events: { 7: event } };
  const { screen, store } = await renderInApp(<EventScoreboard eventId={7} isFinished />, {
    state: { cache: { ...cache, cmsContent } },
    dependencies: {
      router: { router: { getState: () => ({ name: 'event' }), subscribe: () => () => undefined } },
      methods: {
        [HostType.QVX_API]: {
          getScore: answer(scored(3)),
          getLiveEventStatus: answer({ status: 'finished', ...status }),
        },
      },
      featureFlags: createTestFlags({ VORN_DAL_SCORE: { supportedCompetitions: ['NHL'] } }),
    },
  });
  store.dispatch(topLevelLiveStatsActions.receiveLiveStats(getLiveStatsDocument([{ eventId: 7, ...scored(2) }])));
  await expect.element(screen.getByLabelText(`current score ${score}`)).toBeVisible();
});
