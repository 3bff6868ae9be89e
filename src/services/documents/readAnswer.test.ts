/*
 * Pins down how `readAnswer` cleans an answer and when it rejects one. The table feeds one small
 * answer per rule through it, and the tests after it cover the options, the reporting of dropped
 * entries and the check against a description of needs. The listener and the senders already
 * reported live in the module and outlast each test, so the reporting test depends on a sender
 * name of its own.
 */
import { expect, test, vi } from 'vitest';
import { readAnswer, tellOfOddEntries } from './readAnswer';

test.each([
  ['nulls go at every depth', { a: null, b: [{ c: null, d: 0 }], e: { f: null } }, { b: [{ d: 0 }], e: {} }],
  [
    'a list of records holds nothing else',
    { bets: [null, { id: 1 }, 7, 'x', { id: 2 }] },
    { bets: [{ id: 1 }, { id: 2 }] },
  ],
  ['a list of texts has no gaps', { ids: ['a', null, 'b'], none: [null] }, { ids: ['a', 'b'], none: [] }],
  ['a figure keeps its place', { runs: [0, null, 3] }, { runs: [0, undefined, 3] }],
  [
    'a sum of money is a figure',
    { totalStake: '10.50', betFee: { value: '0.50' }, betId: '10' },
    { totalStake: 10.5, betFee: { value: 0.5 }, betId: '10' },
  ],
  [
    'a figure is one wherever it stands, and an empty text is none',
    { handicap: '0', score: { home: '-7' }, runsPerInning: ['1', null], price: '', clock: '7' },
    { handicap: 0, score: { home: -7 }, runsPerInning: [1, undefined], clock: '7' },
  ],
  [
    'a value that only looks like a figure stays as it is written',
    [{ value: '0.300' }, { value: '12' }],
    [{ value: '0.300' }, { value: 12 }],
  ],
  ['a shirt keeps its number as it is written', { jerseyNumber: '00' }, { jerseyNumber: '00' }],
  [
    'an empty record is no list, text or figure',
    // A placed bet that names no reward among its features has none.
    { runners: {}, marketName: {}, handicap: {}, features: {}, odds: [{}] },
    { features: {}, odds: [{}] },
  ],
  [
    'of former prices only the newest stays, which comes first',
    { runners: [{ previousWinRunnerOdds: [{ odds: 3 }, { odds: 2 }] }] },
    { runners: [{ previousWinRunnerOdds: [{ odds: 3 }] }] },
  ],
  ['a name of digits is a text', { name: 76, count: 76 }, { name: '76', count: 76 }],
])('%s', (_rule, answer, read) => {
  // Strict, because `toEqual` would let a member that is undefined pass for one that is absent,
  // and the rules tell these apart.
  expect(readAnswer(answer, 'a service', 'success')).toStrictEqual(read);
});

test('where the place of an entry counts, a missing one leaves a gap', () => {
  expect(readAnswer([{ id: 1 }, null, { id: 3 }], 'a service', 'success', { keepsPlaces: true })).toStrictEqual([
    { id: 1 },
    undefined,
    { id: 3 },
  ]);
});

test('a null that says something stays, and odd entries are reported once', () => {
  // The table's rows have already used up the one report of 'a service' by dropping entries, so
  // this test would see no call under that name.
  const report = vi.fn();
  tellOfOddEntries(report);
  const answer = { parts: [{ result: null }, null] };
  // Each round drops the null from `parts`; in the second the sender is already known, so the
  // listener stays at one call.
  for (const _time of [1, 2]) {
    expect(readAnswer(answer, 'another service', 'success', { keptNulls: ['result'] })).toStrictEqual({
      parts: [{ result: null }],
    });
  }
  expect(report).toHaveBeenCalledTimes(1);
});

interface Leagues {
  leagues: Record<string, { games: number[]; name?: string }>;
  host?: { name: string };
}

test('what lacks something costs an answer nothing else, unless nothing else is there', () => {
  // As the cases below show, '*' holds for every league and the question mark lets `host` be
  // missing or unfit without failing the answer.
  const needs = { leagues: { '*': { games: [] } }, 'host?': { name: 'any' } } as const;
  const read = (answer: unknown) => readAnswer<Leagues>(answer, 'a league', needs);
  const whole = { games: [7], name: 'First' };
  // League 3 goes because it is null, league 2 because it lacks `games`; the whole one survives.
  expect(read({ leagues: { 1: whole, 2: { name: 'Second' }, 3: null } })).toEqual({ leagues: { 1: whole } });
  expect(read({ leagues: {} })).toEqual({ leagues: {} });
  expect(read({ leagues: {}, host: { id: 5 } })).toEqual({ leagues: {} });
  // A record of leagues that was empty from the start passes above, but one that loses its only
  // league fails. The markup text is refused before it is read at all.
  for (const odd of [null, {}, { leagues: [] }, { leagues: { 2: { games: 'none' } } }, '<html>']) {
    expect(() => read(odd)).toThrow('isn’t what was asked for');
  }
});
