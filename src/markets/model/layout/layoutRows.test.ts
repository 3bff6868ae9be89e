/*
 * Checks the rows that a group of markets is laid out in, by their type, id and props, and the
 * helpers that order runners and fill grids. Small factories build runners and markets with
 * predictable ids; `generate` runs the whole layout, while other tests call the helpers directly.
 * `home`, `away` and `draw` are shared between tests, so none may change them.
 */
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { MarketLayoutTemplate } from '#/services/documents/content';
import type { ContentRunner, MarketRecord, RunnerResult } from '#/store/content/contentRecords';
import type { MarketLayoutRequest } from './layoutRecords';
import { marketLayoutTypeForMarket } from './layoutRows';
import { createColumnsData } from './runnerGrids';
import {
  getOrderedRunnersForAlternateTotalPoints,
  getOrderedRunnersForExternalDouble,
  getOrderedRunnersForHomeAndAwayMarket,
} from './runnerOrder';

createTestFlags();

const runner = (selectionId: number, runnerName?: string, result?: RunnerResult): ContentRunner => ({
  selectionId,
  runnerName,
  result,
});
/**
 * Ids count from 1 in the order of the names, so an expected [3, 4] means the third and fourth
 * name.
 */
const named = (...names: string[]) => names.map((name, index) => runner(index + 1, name));
const market = (marketId: string, runners: ContentRunner[], eventId = 9): MarketRecord => ({
  marketId,
  eventId,
  marketName: `Market ${marketId}`,
  runners,
});
const generate = (request: Partial<MarketLayoutRequest>) =>
  marketLayoutTypeForMarket({ id: 'group', parentItemId: 'parent', marketDetails: [], ...request });
const rowsOf = (request: Partial<MarketLayoutRequest>) => generate(request).map(({ id, type }) => `${type} ${id}`);

/**
 * Ids do not follow the order of the columns: home, draw, away is 11, 13, 12, so a sort by id
 * would fail the tests.
 */
const home = runner(11, 'Bears', { type: 'HOME', scoreHome: 1, scoreAway: 0 });
const away = runner(12, 'Lions', { type: 'AWAY', scoreHome: 0, scoreAway: 2 });
const draw = runner(13, 'Draw', { type: 'DRAW', scoreHome: 1, scoreAway: 1 });

test('each template has its rows, and every id stands once', () => {
  const match = market('1', [home, draw, away]);
  const totals = market('1', named('Over 47.5', 'Under 47.5', 'Over 45.5', 'Under 45.5'));
  const many = market('1', named('a', 'b', 'c', 'd', 'e', 'f', 'g'));
  const { Gamelines, WinTieWin, HeadToHead, OverUnder, AlternativeSpreads, InternalTriples } = MarketLayoutTemplate;

  for (const display of [Gamelines, WinTieWin, HeadToHead, OverUnder, AlternativeSpreads, InternalTriples]) {
    expect(rowsOf({ display, marketDetails: [match] })).toEqual(['MARKET_HEADER group-header', 'MARKET group']);
  }
  // Seven runners exceed the MAX_ENTITIES_LIMIT of 5, hence the toggle. A limit of 0 counts as
  // none, and one of 7 covers all the runners, so the toggle goes.
  const single = ['MARKET_HEADER group-1-header', 'MARKET parent-1-cell-0', 'MARKET_TOGGLE_ALL parent-1-toggle-all'];
  expect(rowsOf({ marketDetails: [many] })).toEqual(single);
  expect(rowsOf({ marketDetails: [many], entitiesLimit: 0 })).toEqual(single);
  expect(rowsOf({ marketDetails: [many], entitiesLimit: 7 })).toEqual(single.slice(0, 2));
  expect(rowsOf({ display: MarketLayoutTemplate.VerticalSelection, marketDetails: [many] })).toEqual([
    'MARKET group-1',
    'MARKET_TOGGLE_ALL parent-1-toggle-all',
  ]);
  const boosts = rowsOf({ display: MarketLayoutTemplate.OddsBoostRunner, marketDetails: [many] });
  expect(boosts).toHaveLength(8);
  expect(boosts.at(-1)).toBe('MARKET_TOGGLE_ALL parent-1-toggle-all');
  // The four runners make two lines, 45.5 and 47.5. These fit the default limit, but not a limit
  // of 1, which adds the toggle.
  const lines = { display: MarketLayoutTemplate.AlternateTotalPoints, marketDetails: [totals] };
  expect(rowsOf(lines)).toEqual(['MARKET group']);
  expect(rowsOf({ ...lines, entitiesLimit: 1 })).toEqual(['MARKET group', 'MARKET_TOGGLE_ALL parent-toggle-all']);
  // Without markets there are no rows at all, not even a header.
  expect(rowsOf({ display: Gamelines })).toEqual([]);
});

test('totals stand in their order, and a list of several events belongs to none', () => {
  // 47.5 comes first in the input and would also do so in a sort by text, so only a sort by number
  // passes.
  const totals = market('1', named('Over 47.5', 'Under 47.5', 'Over 5.5', 'Under 5.5'));
  const [list] = generate({ display: MarketLayoutTemplate.AlternateTotalPoints, marketDetails: [totals] });
  expect(list?.layoutProps).toMatchObject({
    externalDoubleRows: [
      { marketName: '5.5', orderedRunners: [3, 4] },
      { marketName: '47.5', orderedRunners: [1, 2] },
    ],
  });
  const [several] = generate({
    display: MarketLayoutTemplate.OverUnder,
    marketDetails: [market('1', named('Over', 'Under')), market('2', named('Over', 'Under'), 8)],
  });
  expect(several?.layoutProps).not.toHaveProperty('eventId');
});

test('a scorer table keeps the names of the document and takes the pictures from the markets', () => {
  const selectionRows = [1, 2, 3, 4, 5, 6].map((selectionId) => ({ selectionId, runnerName: `Player ${selectionId}` }));
  // The same selection in both markets: the later one's logo has to win. Neither runner has a
  // name, so "Player 2" can only come from the document.
  const marketDetails = [market('1', [{ ...runner(2), logo: 'old' }]), market('2', [{ ...runner(2), logo: 'shirt' }])];
  const display = MarketLayoutTemplate.Scorer;
  const [table, toggle] = generate({ display, marketDetails, scorerDisplay: { selectionRows } });
  // Index 1 is the second row. All six stand in the record, and as they exceed the scorer limit of
  // 5, a toggle follows; with five there is none.
  expect(table?.layoutProps).toMatchObject({ rows: { 1: { runnerName: 'Player 2', logo: 'shirt' }, length: 6 } });
  expect(toggle?.id).toBe('parent-toggle-all');
  const five = { selectionRows: selectionRows.slice(1) };
  expect(generate({ display, marketDetails, scorerDisplay: five })).toHaveLength(1);
});

test('sides stand as the event’s name has them', () => {
  const order = getOrderedRunnersForHomeAndAwayMarket;
  const idsAndNames = (...parameters: Parameters<typeof order>) =>
    order(...parameters).map(({ selectionId, runnerName }) => `${selectionId} ${runnerName}`);
  expect(idsAndNames([home, draw, away], 'Lions at Bears', true)).toEqual(['12 Lions', '13 DRAW', '11 Bears']);
  expect(idsAndNames([home, draw, away], 'Bears v Lions', true)).toEqual(['11 Bears', '13 DRAW', '12 Lions']);
  // Without runners the sides are made from the event's name alone, with ids 3 for away and 1 for
  // home.
  expect(idsAndNames([], 'Lions @ Bears', false)).toEqual(['3 Lions', '1 Bears']);

  // The labels above a cricket match always begin with the home side.
  const cricket = { ...market('1', [home, draw, away]), eventTypeId: 4 };
  const rows = generate({
    display: MarketLayoutTemplate.WinTieWin,
    marketDetails: [cricket],
    eventName: 'Lions at Bears',
  });
  expect(rows[1]?.layoutProps).toMatchObject({ orderedRunners: [{ selectionId: 11 }, {}, { selectionId: 12 }] });
});

test.each([
  [
    ['Over 48.5', 'Under 48.5'],
    [1, 2],
  ],
  [
    ['Under 48.5', 'Over 48.5'],
    [2, 1],
  ],
  [['Over'], [1, 1]],
  [
    ['Yes', 'Under'],
    [1, 2],
  ],
  [
    ['Yes', 'No', 'Maybe'],
    [1, 2, 3],
  ],
])('%j: over comes first', (names, ids) => {
  // A lone "Over" fills both columns, and names that match neither side keep their order, a third
  // one included.
  expect(getOrderedRunnersForExternalDouble(['over', 'under'], named(...names))).toEqual(ids);
});

test('a total is found wherever it stands in the name', () => {
  // The first two share the total 45.5, read without brackets or plus sign. "Yes 3" has no side
  // and "Over" no total, so neither makes a line.
  const lines = getOrderedRunnersForAlternateTotalPoints(
    market('1', named('(45.5) Over', 'Under +45.5', 'Yes 3', 'Over')),
  );
  expect([...lines]).toEqual([['45.5', [1, 2]]]);
});

test('handicaps pair each line with its counterpart; scores stand below their winner', () => {
  // Ids start from 0 again on each side, so the two sides share them and the checks go by name.
  const side = (type: 'HOME' | 'AWAY', team: string, ...lines: string[]) =>
    lines.map((line, index) => runner(index, `${team} (${line})`, { type }));
  const { firstColumn, secondColumn } = createColumnsData({
    runners: [...side('HOME', 'Bears', '+1.5', '-2.5', '-1.5'), ...side('AWAY', 'Lions', '-1.5', '+2.5', '+1.5')],
  });
  // The two handicaps of a row add up to zero: -1.5 with +1.5, -2.5 with +2.5 and +1.5 with -1.5,
  // though the away side came in another order.
  expect(firstColumn.map(({ runnerName }) => runnerName)).toEqual(['-1.5', '-2.5', '+1.5']);
  expect(secondColumn.map(({ runnerName, team }) => `${team} ${runnerName}`)).toEqual([
    'Lions +1.5',
    'Lions +2.5',
    'Lions -1.5',
  ]);

  const scores = (runners: ContentRunner[]) =>
    generate({ display: MarketLayoutTemplate.InternalTriples, marketDetails: [market('1', runners)] })[1]?.layoutProps;
  const cell = (selectionId: number) => expect.objectContaining({ selectionId });
  expect(scores([home, draw, away])).toMatchObject({
    layoutData: { hasDrawColumn: true, rowsData: [[cell(11), cell(13), cell(12)]] },
  });
  // No draw, so no draw column. Home has two scores and away one, which leaves a gap in the second
  // row.
  expect(scores([home, home, away])).toMatchObject({
    layoutData: {
      hasDrawColumn: false,
      rowsData: [
        [cell(11), cell(12)],
        [cell(11), undefined],
      ],
    },
  });
});
