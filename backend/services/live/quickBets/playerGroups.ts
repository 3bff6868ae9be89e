/*
 * Turns the markets on one player into entries that the client can gather under one card, with
 * picture, statistics and an optional tag. The caller may pass markets of any players, since each
 * is cut down to the runners of this one. What ties the entries together is their shared aggregate
 * key, made from the player's id.
 */
import type { QuickBetsMarket } from '#/services/documents/live/quickBets';
import type { Market, Player, Runner, SideName, SportEvent } from '../../../world/worldTypes.ts';
import { badgeOf, jerseyOf } from '../../wire/pictures.ts';
import { listStatistics } from '../boxScore.ts';
import { titleOf } from '../players/playerMarkets.ts';
import { toSelections } from './quickBetsMarkets.ts';

/**
 * The player has to belong to the given side, because jersey and badge are taken from that team.
 */
interface PlayerGroup {
  event: SportEvent;
  side: SideName;
  player: Player;
  /**
   * May hold markets without this player, which are skipped. Their order is the order within the
   * card.
   */
  markets: readonly Market[];
  /** What the player is about to do. */
  tagTitle?: string;
}

/**
 * Keyed by how many runners of the market are this player's. Three or more have no entry and fall
 * back to a labelled row.
 */
const selectionTypes: Readonly<Partial<Record<number, string>>> = { 1: 'AnyByOneCompact', 2: 'TwoByOneWithLabel' };
/** Of a list of players there is one to bet on here. */
const shortNameOf = ({ name, playerId }: Runner, player: Player) =>
  playerId === player.playerId && name === player.name ? 'Yes' : name;

/** All markets on one player, under one card. */
export function createPlayerGroup({ event, side, player, markets, tagTitle }: PlayerGroup): QuickBetsMarket[] {
  const { playerId, name, number } = player;
  const team = event[side];
  const picture = jerseyOf(team, number);
  // An empty list leaves the statistics bar out altogether.
  const stats = listStatistics(event, playerId);
  return markets.flatMap((market): QuickBetsMarket[] => {
    const own = market.runners.filter((runner) => runner.playerId === playerId);
    // Without this check every market of another player would give an entry with no selections.
    if (own.length === 0) return [];
    return [
      {
        key: `${playerId}-${market.marketId}`,
        aggregateKey: `player-${playerId}`,
        marketId: market.marketId,
        marketName: market.marketName,
        marketLabel: titleOf(market),
        type: selectionTypes[own.length] ?? 'AnyByOneWithLabel',
        logo: badgeOf(team),
        player: { name, image: picture, onDeck: tagTitle === 'On Deck', inHole: tagTitle === 'In Hole' },
        marketHeader: { title: name, logo: picture, sublogo: badgeOf(team), tagTitle, isInteractable: true },
        options: { useNewPlayerHeader: true, isCollapsable: true },
        ...(stats.length > 0 && { statsBar: { stats: [stats] } }),
        selections: toSelections(market, own, (runner) => shortNameOf(runner, player)),
      },
    ];
  });
}
