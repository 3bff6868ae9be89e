/*
 * Checks how live scores and event records are turned into typed details. One table runs single
 * score blocks through `parseSportDetails`, and the test after it covers input that gives no
 * details at all. The last test sends whole lists through `getLiveStatsDocument`, which calls the
 * same parser for each record that has an event id.
 */
import { expect, test } from 'vitest';
import { getLiveStatsDocument } from './liveStatsDocument';
import { parseSportDetails } from './sportDetails';

test.each([
  [
    'the first known sport',
    { tennisDetails: { sets: 1 }, tableTennisDetails: {} },
    { kind: 'TennisDetails', status: '' },
  ],
  ['both kinds of rugby', { rugbyUnionDetails: { status: 'half' } }, { kind: 'RugbyDetails', status: 'HALF' }],
  ['a known status of soccer', { footballDetails: { status: 'half_time_overtime' } }, { status: 'HALF_TIME_OVERTIME' }],
  ['an unknown one', { footballDetails: { status: 'abandoned' } }, { status: '' }],
  ['rain in tennis', { tennisDetails: { status: 'rainDelay' } }, { status: 'RAINDELAY' }],
  ['who has the ball', { americanFootballDetails: { possession: 'home' } }, { possession: 'HOME', status: undefined }],
  [
    'the innings that have begun',
    { cricketDetails: { home: { innings: [{ runs: 9 }, undefined] } } },
    { home: { innings: [{ runs: 9 }] } },
  ],
  ['a side without innings', { cricketDetails: { home: {} } }, { home: { innings: [] }, away: undefined }],
])('a score tells %s', (_name, block, details) => {
  // Compares only the members that a row names, so a row can leave out the rest of the details.
  expect(parseSportDetails(block)).toMatchObject(details);
});

test('a score of no known sport, or an empty one, is none', () => {
  expect([{}, { chessDetails: {} }, { baseballDetails: null }].map(parseSportDetails)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('records of events are read as far as they go', () => {
  const playerProps = {
    a: { type: 'MARKET', current: 3 },
    b: { type: 'SELECTION', dataFrom: 'points' },
    c: { type: 'SELECTION' },
    d: { type: 'OTHER' },
    e: null,
  };
  const records = [{ eventId: 1, modelType: 'old' }, {}, null, { eventId: 1, mediaTypes: [null], playerProps }];
  // `toEqual` passes over members that are undefined, so `sportDetails` and `selections` needn't
  // be listed. A `modelType` of "old" would fail here, because the later record replaces the
  // earlier one whole.
  expect(getLiveStatsDocument(records).liveStats).toEqual({
    1: {
      eventId: 1,
      mediaTypes: [],
      playerProps: { a: { type: 'MARKET', current: 3 }, b: { type: 'SELECTION', dataFrom: 'points' } },
    },
  });
  expect(getLiveStatsDocument('nothing')).toEqual({ liveStats: {} });
});
