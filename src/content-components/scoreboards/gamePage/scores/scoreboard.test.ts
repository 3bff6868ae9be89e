/*
 * Checks the pure functions behind the scoreboard, without drawing anything: the order of the
 * teams, the labels for innings and fouls, the one form that differing scores are brought into,
 * and the columns of the score table. Inputs are kept sparse on purpose of the cases, since much
 * of what is checked is how missing values come out.
 */
import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { getFoulsLabel, getInningLabel, toBoardScore } from './boardScore';
import { getTeamsBySide, isAmericanEventFormat } from './boardTeams';
import { createScoreTable } from './scoreTable';

test('the visitors stand on the left where the event’s name begins with them', () => {
  const sidesOf = (name: string) => {
    const { leftTeam, rightTeam } = getTeamsBySide({ name: 'H' }, { name: 'A' }, isAmericanEventFormat(name));
    return [leftTeam, rightTeam];
  };
  const home = { name: 'H', teamSide: 'home' };
  const away = { name: 'A', teamSide: 'away' };
  expect(sidesOf('A @ H')).toEqual([away, home]);
  expect(sidesOf('H v A')).toEqual([home, away]);
});

// Any half other than BOTTOM or BOT counts as TOP, hence the label for MIDDLE. A missing part
// leaves no stray space behind.
test.each([
  [3, 'BOTTOM', 'BOT 3rd'],
  [undefined, 'MIDDLE', 'TOP'],
  [7, undefined, '7th'],
  [undefined, undefined, undefined],
])('inning %s, half %s', (inning, half, label) => expect(getInningLabel(inning, half)).toBe(label));

// A bonus takes the place of the count: 4 fouls with a normal bonus give no "FOULS:4". A missing
// bonus is treated as 'no_bonus'.
test.each([
  [0, 'no_bonus', 'FOULS:0'],
  [undefined, undefined, ''],
  [4, 'normal', 'BONUS'],
  [9, 'double_bonus', 'BONUS+'],
])('%s fouls and the bonus "%s"', (fouls, bonus, label) => expect(getFoulsLabel(fouls, bonus)).toBe(label));

test('a timeout takes a mark of the team that has called it; the red zone is that of the team with the ball', () => {
  const board = toBoardScore({
    score: {
      home: 7,
      possession: 'away',
      isRedZone: true,
      timeoutsTotal: 3,
      timeoutsRemaining: { home: 2, away: 3 },
      break: { type: 'timeout', team: 'home', text: 'Timeout' },
    },
  });
  // toEqual passes over keys whose value is undefined, so the captions and the visitors' missing
  // score needn't be listed.
  expect(board?.sides).toEqual({
    home: { score: 7, hasBall: false, isInRedZone: false, timeouts: { total: 3, left: 2, isInUse: true } },
    away: { hasBall: true, isInRedZone: true, timeouts: { total: 3, left: 3, isInUse: false } },
  });
});

test('runs that are there without a number are none; those of a team that isn’t there yet aren’t known', () => {
  const board = toBoardScore({ sportDetails: { home: {}, currentInning: 4 } });
  expect(board).toMatchObject({ sides: { home: { score: 0 }, away: { score: undefined } }, clock: '4th' });
  // The inning is known but not its half, and the count at the plate needs both.
  expect(board?.plate).toBeUndefined();
});

test('a table has all regular periods from the start; of a long game the latest stay, and the total', () => {
  const titles = (played: number, eventTypeId: number, isCollegeGame = false) => {
    // Periods are keyed from 1, as createScoreTable looks them up by index + 1.
    const periods = Object.fromEntries(Array.from({ length: played }, (_, index) => [index + 1, { home: 1, away: 0 }]));
    const board = { sides: { home: {}, away: {} }, periods };
    const columns = createScoreTable(board, eventTypeId, isCollegeGame);
    // Holds after the cut as well: with 7 played and room for 6, the first column is period 2,
    // with its own figures.
    expect(columns[0]?.figures).toEqual({ home: 1, away: 0 });
    return columns.map(({ title }) => title);
  };
  expect(titles(2, EventTypeId.BASKETBALL)).toEqual(['1', '2', '3', '4', 'T']);
  expect(titles(7, EventTypeId.BASKETBALL)).toEqual(['2', '3', '4', 'OT', '2OT', '3OT', 'T']);
  // Seven periods fit the college limit both on the web, where it is 8, and elsewhere, where it is
  // 7, so the platform doesn't matter here.
  expect(titles(7, EventTypeId.BASKETBALL, true)).toEqual(['1', '2', '3', '4', 'OT', '2OT', '3OT', 'T']);
  // Innings have no name for overtime and go on counting; of 11 the first two drop out.
  expect(titles(11, EventTypeId.BASEBALL)).toEqual(['3', '4', '5', '6', '7', '8', '9', '10', '11', 'R']);
});
