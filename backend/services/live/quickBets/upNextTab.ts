/*
 * Builds the tab on what happens next in an event, from the markets that the next plays decide.
 * The types of these markets choose the form: a plate appearance leads to cards by batter, a
 * basket to rows under one header, and the other known types to plain markets under a title. At
 * most one tab comes back, and none if no type is known.
 */
import type { QuickBetsMarket, QuickBetsTab } from '#/services/documents/live/quickBets';
import { battersUp } from '../../../world/sports/baseball.ts';
import type { Market, SideName, SportEvent, World } from '../../../world/worldTypes.ts';
import { findOpenMarkets } from '../../wire/markets.ts';
import { badgeOf } from '../../wire/pictures.ts';
import { findPlayerMarkets } from '../players/playerMarkets.ts';
import { abbreviateName } from '../teams.ts';
import { createPlayerGroup } from './playerGroups.ts';
import { sidesOf, toQuickBetsMarket, toSelections } from './quickBetsMarkets.ts';

/** By the market that every live event of the sport has. */
const titles: Readonly<Partial<Record<string, string>>> = {
  DRIVE_RESULT: 'This Drive',
  NEXT_PLAY: 'This Drive',
  NEXT_BASKET: 'Next Basket',
  NEXT_GOAL: 'Next Goal',
  NEXT_POINT: 'Next Point',
};

/**
 * Indexed by place in the batting order. While nobody is at bat the index moves up by one, so the
 * first batter is "On Deck", the second "In Hole" and a third has no tag.
 */
const turns = ['At Bat', 'On Deck', 'In Hole'];

/** Who bats now and next, each with all that can be bet on them. */
function createBatterUpTab(world: World, event: SportEvent, next: readonly Market[]): QuickBetsTab[] {
  const up = battersUp(event);
  if (!up) return [];
  // The markets on the next plays come first, so they stand above the player's other markets in
  // each card.
  const markets = [...next, ...findPlayerMarkets(world, event)];
  const groups = up.batters.map((player, index) =>
    createPlayerGroup({ event, side: up.side, player, markets, tagTitle: turns[up.isAtBat ? index : index + 1] }),
  );
  return [{ title: 'Batter Up', markets: groups.flat() }];
}

/** The next basket: by whom, for how much, and by which player, all under one header. */
function groupBaskets(event: SportEvent, markets: readonly Market[]): QuickBetsMarket[] {
  // The row is spread last, so it can replace the key, the type and the selections of the plain
  // market. The shared aggregate key is what holds the rows together.
  const toRow = (market: Market, row: Partial<QuickBetsMarket>): QuickBetsMarket => ({
    ...toQuickBetsMarket(event, market),
    aggregateKey: 'next-basket',
    marketHeader: { title: 'Next Basket', isInteractable: true },
    ...row,
  });
  const toScorers = (market: Market, side: SideName) => {
    const { players, shortName } = event[side];
    // Splits the scorers by team through the list of players. A runner whose player is in neither
    // team gets into neither row.
    const own = market.runners.filter(({ playerId }) => players.some((player) => player.playerId === playerId));
    return toRow(market, {
      key: `${market.marketId}-${side}`,
      type: 'AnyByOneWithLabel',
      marketLabel: shortName,
      marketLabelLogo: badgeOf(event[side]),
      selections: toSelections(market, own, ({ name }) => abbreviateName(name)),
    });
  };
  return markets.flatMap((market) => {
    // One market becomes two rows here, so each key carries its side to stay unique.
    if (market.marketType === 'NEXT_BASKET_SCORER') return sidesOf(event).map((side) => toScorers(market, side));
    const isOnSide = market.marketType === 'NEXT_BASKET';
    return [toRow(market, { type: 'TwoByOneWithLabel', marketLabel: isOnSide ? 'Team' : 'Points' })];
  });
}

/** The markets that the next plays decide. */
export function createUpNextTabs(world: World, event: SportEvent): QuickBetsTab[] {
  const next = findOpenMarkets(world, event.nextMarketIds);
  const types = next.map(({ marketType }) => marketType);
  // Has to come before the titles: a plate appearance has no title there and would end without a
  // tab.
  if (types.includes('PLATE_APPEARANCE_RESULT')) return createBatterUpTab(world, event, next);
  // The first market whose type has a title names the tab. Types without one are passed over, but
  // their markets are still shown in it.
  const title = types.map((type) => titles[type]).find(Boolean);
  if (!title) return [];
  const markets = types.includes('NEXT_BASKET')
    ? groupBaskets(event, next)
    : next.map((market) => toQuickBetsMarket(event, market));
  return [{ title, markets }];
}
