import { expect, test } from 'vitest';
import { EventContentDisplayTypes as Kinds, MarketLayoutTemplate } from '#/services/documents/content';
import { parseSearchResponse } from '#/services/search/searchDocuments';
import { searchListDataFromLayoutDoc } from './searchListData';

const market = (eventId: number, inPlay = false) => ({
  marketId: `m${eventId}`,
  eventId,
  eventTypeId: 7522,
  marketName: 'To Win',
  inPlay,
  runners: [{ selectionId: 1, runnerName: 'Yes' }],
});

interface Found {
  id: number;
  league?: string;
  category?: number;
  eventIds?: readonly number[];
}

function list(found: readonly Found[], isLive = false) {
  const results = found.map(({ id, league = 'Lowland League', category, eventIds = [] }) => ({
    resultId: id,
    title: `Result ${id}`,
    eventCategory: category,
    competition: { id: 9, name: league },
    display: eventIds.length
      ? [
          {
            marketLayoutTemplate: MarketLayoutTemplate.MultiColumnEventName,
            rows: eventIds.map((eventId) => ({ eventId, marketIds: [`m${eventId}`] })),
          },
        ]
      : [],
  }));
  const markets = Object.fromEntries(
    found.flatMap(({ eventIds = [] }) => eventIds.map((eventId) => [`m${eventId}`, market(eventId, isLive)])),
  );
  const data = { response: { results, attachments: { markets } } } as never;
  return searchListDataFromLayoutDoc(parseSearchResponse({ data }));
}

const titles = ({ listData }: ReturnType<typeof list>) =>
  listData.flatMap((row) =>
    row.type === Kinds.MarketName ? row.title : 'result' in row ? `${row.type}: ${row.result.title}` : [],
  );

test('the leagues that people know are offered ahead of what was found in them', () => {
  const leagues = ['NBA', 'WNBA', 'NFL Preseason', 'NCAA Football'];
  expect(titles(list(leagues.map((league, id) => ({ id, league })))).slice(0, 4)).toEqual([
    'SEARCH_COMPETITION_LINK: NBA',
    'SEARCH_COMPETITION_LINK: NFL',
    'SEARCH_COMPETITION_LINK: NCAAF',
    'SEARCH_COMPETITION_LINK: Result 0',
  ]);
});

test('the games of a competition share one card, which ends with the way to all of them', () => {
  const found = list(
    [
      { id: 5, category: 64, eventIds: [1, 2] },
      { id: 6, eventIds: [3] },
    ],
    true,
  );
  expect(titles(found)).toEqual(['Result 5', 'SEARCH_COMPETITION_SUBLINK: Result 5', 'To Win']);
  // Out of season there are none: the way to it has its name.
  expect(titles(list([{ id: 5, category: 64 }]))).toEqual(['SEARCH_COMPETITION_LINK: Result 5']);
  expect(titles(list([{ id: 5, league: 'NCAA Football', category: 64 }]))).toEqual(['SEARCH_COMPETITION_LINK: NCAAF']);
  expect(found.listData[0]).toMatchObject({ marketIds: ['m1', 'm2'] });
  expect(Object.values(found.displayDataPerItem).map((item) => item.allLiveEventIds)).toEqual([[1, 2], [3]]);
});

test('the games of a competition share the names of their columns as long as they have the same', () => {
  const all = ['Spread', 'Moneyline', 'Total'];
  const games = [all, all, ['Moneyline', 'Total'], all].map((names, index) =>
    names.map((marketName) => ({ marketId: `${marketName} ${index}`, marketName, eventId: index + 1, runners: [] })),
  );
  const rows = [['closed'], ...games.map((markets) => markets.map(({ marketId }) => marketId))];
  const display = [
    { marketLayoutTemplate: MarketLayoutTemplate.Gamelines, rows: rows.map((marketIds) => ({ marketIds })) },
  ];
  const results = [{ resultId: 5, title: 'Lowland League', eventCategory: 64, competition: { id: 9 }, display }];
  const attachments = { markets: Object.fromEntries(games.flat().map((item) => [item.marketId, item])) };
  const { listData } = searchListDataFromLayoutDoc(
    parseSearchResponse({ data: { response: { results, attachments } } as never }),
  );
  const shown = listData.map((row) => {
    if (row.type === Kinds.MarketHeader) return row.layoutProps.columns;
    return row.type === Kinds.Market ? row.layoutProps.eventId : row.type;
  });
  expect(shown).toEqual([
    Kinds.MarketName,
    all,
    1,
    2,
    ['Moneyline', 'Total'],
    3,
    all,
    4,
    Kinds.SearchCompetitionSublink,
  ]);
});

test('prices stand in the order of their game’s name, as the names of their columns do, whatever was searched for', () => {
  const sides = ['HOME', 'DRAW', 'AWAY'].map((type, selectionId) => ({
    selectionId,
    runnerName: type,
    result: { type },
  }));
  const display = [{ marketLayoutTemplate: MarketLayoutTemplate.WinTieWin, rows: [{ marketIds: ['m1'] }] }];
  const results = [{ resultId: 5, title: 'Lowland League', eventCategory: 64, competition: { id: 9 }, display }];
  const markets = { m1: { ...market(1), runners: sides } };
  const attachments = { markets, events: { 1: { eventId: 1, name: 'Lions @ Bears' } } };
  const { listData } = searchListDataFromLayoutDoc(
    parseSearchResponse({ data: { response: { results, attachments } } as never }),
  );
  const row = listData.find(({ type }) => type === Kinds.Market);
  expect(row).toMatchObject({ layoutProps: { orderedRunners: [{ selectionId: 2 }, {}, { selectionId: 0 }] } });
});
