/*
 * Pins down how statistics are tied to teams and when they count as empty. The first tests cover
 * the id, order and emptiness rules of the coupon statistics; the later ones cover team codes, pie
 * data and the status text sent with a bet. The records are plain literals, so no store is needed.
 */
import { expect, test } from 'vitest';
import { formatPieChartData, generateTeamCode } from '../../statistics/spreadPies';
import { assignTeamIds, checkEmptyStatsData, getStatsAnalyticsStatus, putAwayFirst } from './couponStats';

/**
 * Marks and colours that are left out stay undefined, so the same helper makes unmarked teams.
 */
const team = (selectionId: number, homeOrAway?: 'HOME' | 'AWAY', primaryColor?: string, secondaryColor?: string) => ({
  selectionId,
  homeOrAway,
  primaryColor,
  secondaryColor,
});

test('teams are found by their marks, else by the order of their ids', () => {
  // Without marks the keys are sorted as numbers: 101 becomes the away team and 205 the home team.
  expect(assignTeamIds({ 205: team(205), 101: team(101) })).toEqual({ homeTeamId: 205, awayTeamId: 101 });
  // Marks beat the order of ids: here the lower id is the home team.
  const marked = { 101: team(101, 'HOME'), 205: team(205, 'AWAY') };
  expect(assignTeamIds(marked)).toEqual({ homeTeamId: 101, awayTeamId: 205 });
  // A single id can't form a pair, so the marked side stands and the other is 0.
  expect(assignTeamIds({ 101: team(101, 'HOME') })).toEqual({ homeTeamId: 101, awayTeamId: 0 });
});

test.each([
  ['Bears @ Lions', 'Bears', 'Lions'],
  ['Bears v Lions', 'Lions', 'Bears'],
  [undefined, 'Bears', 'Lions'],
])('the statistics of %s begin with %s', (eventName, away, home) => {
  // The input order is the same in each case. The pair is swapped when the event's name makes the
  // Bears the home team; without a name it stays as given.
  expect(putAwayFirst([{ name: 'Bears' }, { name: 'Lions' }], eventName)).toEqual([{ name: away }, { name: home }]);
});

test('a widget without its two teams or without bets is empty', () => {
  const all = { isSpreadEmpty: true, isRecordAgainstEmpty: true, isLastFiveGamesEmpty: true };
  expect(checkEmptyStatsData(undefined)).toEqual(all);
  // Both lists of shares are filled, so the missing bets alone make the spread empty.
  const shares = [{ selectionId: 1, percentage: 100 }];
  const widgets = {
    spread: { data: { money: shares, bet: shares }, hasPlacedBets: false },
    recordAgainst: { selections: { 1: {}, 2: {} } },
    lastFiveGames: { selections: { 1: [], 2: [], 3: [] } },
  };
  // Exactly two selections count as filled: the three in lastFiveGames are as empty as none.
  expect(checkEmptyStatsData({ widgets })).toEqual({ ...all, isRecordAgainstEmpty: false });
});

test.each([
  ['NYJ', 'New York', 'NYJ'],
  [undefined, 'Green Bay Packers', 'GRE'],
  [undefined, 'LA Rams', 'LA'],
  ['Jets', undefined, 'JET'],
  [undefined, undefined, ''],
])('the code of %s, %s is "%s"', (abbreviation, name, code) => {
  // A given abbreviation goes before the name, and is itself cut to three capitals: "Jets" gives
  // "JET".
  expect(generateTeamCode(abbreviation, name)).toBe(code);
});

test('pies show the home team first, each team in a colour of its own', () => {
  const themeColors = { primary: 'blue', primaryAccent: 'navy' };
  const data = {
    money: [
      { selectionId: 101, percentage: 30 },
      { selectionId: 205, percentage: 70 },
    ],
  };
  // The first name belongs to the away team, 101, and the second to the home team, 205, whose code
  // has to come from its full name.
  const teamNames = { firstRunnerNameAbbr: 'NYJ', secondRunnerName: 'Green Bay' };
  const pies = (home: ReturnType<typeof team>, away: ReturnType<typeof team>, hasPlacedBets = true) =>
    formatPieChartData({
      spread: { data, hasPlacedBets },
      selections: { 205: home, 101: away },
      themeColors,
      teamNames,
    });
  // Both teams have the primary colour "#1", so the away team falls back to its secondary "#2".
  // The missing bet list comes out as an empty one.
  expect(pies(team(205, 'HOME', '#1'), team(101, 'AWAY', '#1', '#2'))).toEqual({
    money: [
      { teamCode: 'GRE', percentage: 70, color: '#1', isHomeTeam: true },
      { teamCode: 'NYJ', percentage: 30, color: '#2', isHomeTeam: false },
    ],
    bet: [],
  });
  // Without placed bets the shares of 30 and 70 give way to an even 50 each, and teams without
  // colours take the theme's.
  const [home, away] = pies(team(205), team(101), false).money;
  expect([home?.percentage, home?.color, away?.percentage, away?.color]).toEqual([50, 'navy', 50, 'blue']);
});

test('a bet says whether the statistics were open', () => {
  expect(getStatsAnalyticsStatus(true, false)).toBe('stats_enabled:overlay_closed');
  expect(getStatsAnalyticsStatus(false, true)).toBeUndefined();
});
