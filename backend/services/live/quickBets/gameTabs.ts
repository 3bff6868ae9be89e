/*
 * Builds the three standing tabs of an event's quick bets: game, players and periods. Each picks
 * its markets from the open, main or player markets and hands them to the shared conversion, whose
 * result is overridden where a richer layout is needed. Alternate lines become steppers or a grid,
 * and markets on one player are grouped by player. A tab may come back empty, which the caller has
 * to deal with.
 */
import type { QuickBetsMarket, QuickBetsTab } from '#/services/documents/live/quickBets';
import type { Market, SportEvent, World } from '../../../world/worldTypes.ts';
import { findMainMarkets } from '../../content/displays.ts';
import { findOpenMarkets } from '../../wire/markets.ts';
import { badgeOf } from '../../wire/pictures.ts';
import { findPlayerMarkets } from '../players/playerMarkets.ts';
import { createPlayerGroup } from './playerGroups.ts';
import { sidesOf, toQuickBetsMarket, toSelections } from './quickBetsMarkets.ts';

/**
 * Binds the event first, so that the result can go straight into map.
 */
const toMarketOf = (event: SportEvent) => (market: Market) => toQuickBetsMarket(event, market);
/**
 * Gives "+1.5" for 1.5, "-1.5" for -1.5 and a plain "0" for 0, as a negative number brings its own
 * sign.
 */
const signed = (line: number) => (line > 0 ? `+${line}` : `${line}`);
const header = ({ marketName }: Market) => ({ title: marketName, isInteractable: true });

/** One row for each side, on which the customer steps through the lines. */
const toSteppers = (event: SportEvent, market: Market): QuickBetsMarket[] =>
  sidesOf(event).map((side) => ({
    ...toQuickBetsMarket(event, market),
    key: `${market.marketId}-${side}`,
    aggregateKey: market.marketId,
    marketHeader: header(market),
    type: 'AnyByOneWithLabelWithStepper',
    marketLabel: event[side].shortName,
    marketLabelLogo: badgeOf(event[side]),
    selections: toSelections(
      market,
      market.runners.filter((runner) => runner.side === side && !runner.result),
      ({ handicap }) => signed(handicap),
    ),
  }));

/** A line for each total, with both sides of it. */
function toGrid(event: SportEvent, market: Market): QuickBetsMarket {
  // Runners with a result are left out. The selections and the lookup by index below must both use
  // this same list, or a line would get the number of another. A runner on over 8.5 ends up named
  // "8.5", with "Over" as its short name.
  const open = market.runners.filter(({ result }) => !result);
  return {
    ...toQuickBetsMarket(event, market),
    marketHeader: header(market),
    type: 'AnyByAnyWithLabel',
    selections: toSelections(market, open, ({ side }) => (side === 'over' ? 'Over' : 'Under')).map(
      (selection, index) => ({ ...selection, selectionName: String(open[index]?.handicap) }),
    ),
  };
}

export function createGameTab(world: World, event: SportEvent): QuickBetsTab {
  // Of the open markets only the two alternate types are added here. A stepper market gives two
  // entries, one per side, and a market on totals gives one.
  const others = findOpenMarkets(world, event.marketIds).flatMap((market) => {
    if (market.marketType === 'ALTERNATE_HANDICAPS') return toSteppers(event, market);
    return market.marketType === 'ALTERNATE_TOTALS' ? [toGrid(event, market)] : [];
  });
  return { title: 'Game', markets: [...findMainMarkets(world, event).map(toMarketOf(event)), ...others] };
}

/** Lists of players first, then each player with markets of their own. */
export function createPlayersTab(world: World, event: SportEvent): QuickBetsTab {
  const markets = findPlayerMarkets(world, event);
  // A market where any number of runners can win is shown once, as a list over all players.
  const lists = markets.filter(({ winners }) => winners === 'any').map(toMarketOf(event));
  const ofOnePlayer = markets.filter(({ winners }) => winners === 'one');
  // Every player is tried against all these markets, and createPlayerGroup returns nothing for
  // those without a runner of that player. The players follow the order of the sides in the
  // event's name.
  const groups = sidesOf(event).flatMap((side) =>
    event[side].players.flatMap((player) => createPlayerGroup({ event, side, player, markets: ofOnePlayer })),
  );
  return { title: 'Players', markets: [...lists, ...groups] };
}

/**
 * Reads the first and last period from the first runner only, so all runners of a market have to
 * share them. Undefined means that the market isn't tied to periods.
 */
function periodsOf({ runners: [runner] }: Market): readonly [number, number] | undefined {
  const quantity = runner?.claim?.quantity;
  return quantity && 'periods' in quantity ? quantity.periods : undefined;
}

/** "1st Half" of "1st Half Spread", "First 5 Innings" of "First 5 Innings Run Line". */
const partOf = ({ marketName }: Market) => /^(?:\d\w\w|First \d+) \w+/.exec(marketName)?.[0];

/** The markets on parts of the game, with a filter for each part. */
export function createPeriodsTab(world: World, event: SportEvent): QuickBetsTab {
  const { currentPeriod } = event.score;
  // A market needs both a range of periods and a name that starts with a readable part. With only
  // one of the two it doesn't appear in this tab.
  const markets = findOpenMarkets(world, event.marketIds).filter((market) => periodsOf(market) && partOf(market));
  const parts = [...new Set(markets.flatMap((market) => partOf(market) ?? []))];
  const filters = parts.map((part) => {
    const ofPart = markets.filter((market) => partOf(market) === part);
    // The first market of a part speaks for the whole part. In period 3 a part over periods 3 to 4
    // is "Now", one that starts in period 4 is "Later", and one that began earlier stays "Now".
    const [first = 1] = (ofPart[0] && periodsOf(ofPart[0])) ?? [];
    return {
      key: part,
      label: part,
      timePeriod: first <= currentPeriod ? 'Now' : 'Later',
      selectionIds: ofPart.flatMap(({ runners }) => runners.map(({ selectionId }) => selectionId)),
    };
  });
  return { title: 'Periods', markets: markets.map(toMarketOf(event)), filters };
}
