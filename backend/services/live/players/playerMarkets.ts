/*
 * Finds the open markets of an event that are on players and arranges them by kind of market and
 * then by player. The first runner speaks for a whole market, both on whether it concerns players
 * and on its statistic. The cards and the progress figures read title and statistic through the
 * same small functions, so a change to one of these shows in all of them.
 */
import type { LinkedAttachments } from '#/services/documents/records/linkedRecords';
import type { PlayerMarket, PlayerMarketsDocument } from '#/services/documents/live/players';
import type { Market, Runner, SportEvent, World } from '../../../world/worldTypes.ts';
import { attach } from '../../wire/attachments.ts';
import { findOpenMarkets } from '../../wire/markets.ts';
import { abbreviateName } from '../teams.ts';

const groups = [
  { type: 'PLAYER_OVER_UNDER', label: 'Over/Under', showHeader: true, selectionColumns: ['Over', 'Under'] },
  { type: 'PLAYER_SINGLE_SELECTION', label: 'To Record', showHeader: false, selectionColumns: [] },
];

/** The live documents know the markets under a name of their own. */
export function attachLive(world: World, marketIds: readonly string[]): LinkedAttachments {
  const { markets: sportsBookMarkets, competitions, events } = attach(world, marketIds);
  return { sportsBookMarkets, competitions, events };
}

/**
 * A market without runners gives undefined here and drops out.
 */
export const isOnPlayers = ({ runners: [runner] }: Market) => runner?.playerId !== undefined;

export const findPlayerMarkets = (world: World, { marketIds }: SportEvent) =>
  findOpenMarkets(world, marketIds).filter(isOnPlayers);

/** "Rafe Corvane - Total Points" is "Total Points" beside the player's name. */
export const titleOf = ({ marketName }: Market) => marketName.split(' - ').at(-1) ?? marketName;

/**
 * A claim on anything but a player's quantity has no statistic, and callers leave such a market
 * out of their groups.
 */
export const statisticOf = ({ claim }: Runner) =>
  claim?.quantity.of === 'player' ? claim.quantity.statistic : undefined;

function toPlayerMarket(market: Market, runners: readonly Runner[], title: string): PlayerMarket {
  // Gives one statistic or none, never a gap in the list.
  const stats = runners.slice(0, 1).flatMap((runner) => statisticOf(runner) ?? []);
  const selections = runners.map(({ selectionId }) => ({ selectionId }));
  return { marketId: market.marketId, title, stats, selections };
}

/**
 * A market that lists many players shows each of them their own selection. Below a play, where several have taken part,
 * its title says whose it is.
 */
export function createPlayerMarkets(world: World, event: SportEvent, isBelowPlays: boolean): PlayerMarketsDocument {
  const markets = findPlayerMarkets(world, event);
  const names = new Map([...event.home.players, ...event.away.players].map(({ playerId, name }) => [playerId, name]));
  const groupMap: Record<string, Record<string, { markets: PlayerMarket[] }>> = {};
  for (const market of markets) {
    const type = market.winners === 'any' ? 'PLAYER_SINGLE_SELECTION' : 'PLAYER_OVER_UNDER';
    const group = (groupMap[type] ??= {});
    // The set makes one round per player. Over and under on one player become a single entry with
    // two selections; a market with one runner for each of ten players becomes ten entries with
    // one selection each.
    for (const playerId of new Set(market.runners.map((runner) => runner.playerId))) {
      const own = market.runners.filter((runner) => runner.playerId === playerId);
      const name = playerId === undefined ? undefined : names.get(playerId);
      // Below a play "Rafe Corvane - Total Points" becomes the shortened name followed by
      // "Points". A player whose name is not found keeps the plain title.
      const title =
        isBelowPlays && name ? `${abbreviateName(name)} ${titleOf(market).replace('Total ', '')}` : titleOf(market);
      (group[String(playerId)] ??= { markets: [] }).markets.push(toPlayerMarket(market, own, title));
    }
  }
  // Filtering the fixed list keeps the order of the groups whatever order the markets came in, and
  // leaves out those that are empty.
  return {
    groups: groups.filter(({ type }) => groupMap[type]),
    groupMap,
    displayLimit: 3,
    attachments: attachLive(
      world,
      markets.map(({ marketId }) => marketId),
    ),
  };
}
