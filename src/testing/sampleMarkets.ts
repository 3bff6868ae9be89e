/*
 * Sample data for one game: markets with their runners, and the layout rows made from them. Small
 * helpers build on marketOf, so a runner without status or odds of its own gets the defaults from
 * there. sampleLayouts passes the markets through marketLayoutTypeForMarket, the app's own
 * function, so its rows follow changes to that code. A test that draws the rows also puts
 * sampleEvent and sampleMarkets into its store.
 */
import { MarketLayoutTemplate } from '#/services/documents/content';
import type { ContentRunner, EventRecord, MarketRecord } from '#/store/content/contentRecords';
import type { MarketLayoutListItem, MarketLayoutRequest } from '#/markets/model/layout/layoutRecords';
import { marketLayoutTypeForMarket } from '#/markets/model/layout/layoutRows';
import { marketOf, oddsOf } from './marketRecords';

// One game with a market for each layout: for the gallery and for tests that measure rows.

export const sampleEvent: EventRecord = {
  eventId: 1,
  name: 'Springfield Isotopes @ Riverside Bears',
  competitionId: 7,
  eventTypeId: 6423,
  openDate: '2026-09-08T17:05:00.000Z',
};

const home = { type: 'HOME' } as const;
const away = { type: 'AWAY' } as const;
const draw = { type: 'DRAW' } as const;
/**
 * One counter for the whole module, so no two sample runners share an id. Ids follow the order of
 * the declarations below: spread takes 100 and 101, moneyline 102 and 103. A runner added in
 * between shifts the ids of those after it.
 */
let selectionId = 100;
const runner = (runnerName: string, more: Partial<ContentRunner> = {}): ContentRunner => ({
  selectionId: selectionId++,
  runnerName,
  ...more,
});
/**
 * The name given here replaces marketOf's Moneyline, while its eventId of 1 stays and matches
 * sampleEvent.
 */
const market = (marketId: string, marketName: string, ...runners: ContentRunner[]): MarketRecord => ({
  ...marketOf(marketId, ...runners),
  marketName,
  competitionId: 7,
  eventTypeId: 6423,
  marketLevels: ['AVB_EVENT'],
});

const bears = 'Riverside Bears';
const isotopes = 'Springfield Isotopes';
/**
 * Very long and very short names side by side, so that rows are measured with both. The length of
 * this list is also the number of runners in `scorers` and `boosted`.
 */
const players = [
  'Alexander Montgomery-Whitfield',
  'Jo Li',
  'Sam Ortega',
  'Kit Brown',
  'Lee Park',
  'Max Stone',
  'Al Fox',
];
/**
 * +12500, or 126 as a decimal, makes a wider price than the +150 that runners get by default.
 */
const score = (name: string, result: ContentRunner['result']) =>
  runner(name, { result, winRunnerOdds: oddsOf(12_500) });

const spread = market('spread', 'Spread', runner(isotopes, { result: away }), runner(bears, { result: home }));
const moneyline = market('moneyline', 'Moneyline', runner(isotopes, { result: away }), runner(bears, { result: home }));
const total = market('total', 'Total', runner('Over', {}), runner('Under', {}));
const result = market(
  'result',
  'Match result',
  runner(bears, { result: home }),
  runner('Draw', { result: draw }),
  runner(isotopes, { result: away }),
);
const scorers = market('scorers', 'Anytime scorer', ...players.map((name) => runner(name)));
/**
 * Each line gives a pair, +1.5 for the away team and -1.5 for the home team, then the same for 2.5
 * and 3.5: six runners. The line stands only in the runner's name.
 */
const handicaps = market(
  'handicaps',
  'Alternative spreads',
  ...[1.5, 2.5, 3.5].flatMap((line) => [
    runner(`${isotopes} (+${line})`, { result: away }),
    runner(`${bears} (-${line})`, { result: home }),
  ]),
);
/**
 * Over and Under for four lines make eight runners. The layout below asks for them with an
 * entitiesLimit of 3, so the market holds more than that limit.
 */
const totals = market(
  'totals',
  'Alternative totals',
  ...[45.5, 46.5, 47.5, 48.5].flatMap((line) => [runner(`Over ${line}`), runner(`Under ${line}`)]),
);
/**
 * Two home wins against one draw and one away win, so the outcomes are unevenly filled.
 */
const scores = market(
  'scores',
  'Correct score',
  score(`${bears} 1-0`, { type: 'HOME', scoreHome: 1, scoreAway: 0 }),
  score('Draw 0-0', { type: 'DRAW', scoreHome: 0, scoreAway: 0 }),
  score(`${isotopes} 1-0`, { type: 'AWAY', scoreHome: 0, scoreAway: 1 }),
  score(`${bears} 2-0`, { type: 'HOME', scoreHome: 2, scoreAway: 0 }),
);
/**
 * The earlier odds of +120 differ from the current ones, which are marketOf's +150.
 */
const boosted = market(
  'boosted',
  'Odds boosts',
  ...players.map((name) => runner(name, { previousWinRunnerOdds: [oddsOf(120)] })),
);
const points = market('points', 'Sam Ortega points', runner('Over'), runner('Under'));

/**
 * A market that a layout below uses belongs in this list too, or a test that opens the list would
 * draw that layout without its prices.
 */
export const sampleMarkets = [spread, moneyline, total, result, scorers, handicaps, totals, scores, boosted, points];

/**
 * `more` is spread last, so its marketDetails replace the empty list. The name doubles as the
 * request's id and, with a suffix, as its parent's, so two layouts of one name would share both.
 */
const request = (name: string, more: Partial<MarketLayoutRequest>) => ({
  name,
  rows: marketLayoutTypeForMarket({
    id: name,
    parentItemId: `${name}-parent`,
    marketDetails: [],
    eventName: sampleEvent.name,
    ...more,
  }),
});

/** The rows of every layout that content documents ask for. */
export const sampleLayouts = (): { name: string; rows: MarketLayoutListItem[] }[] => {
  const T = MarketLayoutTemplate;
  // Made ahead of the list, because its first row is dropped when it is added there.
  const inColumns = request('in columns', { display: T.MultiColumnEventName, marketDetails: [scorers] });
  // Some markets come back under several templates: `total` stands in the game lines, alone as
  // over under, and with `points` in a list. The single selection request names no display, which
  // leaves the choice of layout to marketLayoutTypeForMarket. The scorers entry takes its
  // selection ids from the market itself, so that its rows and the market's runners match.
  return [
    request('game lines', { display: T.Gamelines, marketDetails: [spread, moneyline, total] }),
    request('win tie win', { display: T.WinTieWin, marketDetails: [result] }),
    request('head to head', { display: T.HeadToHead, marketDetails: [moneyline] }),
    request('over under', { display: T.OverUnder, marketDetails: [total] }),
    request('over under list', { display: T.OverUnder, marketDetails: [total, points], marketName: 'Totals' }),
    request('alternative spreads', { display: T.AlternativeSpreads, marketDetails: [handicaps] }),
    request('alternative totals', { display: T.AlternateTotalPoints, marketDetails: [totals], entitiesLimit: 3 }),
    request('correct score', { display: T.InternalTriples, marketDetails: [scores] }),
    request('vertical', { display: T.VerticalSelection, marketDetails: [scorers] }),
    request('odds boost', { display: T.OddsBoostRunner, marketDetails: [boosted] }),
    request('single selection', { marketDetails: [scorers] }),
    // Without its header: that one names the event, which the samples don't have.
    { ...inColumns, rows: inColumns.rows.slice(1) },
    request('scorers', {
      display: T.Scorer,
      marketDetails: [scorers],
      scorerDisplay: {
        columns: [{ marketId: scorers.marketId, title: 'Anytime' }],
        selectionRows: scorers.runners?.map(({ selectionId: id, runnerName = '' }) => ({
          selectionId: id,
          runnerName,
        })),
      },
    }),
  ];
};
