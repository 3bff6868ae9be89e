import { MarketLayoutTemplate } from '#/services/documents/content';
import type { ScorerDisplay } from '#/services/documents/records/cardRecords';
import type { Market, Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { findOpenMarkets } from '../wire/markets.ts';

export interface Display {
  /** Without one a market stands under its own name. */
  marketLayoutTemplate?: MarketLayoutTemplate;
  rows: { eventId: number; marketIds: string[]; scorerDisplay?: ScorerDisplay }[];
}

const templatesByType: Readonly<Partial<Record<string, MarketLayoutTemplate>>> = {
  ALTERNATE_HANDICAPS: MarketLayoutTemplate.AlternativeSpreads,
  ALTERNATE_TOTALS: MarketLayoutTemplate.AlternateTotalPoints,
  CORRECT_SCORE: MarketLayoutTemplate.InternalTriples,
};

function chooseTemplate({ marketType, runners }: Market): MarketLayoutTemplate {
  const template = templatesByType[marketType];
  if (template) return template;
  const sides = runners.map(({ side }) => side);
  if (sides.includes('draw')) return MarketLayoutTemplate.WinTieWin;
  if (sides.includes('over')) return MarketLayoutTemplate.OverUnder;
  return sides.includes('home') ? MarketLayoutTemplate.HeadToHead : MarketLayoutTemplate.MultiColumnEventName;
}

/** A market laid out by itself. */
export function displayAlone(market: Market): Display {
  const { eventId, marketId } = market;
  return { marketLayoutTemplate: chooseTemplate(market), rows: [{ eventId, marketIds: [marketId] }] };
}

/** A market on many players, with those at its top that `isMeant` names; one on a single player is laid out by itself. */
export function displayPlayers(market: Market, isMeant: (runner: Runner) => boolean): Display {
  const { eventId, marketId, marketName: title, runners } = market;
  if (market.winners !== 'any') return displayAlone(market);
  const meantFirst = runners.toSorted((one, other) => Number(isMeant(other)) - Number(isMeant(one)));
  const selectionRows = meantFirst.map(({ selectionId, name: runnerName }) => ({ selectionId, runnerName }));
  const scorerDisplay = { title, columns: [{ marketId, title: 'Odds' }], selectionRows };
  return {
    marketLayoutTemplate: MarketLayoutTemplate.Scorer,
    rows: [{ eventId, marketIds: [marketId], scorerDisplay }],
  };
}

/** Markets on the same players, with the titles that they have as columns of one table. */
const scorerTables = [
  { title: 'Goalscorers', titles: { PLAYER_TO_SCORE: 'Anytime', PLAYER_TO_SCORE_2: '2+ Goals' } },
  {
    title: 'Touchdown Scorers',
    titles: { PLAYER_TO_SCORE_TOUCHDOWN: 'Anytime', PLAYER_TO_SCORE_2_TOUCHDOWNS: '2+ Touchdowns' },
  },
] as const;

function displayScorers(
  title: string,
  titles: Readonly<Record<string, string>>,
  markets: readonly Market[],
): Display[] {
  const columns = markets
    .filter(({ marketType }) => marketType in titles)
    .map(({ marketId, marketType }) => ({ marketId, title: titles[marketType] }));
  // The first market has all players of the others.
  const first = markets.find(({ marketId }) => marketId === columns[0]?.marketId);
  if (!first || columns.length < 2) return [];
  const selectionRows = first.runners.map(({ selectionId, name: runnerName }) => ({ selectionId, runnerName }));
  const marketIds = columns.map(({ marketId }) => marketId);
  const row = { eventId: first.eventId, marketIds, scorerDisplay: { title, columns, selectionRows } };
  return [{ marketLayoutTemplate: MarketLayoutTemplate.Scorer, rows: [row] }];
}

/** The markets of one tab: tables first, then what stands by itself. */
export function displayMarkets(markets: readonly Market[]): Display[] {
  const tables = scorerTables.flatMap(({ title, titles }) => displayScorers(title, titles, markets));
  const inTables = marketIdsOf(tables);
  return [...tables, ...markets.filter(({ marketId }) => !inTables.includes(marketId)).map(displayAlone)];
}

const gamelines = ['SPREAD', 'MONEY_LINE', 'TOTAL'];

/** The markets of the line that stands for an event in a list, in the order of its columns. */
export function findMainMarkets(world: World, { marketIds }: SportEvent): Market[] {
  const markets = findOpenMarkets(world, marketIds);
  const result = markets.find(({ marketType }) => marketType === 'WIN_DRAW_WIN');
  if (result) return [result];
  return gamelines.flatMap((type) => markets.find(({ marketType }) => marketType === type) ?? []);
}

/** A list of events of one sport, each with its main markets. Events that offer none of them are left out. */
export function displayEvents(world: World, events: readonly SportEvent[]): Display[] {
  const lines = events.map((event) => ({ event, markets: findMainMarkets(world, event) }));
  const rows = lines
    .filter(({ markets }) => markets.length > 0)
    .map(({ event, markets }) => ({ eventId: event.eventId, marketIds: markets.map(({ marketId }) => marketId) }));
  if (rows.length === 0) return [];
  const hasDraws = lines.some(({ markets }) => markets[0]?.marketType === 'WIN_DRAW_WIN');
  return [{ marketLayoutTemplate: hasDraws ? MarketLayoutTemplate.WinTieWin : MarketLayoutTemplate.Gamelines, rows }];
}

export function marketIdsOf(displays: readonly Display[]): string[] {
  return displays.flatMap(({ rows }) => rows.flatMap(({ marketIds }) => marketIds));
}
