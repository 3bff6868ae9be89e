import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { goTo } from '#/testing/goTo';
import { logEventPageViewed } from './logEventPageViewed';

test('the view of a pill names the game as its address does', () => {
  const params = {
    eventTypeName: 'football',
    competitionName: 'tidewater-college-football',
    eventName: 'owls-@-red-pikes-32',
  };
  goTo('event', params, { path: '/sports/football/tidewater-college-football/owls-@-red-pikes-32?tab=totals' });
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
