import { expect, test } from 'vitest';
import { readActiveExperiences, readSwitcherAnswer, sortAndEnrichEventSwitcherEvents } from './switcherGames';

const eventOf = (id: string) => ({ id, competitionId: '1', eventNameAbbreviation: id });
const events = Object.fromEntries(['a', 'b', 'c'].map((id) => [id, eventOf(id)]));

test.each([
  ['as the service lists them', undefined, undefined, 'abc'],
  ['the game that the customer came from first', 'c', ['c', 0], 'cab'],
  ['also while another one is selected', 'c', ['b', 2], 'cab'],
  ['a selected game that has gone stays in its place', 'c', ['gone', 2], 'ca gone b'],
  ['at the end when there are fewer now', 'c', ['gone', 9], 'cab gone'],
  ['first when the customer came from it', 'gone', ['gone', 2], 'gone abc'],
  ['a game of another competition moves nothing', 'other', ['b', 1], 'abc'],
])('tabs: %s', (_order, launchedFrom, selection, ids) => {
  const [id, indexForSelectedEvent] = (selection ?? []) as [string?, number?];
  const remembered = id
    ? { selectedEventDetail: eventOf(id), indexForSelectedEvent: indexForSelectedEvent ?? 0 }
    : undefined;
  const tabs = sortAndEnrichEventSwitcherEvents({ eventIds: ['a', 'b', 'c'], events, remembered, launchedFrom });
  expect(tabs.map((tab) => tab.id).join('')).toBe(ids.replaceAll(' ', ''));
});

test('where live games can’t be built on, a competition opens with the next one', () => {
  const eventOfFeed = (id: string, eventStartTime: string, inPlay: boolean) =>
    [id, { sportexEventId: id, sportexCompetitionId: '1', eventStartTime, inPlay, status: 'ACTIVE' }] as const;
  const feed = Object.fromEntries([
    eventOfFeed('live', '1000', true),
    eventOfFeed('late', '3000', false),
    eventOfFeed('next', '2000', false),
  ]);
  const competition = { sportexCompetitionId: '1', eventIds: ['live', 'next', 'late'] };
  const games = readActiveExperiences({ competitions: { 1: competition }, events: feed, firstEvent: 'live' } as never);
  expect([games.firstEvent, games.competitions[1]?.firstEvent]).toEqual(['next', 'next']);
  expect(games.events.next?.startTime).toBe('1970-01-01T00:00:02.000Z');
});

test.each(['1970-01-01T00:00:02.000Z', 2000])(
  'a game’s start is told as a date or in milliseconds: %s',
  (startTime) => {
    const event = { id: 'a', competitionId: 1, eventNameAbbr: 'LIO @ DUN', startTime };
    expect(readSwitcherAnswer({ competitions: {}, events: { a: event } }).events.a?.startTime).toBe(
      '1970-01-01T00:00:02.000Z',
    );
  },
);
