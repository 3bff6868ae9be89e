import type { PlayByPlayDocument } from '#/services/documents/live/playByPlay';
import type { PlayerMarket, PlayerMarketsDocument } from '#/services/documents/live/players';
import type { MarketGroupRow } from '../../widgets/MarketGroup';

type Stats = PlayByPlayDocument['stats'];

interface PlayPlayer {
  id: string;
  /** What they did in the play, such as "points". */
  stats?: string | readonly string[];
}

/** The markets below a play, of one kind. */
export interface PlayMarketGroup {
  type: string;
  markets: readonly MarketGroupRow[];
  showHeader: boolean;
  selectionColumns?: readonly string[];
}

const marketTypes = ['PLAYER_OVER_UNDER', 'PLAYER_SINGLE_SELECTION', 'PLATE_APPEARANCE'];

/** What the player has so far of all that the market counts. */
function sumPoints(stats: Stats, playerId: string, names: readonly string[]): number | undefined {
  const values = names.flatMap((name) => stats?.[playerId]?.[name] || []);
  return values.length > 0 ? values.reduce((sum, value) => sum + value, 0) : undefined;
}

/** The player's markets on what they did in the play. */
export function getIntersectedMarkets(
  limit: number | undefined,
  player: PlayPlayer,
  stats: Stats,
  markets: readonly PlayerMarket[] | undefined,
): MarketGroupRow[] | undefined {
  return markets
    ?.filter((market) => market.stats?.some((name) => player.stats?.includes(name)))
    .slice(0, limit)
    .map(({ marketId, title = '', selections = [], stats: names = [] }) => ({
      marketId,
      title,
      selections,
      points: sumPoints(stats, player.id, names),
    }));
}

/** The markets on the players of a play, by kind. */
export function getMarketsByPlayer(
  markets: PlayerMarketsDocument | undefined,
  players: readonly PlayPlayer[] | undefined = [],
  stats?: Stats,
  type?: string,
  limit = markets?.displayLimit,
): PlayMarketGroup[] {
  return (type ? [type] : marketTypes).flatMap((kind) => {
    const byPlayer = markets?.groupMap?.[kind];
    if (!byPlayer) return [];
    const group = markets?.groups?.find((candidate) => candidate.type === kind);
    return {
      type: kind,
      markets: players.flatMap(
        (player) => getIntersectedMarkets(limit, player, stats, byPlayer[player.id]?.markets) ?? [],
      ),
      showHeader: group?.showHeader ?? false,
      selectionColumns: group?.selectionColumns,
    };
  });
}
