/*
 * Checks the path from raw documents to list rows without rendering anything. Most tests enrich a
 * small document, flatten it with a fixed set of open keys and compare the kinds and keys of the
 * rows in order. Others look at the scores and markets on the way, or press the heads to see what
 * analytics would be told. The players and markets at the top are shared, so changing them affects
 * several tests.
 */
import { expect, test, vi } from 'vitest';
import type { HalfInningEntry, PlayByPlayDocument } from '#/services/documents/live/playByPlay';
import type { LivePlayersDocument } from '#/services/documents/live/players';
import { enrichDrives } from '../data/enrichDrives';
import { enrichInnings } from '../data/enrichInnings';
import { enrichPeriods } from '../data/enrichPeriods';
import { getIntersectedMarkets } from '../data/playMarkets';
import { RowType } from '../data/vocabulary';
import { getPlayByPlayRow, type OnSection } from './getPlayByPlayRow';
import type { PlayByPlayRow } from './rowRecords';

/**
 * The guests stand on the left, so an away score is expected under leftTeam. Only player 7 has a
 * picture, and only the home side has colours.
 */
const players: LivePlayersDocument = {
  event: {
    leftTeam: 'awayTeam',
    rightTeam: 'homeTeam',
    homeTeam: { name: 'Juniper Arrows', abbrName: 'JUN', logo: 'jun.svg', color: '#2c3e9e', text: 'light' },
    awayTeam: { name: 'Kestrel Skippers', abbrName: 'KES', logo: 'kes.svg' },
  },
  playerMap: { '7': { image: '7.png' } },
};
/**
 * Player 7 has a market on assists too, which must not turn up below a play that only brought
 * points.
 */
const markets = {
  groups: [{ type: 'PLAYER_OVER_UNDER', showHeader: true, selectionColumns: ['Over', 'Under'] }],
  groupMap: {
    PLAYER_OVER_UNDER: {
      '7': { markets: ['points', 'assists'].map((name) => ({ marketId: name, stats: [name], selections: [] })) },
    },
  },
};

/**
 * RowType is a numeric enum, so it can be indexed by value to get the name back, which makes
 * failures readable.
 */
const namesOf = (rows: readonly PlayByPlayRow[]) => rows.map(({ type, key }) => `${RowType[type]} ${key}`);
const noSection: OnSection = () => undefined;

test('the live drive keeps one key; an ended one waits for its plays and shows them once they are known', () => {
  const play = { key: 'p1', clock: '4:10', team: 'Home' };
  // The side is written once in capitals and once not; both have to lead to the home team.
  const ended = {
    key: 'drive-1',
    team: 'HOME',
    scoreTeam: 'Home',
    hasPlays: true,
    scoreText: 'Touchdown',
    score: { home: 7, away: 3 },
  };
  const current: PlayByPlayDocument = {
    comp: 'NFL',
    drives: [{ key: 'drive-2', team: 'Away', inProgress: true }, ended],
  };
  // Only drive-1 is open, so the running drive shows just its head and spacer.
  const rowsWith = (reference: PlayByPlayDocument | undefined, onSection = noSection) =>
    getPlayByPlayRow(
      { comp: 'NFL', drives: enrichDrives(reference, current, players, undefined) },
      ['drive-1'],
      onSection,
    );

  // The ended drive claims to have plays and no reference holds them, hence the loading row. The
  // running one makes no such claim and gets none.
  expect(namesOf(rowsWith(undefined))).toEqual([
    'Drive drive-in-progress',
    'Spacer drive-in-progress-spacer',
    'Drive drive-1',
    'DriveResult drive-1-result',
    'Loading drive-1-loading',
    'Spacer drive-1-spacer',
  ]);
  const onSection = vi.fn();
  // The same current document, now with a reference that has the plays: they appear and the
  // loading row goes.
  const rows = rowsWith({ drives: [{ ...ended, plays: [play] }] }, onSection);
  expect(namesOf(rows)).toContain('DriveDetail drive-1-p1-4:10-Home');
  expect(namesOf(rows)).not.toContain('Loading drive-1-loading');

  const head = rows.find((row) => row.type === RowType.Drive && row.key === 'drive-1');
  // The colour comes from the side that scored, the name from the side that had the ball.
  expect(head).toMatchObject({
    drive: {
      presentationTeamName: 'Juniper Arrows',
      color: '#2c3e9e',
      score: { leftTeam: { abbr: 'KES', score: 3 }, rightTeam: { abbr: 'JUN', score: 7 } },
    },
  });
  // The check on the type is for the compiler, which only then knows that the row has onExpanded;
  // the assertion above has already failed if there is no head.
  if (head?.type === RowType.Drive) head.onExpanded();
  // True is the state before the press. Drive-1 is at index 1 of 2, so its number is 2 - 1 = 1,
  // and it is no longer partial.
  expect(onSection).toHaveBeenCalledExactlyOnceWith('drive-1', true, 'drive_1_of_2', false);
});

test('a basketball play marks the side that scored, and has the markets on what its players did below it', () => {
  // The second play names no side that scored and has a player without picture or markets, to
  // cover the empty case.
  const current: PlayByPlayDocument = {
    stats: { '7': { points: 12 } },
    score: { home: 20, away: 18, scorePerPeriod: { 'period-1': { home: 20, away: 18 } } },
    periods: [
      {
        key: 'period-1',
        plays: [
          { key: 'p2', players: [{ id: '7', stats: ['points'] }], score: { home: 20, away: 18, scored: 'home' } },
          { key: 'p1', players: [{ id: '8', stats: ['points'] }], score: { home: 18, away: 18 } },
        ],
      },
    ],
  };
  const periods = enrichPeriods(undefined, current, players, markets);
  // The play without a scorer must mark both sides false, not leave the mark undefined.
  expect(periods?.[0]).toMatchObject({
    leftTeam: { score: 18 },
    rightTeam: { score: 20 },
    plays: [
      { players: [{ image: '7.png' }], score: { leftTeam: { scored: false }, rightTeam: { scored: true } } },
      { score: { leftTeam: { scored: false }, rightTeam: { scored: false } } },
    ],
  });
  const rows = getPlayByPlayRow({ comp: 'NBA', periods }, ['period-1'], noSection);
  const groups = rows.filter(({ type }) => type === RowType.MarketGroup);
  // The lengths must match as well: two plays give one group row, since the play of player 8 has
  // no markets to show. The 12 points come from the document's stats.
  expect(groups).toMatchObject([
    { markets: [{ marketId: 'points', points: 12 }], selectionColumns: ['Over', 'Under'] },
  ]);
  // The periods are there, but the league decides, and ice hockey has no rows.
  expect(getPlayByPlayRow({ comp: 'NHL', periods }, [], noSection)).toEqual([]);
});

test('a player’s markets are those on what they did, up to the limit; nothing counted shows no figure', () => {
  // Each market counts two stats, so one can match by its own name or by the shared fouls.
  const own = ['points', 'assists', 'rebounds'].map((name) => ({ marketId: name, stats: [name, 'fouls'] }));
  const found = (stats: string | string[], limit?: number) =>
    getIntersectedMarkets(limit, { id: '7', stats }, { '7': { points: 0 } }, own)?.map(({ marketId, points }) => [
      marketId,
      points,
    ]);
  // A count of 0 is dropped before adding up, and fouls are not counted at all, so nothing is left
  // to sum and the figure is undefined.
  expect(found(['points', 'rebounds'])).toEqual([
    ['points', undefined],
    ['rebounds', undefined],
  ]);
  // All three markets count fouls; the limit cuts them to two.
  expect(found(['fouls'], 2)).toHaveLength(2);
  // A single stat may come as a plain string instead of a list.
  expect(found('points')).toHaveLength(1);
  // A player without markets gives undefined, not an empty list; getMarketsByPlayer turns that
  // into one.
  expect(getIntersectedMarkets(1, { id: '7' }, undefined, undefined)).toBeUndefined();
});

test('an inning opens onto its halves, a half onto its entries and an at-bat onto its pitches', () => {
  // One entry of three kinds, with the at-bat last so that the end of the half inning falls on its
  // pitches.
  const entries: HalfInningEntry[] = [
    { type: 'HEADER', key: 'pitcher' },
    { type: 'BAT_MARKETS', key: 'next', tabs: [] },
    { type: 'EVENT', key: 'at-bat', hitter: { order: 4 }, plays: [{ key: 'second' }, { key: 'first' }] },
  ];
  const inning = { key: 'inning-1', number: 1, halfs: [{ key: 'top-1', half: 'top', rows: entries }] };
  // The current document only says that the inning is partial; its halves exist in the reference
  // alone.
  const current: PlayByPlayDocument = { innings: [{ key: 'inning-1', number: 1, isPartialInning: true }] };
  const rowsOf = (reference: PlayByPlayDocument | undefined, openKeys: string[], onSection = noSection) =>
    getPlayByPlayRow(
      { comp: 'MLB', innings: enrichInnings(reference, current, players, undefined) },
      openKeys,
      onSection,
    );

  // Open, but with nothing to show yet: a loading row takes the place of the halves.
  expect(namesOf(rowsOf(undefined, ['inning-1']))).toEqual([
    'Inning inning-1',
    'Loading inning-1-loading',
    'Spacer 1-spacer',
  ]);
  const onSection = vi.fn();
  // The key 'next' is left closed, so its heading appears without the panel of markets.
  const rows = rowsOf({ innings: [inning] }, ['inning-1', 'top-1', 'at-bat'], onSection);
  expect(namesOf(rows)).toEqual([
    'Inning inning-1',
    'HalfInning top-1',
    'Header pitcher',
    'BatMarketsHeading next',
    'Batter at-bat',
    'PitchDetailHeadings at-bat-pitch-detail-headings',
    'PitchDetail second',
    'PitchDetail first',
    'Spacer 1-spacer',
  ]);
  // The line below the half inning's end stands under the last pitch, no longer under the batter.
  expect(rows.filter((row) => 'isLast' in row && row.isLast)).toEqual([]);
  // The very last row is the spacer, so the one before it is the last pitch.
  expect(rows.at(-2)).toMatchObject({ isLastRow: true, isLastPlay: true });
  // The mock only records, so pressing one head doesn't alter the rows for the next. Rows without
  // a callback, such as pitches, are passed over.
  for (const row of rows) if ('onExpanded' in row) row.onExpanded();
  // The labels follow the order of the rows, and the 4 is the hitter's place in the batting order.
  expect(onSection.mock.calls.map(([, , label]) => label)).toEqual([
    '1_inning',
    '1_inning:top_half_inning',
    'next-bat-markets',
    '1_inning:top_half_inning_4_batter',
  ]);
});
