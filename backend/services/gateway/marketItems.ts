/*
 * Turns markets and events into the layout items a page draws, and carries along the ids of the
 * markets behind them so that a caller can attach their data. Events go through layOutEvents,
 * which picks their main markets and hands each event to layOutResult or layOutLines; a market by
 * itself goes through layOutRunners, which passes the ones with alternate lines to
 * layOutAlternates. Prices in every grid come from toCell. Where a layout has rows, row n of
 * marketRows names what stands in row n of marketGrid, so both must be built from the same list in
 * the same order.
 */
import { MarketLayoutType } from '#/markets/odds/oddsButtonTexts';
import type { DataDrivenUiItem } from '#/pages/dataDriven/screenState/screenStateTypes';
import { rulesOf } from '../../world/sports/sports.ts';
import type { Market, Runner, Side, SideName, SportEvent, World } from '../../world/worldTypes.ts';
import { findMainMarkets } from '../content/displays.ts';
import { describeRunner } from '../wire/markets.ts';
import { toWireOdds } from '../wire/odds.ts';
import { badgeOf } from '../wire/pictures.ts';
import { findParent } from '../../world/parents.ts';

/** What stands on a page, with the markets whose prices it shows. */
export interface Content {
  items: DataDrivenUiItem[];
  marketIds: string[];
}

/**
 * Items keep the order of the parts, while market ids are listed once, where they first occur:
 * ['1', '2'] and ['2', '3'] become ['1', '2', '3']. No parts give empty content.
 */
export const joinContent = (parts: readonly Content[]): Content => ({
  items: parts.flatMap(({ items }) => items),
  marketIds: [...new Set(parts.flatMap(({ marketIds }) => marketIds))],
});

const columnTitles: Readonly<Partial<Record<string, string>>> = {
  SPREAD: 'Spread',
  MONEY_LINE: 'Money',
  TOTAL: 'Total',
};
const overUnder = { over: 'O', under: 'U' } as const;

/** A selection with its line and its price. */
export function toCell({ marketId }: Market, runner: Runner | undefined, label?: string) {
  // The empty object still takes its place in the row, so the cells after it stay under their own
  // columns.
  if (!runner) return {};
  const { selectionId, handicap, decimalOdds, side } = runner;
  const { decimalDisplayOdds, americanDisplayOdds } = toWireOdds(decimalOdds);
  // Stays undefined for a team, a draw or a player, and so decides movingHandicap as well: 'over'
  // gives 'O' and false, 'home' gives no prefix and true.
  const prefix = side === 'over' || side === 'under' ? overUnder[side] : undefined;
  // The `||` below turns a handicap of 0 into undefined, so such a cell has a price without a
  // line.
  return {
    marketId,
    selectionId,
    label,
    handicap: handicap || undefined,
    movingHandicap: prefix === undefined,
    handicapPrefix: prefix,
    decimalDisplayOdds,
    americanDisplayOdds,
  };
}

const toTeamRow = (team: Side) => ({
  marketLabelProps: { label: team.name, textVariant: 'body', iconProps: { src: badgeOf(team), srcType: 'url' } },
});

/**
 * Looks at the first market alone, so the order in which the markets come matters; an empty list
 * counts as having no draw.
 */
const hasDraw = ([market]: readonly Market[]) => market?.marketType === 'WIN_DRAW_WIN';

/** Home, draw and away side by side under the teams' names. */
function layOutResult(event: SportEvent, market: Market): DataDrivenUiItem {
  const sides = ['home', 'draw', 'away'] as const;
  const nameOf = (side: (typeof sides)[number]) => (side === 'draw' ? 'Tie' : event[side].abbreviation);
  return {
    component: 'MarketLayout',
    eventId: event.eventId,
    marketLayoutType: MarketLayoutType.WINTIEWIN,
    marketRows: [],
    marketGrid: [
      sides.map((side) => {
        // A side without a runner gives undefined here, which toCell turns into an empty cell, so
        // the three places stay put.
        const runner = market.runners.find((candidate) => candidate.side === side);
        return toCell(market, runner, nameOf(side));
      }),
    ],
  };
}

const orderOfSides = ({ eventTypeId }: SportEvent): readonly SideName[] =>
  rulesOf(eventTypeId).isAwayFirst ? ['away', 'home'] : ['home', 'away'];

/** A row for each side, a column for each line. */
function layOutLines(event: SportEvent, markets: readonly Market[]): DataDrivenUiItem {
  // Taken once for both the rows and the grid; two different orders would put one team's prices
  // beside the other's name.
  const order = orderOfSides(event);
  return {
    component: 'MarketLayout',
    eventId: event.eventId,
    marketLayoutType: MarketLayoutType.GAMELINES,
    marketRows: order.map((side) => toTeamRow(event[side])),
    marketGrid: order.map((side, row) =>
      markets.map((market) => {
        // A total has no home or away, so it is matched by row: over stands in the first and under
        // in the second, whichever team is named there. For a sport with the away side first, over
        // is beside the away team.
        const wanted = market.marketType === 'TOTAL' ? (['over', 'under'] as const)[row] : side;
        return toCell(
          market,
          market.runners.find((runner) => runner.side === wanted),
        );
      }),
    ),
  };
}

/** Events of one sport, each with its main lines, under the names of the columns. */
export function layOutEvents(world: World, events: readonly SportEvent[]): Content {
  const lines = events
    .map((event) => ({ event, markets: findMainMarkets(world, event) }))
    .filter(({ markets }) => markets.length > 0);
  // The header takes its names from the event with the most markets, the earliest one on a tie:
  // with 2, 3 and 3 markets it is the second event. toSorted works on a copy, so the events keep
  // their order on the page.
  const [longest] = lines.toSorted((a, b) => b.markets.length - a.markets.length);
  if (!longest) return { items: [], marketIds: [] };
  // Cells of a win-draw-win market carry their own labels, so no header is made for them. A market
  // type without a title shows its raw name.
  const labels = hasDraw(longest.markets)
    ? []
    : longest.markets.map(({ marketType }) => columnTitles[marketType] ?? marketType);
  return {
    items: [
      ...(labels.length > 0 ? [{ component: 'MarketHeader', labels, justifyContent: 'flex-end' }] : []),
      ...lines.map(({ event, markets }) => {
        // Chosen for each event by itself, not by the longest one that named the columns.
        const [market] = markets;
        return market && hasDraw(markets) ? layOutResult(event, market) : layOutLines(event, markets);
      }),
    ],
    marketIds: lines.flatMap(({ markets }) => markets.map(({ marketId }) => marketId)),
  };
}

/** The main lines of one event, for a place that names it: one item with its columns' names. */
export function layOutGamelines(world: World, event: SportEvent): DataDrivenUiItem | undefined {
  // Lays out a list of one and takes it apart again, so an event looks the same here as among
  // others. Without main markets there is no layout and the result is undefined; with a draw there
  // is no header and headerLabels is undefined.
  const { items } = layOutEvents(world, [event]);
  const lines = items.find(({ component }) => component === 'MarketLayout');
  const header = items.find(({ component }) => component === 'MarketHeader');
  return lines && { ...lines, headerLabels: header?.labels, showTitleBar: false };
}

const RUNNERS_SHOWN = 5;

function toRunnerRow(world: World, market: Market, runner: Runner) {
  const { logo, secondaryLogo, playerNumber } = describeRunner(runner, findParent(world, market.eventId));
  // Compared with undefined, so that a player with number 0 still gets a jersey. Otherwise this is
  // false, and the row below falls back to the plain logo, or to the name alone where there is no
  // logo.
  const player = playerNumber !== undefined && {
    playerImageUrl: logo,
    jersey: { jerseyNumber: playerNumber, jerseyColor: 'light' },
    jerseyEnabled: true,
    additionalContent: [{ additionalImageUrl: secondaryLogo, position: 'SE' }],
  };
  return {
    marketLabelProps: {
      label: runner.name,
      textVariant: 'body',
      ...(player && { multiImageIconProps: player }),
      ...(logo && !player && { iconProps: { src: logo, srcType: 'url' } }),
    },
  };
}

/** A row for each side with all of its lines; those of one column belong together. */
function layOutAlternates(event: SportEvent, market: Market): Content {
  const { marketName, eventId, marketId, runners } = market;
  const toTextRow = (label: string) => ({ marketLabelProps: { label, textVariant: 'body' } });
  // Starts from all the rows there could be and keeps those with a runner: a spread is left with
  // its two teams, a total with over and under.
  const rows = [
    ...orderOfSides(event).map((side) => ({ side, label: toTeamRow(event[side]) })),
    { side: 'over', label: toTextRow('Over') },
    { side: 'under', label: toTextRow('Under') },
  ].filter(({ side }) => runners.some((runner) => runner.side === side));
  // Cells are paired into columns by position alone, so the market must list the lines of both
  // sides in the same order.
  return {
    items: [
      { component: 'ContentHeader', id: `name-${marketId}`, title: marketName },
      {
        component: 'MarketLayout',
        id: `odds-${marketId}`,
        eventId,
        marketLayoutType: MarketLayoutType.ALTERNATES,
        marketRows: rows.map(({ label }) => label),
        marketGrid: rows.map(({ side }) =>
          runners.filter((runner) => runner.side === side).map((runner) => toCell(market, runner)),
        ),
      },
    ],
    marketIds: [marketId],
  };
}

/** A market by itself: its name, then a row for each of its runners. */
export function layOutRunners(world: World, market: Market): Content {
  // Team rows need the event; without it a market with alternate lines is laid out as a plain list
  // of runners.
  const event = world.events.get(market.eventId);
  if (event && market.marketType.startsWith('ALTERNATE_')) return layOutAlternates(event, market);
  const { marketName, eventId, marketId } = market;
  // 0 for an active runner and 1 for any other, so that subtracting two of them puts the active
  // ones first.
  const isClosed = ({ status }: Runner) => Number(status !== 'ACTIVE');
  // Over and under keep their places, whichever is likelier.
  const byPrice = (a: Runner, b: Runner) =>
    a.side === 'over' || a.side === 'under' ? 0 : a.decimalOdds - b.decimalOdds;
  // Status counts before price: active at 3.0, suspended at 1.5 and active at 2.0 come out as 2.0,
  // 3.0, 1.5. The sort is stable, so a 0 from byPrice leaves two runners as the market lists them.
  const runners = market.runners.toSorted((a, b) => isClosed(a) - isClosed(b) || byPrice(a, b));
  return {
    items: [
      { component: 'ContentHeader', id: `name-${marketId}`, title: marketName },
      {
        component: 'MarketLayout',
        id: `odds-${marketId}`,
        eventId,
        marketLayoutType: MarketLayoutType.SINGLESELECTION,
        marketLayoutModalTitle: marketName,
        runnersToDisplay: runners.length > RUNNERS_SHOWN ? RUNNERS_SHOWN : undefined,
        label: `See all ${runners.length}`,
        marketRows: runners.map((runner) => toRunnerRow(world, market, runner)),
        marketGrid: runners.map((runner) => [toCell(market, runner)]),
      },
    ],
    marketIds: [marketId],
  };
}
