import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { updateGlobalRouterState } from '#/navigation/model/globalRouterState';
import { logEventPageViewed } from './logEventPageViewed';

test('the view of a pill names the game as its address does', () => {
  const route = {
    name: 'event',
    path: '/sports/football/tidewater-college-football/owls-@-red-pikes-32?tab=totals',
    params: {
      eventTypeName: 'football',
      competitionName: 'tidewater-college-football',
      eventName: 'owls-@-red-pikes-32',
    },
    meta: {} as never,
  };
  updateGlobalRouterState({ route });
  const log = vi.fn();
  const state = rootReducer(undefined, { type: '' });
  logEventPageViewed({ log }, { eventId: 32, state, isInPlay: true, selectedPill: 'play-by-play' });
  expect(log.mock.lastCall?.[1]()).toEqual({
    tab: 'default',
    sport: 'football',
    competition: 'tidewater college football',
    eventId: 32,
    eventName: 'owls @ red pikes',
    page: 'owls-@-red-pikes-32',
    inPlay: true,
    isStreaming: false,
    isMyBets: false,
    eventPageTab: 'play_by_play',
  });
});
