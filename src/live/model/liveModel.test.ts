/*
 * Checks the live model through its public functions: lists of media, the list of tennis matches
 * in rain delay, the parsing of a baseball score and the matching of teams to sides of the screen.
 * Plain objects stand for records and state. Where a test uses toBe instead of toEqual, the
 * identity of the list is the point, not just its content.
 */
import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { parseSportsScore } from '#/services/documents/live/sportsScore';
import type { RootState } from '#/store/storeTypes';
import { createGetDelayedTennisEventIds } from './liveRecordSelectors';
import { filterDataVizTypes, getMediaTypes, withStatistics } from './mediaTypes';
import { getScoreTeam, parseTeamToPlayerKey } from './teamKeys';

const media = (...types: string[]) => types.map((mediaType) => ({ mediaType }));

test('one drawing of a game is offered: our own where it knows the sport', () => {
  const all = media('VISUALIZATION', 'INHOUSE_VISUALIZATION', 'LIVE_VIDEO');
  // Both calls give the same list by different routes: here the in-house entry is renamed, below
  // it is removed.
  expect(filterDataVizTypes(all, true)).toEqual(media('VISUALIZATION', 'LIVE_VIDEO'));
  expect(filterDataVizTypes(all, false)).toEqual(media('VISUALIZATION', 'LIVE_VIDEO'));
  // With support but no in-house entry, the supplier's drawing still goes and nothing replaces it.
  expect(filterDataVizTypes(media('VISUALIZATION', 'LIVE_VIDEO'), true)).toEqual(media('LIVE_VIDEO'));
  expect(filterDataVizTypes(undefined, true)).toBeUndefined();
  // An empty list counts as none, so the fallback itself comes back.
  expect(getMediaTypes({ mediaTypes: [] }, all)).toBe(all);
});

test('a game’s statistics are offered once, whoever knows of them', () => {
  const status = { status: 'inprogress', comp: 'NBA', isBoxScoreAvailable: true, isPbpAvailable: true };
  const offered = withStatistics(media('LIVE_VIDEO', 'BOX_SCORE'), status);
  // BOX_SCORE was listed already and isn't added again; PLAY_BY_PLAY goes to the end.
  expect(offered.map(({ mediaType }) => mediaType)).toEqual(['LIVE_VIDEO', 'BOX_SCORE', 'PLAY_BY_PLAY']);
});

test('matches in rain delay are one list until another one waits or plays on', () => {
  // One selector serves all calls below, because it can only hand back an earlier list that it
  // remembers itself.
  const getDelayed = createGetDelayedTennisEventIds();
  const match = (eventId: number, status: string, points: string) => ({
    eventId,
    mediaTypes: [],
    sportDetails: { kind: 'TennisDetails', status, home: { points } },
  });
  const stateWith = (...records: ReturnType<typeof match>[]) =>
    ({
      liveStats: { records: Object.fromEntries(records.map((record) => [record.eventId, record])) },
    }) as never as RootState;
  const tennis = { eventTypeId: EventTypeId.TENNIS, shouldSortDelayedTennisEventIds: true };

  const first = getDelayed(stateWith(match(1, 'RAINDELAY', '15'), match(2, '', '0')), tennis);
  expect(first).toEqual([1]);
  // Only the points of match 2 differ. The list is worked out anew, but [1] equals [1], so the
  // first array is returned.
  expect(getDelayed(stateWith(match(1, 'RAINDELAY', '15'), match(2, '', '40')), tennis)).toBe(first);
  expect(getDelayed(stateWith(match(1, '', '15'), match(2, '', '40')), tennis)).toEqual([]);
  const off = { ...tennis, shouldSortDelayedTennisEventIds: false };
  expect(getDelayed(stateWith(match(1, 'RAINDELAY', '15')), off)).toEqual([]);
});

test('a baseball score takes possession and clock from beside its details', () => {
  // Third base is present but not loaded, so only base 1 is expected in the list.
  const baseballDetails = { home: { runs: 2 }, away: { runs: 1 }, bases: { first: { loaded: true }, third: {} } };
  expect(parseSportsScore({ baseballDetails, score: { possession: 'home', clock: '0:00' } })).toMatchObject({
    kind: 'BaseballDetails',
    home: { runs: 2, runsPerInning: [] },
    bases: [1],
    possession: 'home',
    clock: '0:00',
  });
  expect(parseSportsScore({ baseballDetails: null })).toBeUndefined();
  expect(parseSportsScore({ tennisDetails: {} })).toBeUndefined();
});

test('a side of the screen finds its team and score, however services name the sides', () => {
  const players = { event: { leftTeam: 'awayTeam', awayTeam: { logo: 'owls.svg' } } } as const;
  const score = { home: 3, away: 0, possession: 'away' };
  // The left side leads to awayTeam, then to "away" in the score. The team has no abbreviation, so
  // the key stands in, and a score of 0 is kept.
  expect(getScoreTeam(score, players, 'leftTeam')).toEqual({
    logoUrl: 'owls.svg',
    abbr: 'away',
    score: 0,
    possession: true,
  });
  // toEqual ignores members that are undefined, here abbr and score.
  expect(getScoreTeam(score, undefined, 'rightTeam')).toEqual({ logoUrl: '', possession: false });
  expect(['HOME', 'Away', 'neither', undefined].map(parseTeamToPlayerKey)).toEqual([
    'homeTeam',
    'awayTeam',
    undefined,
    undefined,
  ]);
});
