import type { PlayerPropStat } from '#/services/documents/live/liveStatsDocument';
import type { SportEvent, World } from '../../../world/worldTypes.ts';
import { findPlayerMarkets, statisticOf } from './playerMarkets.ts';

/** How far the player of a market has come; where it lists many players, which of their statistics counts. */
export function createPlayerPropStats(world: World, event: SportEvent): Record<string, PlayerPropStat> {
  const stats: Record<string, PlayerPropStat> = {};
  for (const { marketId, winners, runners } of findPlayerMarkets(world, event)) {
    const [runner] = runners;
    const statistic = runner && statisticOf(runner);
    if (!statistic) continue;
    const current = event.statistics[runner.playerId ?? 0]?.[statistic] ?? 0;
    stats[marketId] = winners === 'any' ? { type: 'SELECTION', dataFrom: statistic } : { type: 'MARKET', current };
  }
  return stats;
}

/** What the players behind the selections have done so far, by selection id. */
export function createSelectionStats(world: World, event: SportEvent) {
  const runners = findPlayerMarkets(world, event).flatMap((market) => market.runners);
  return Object.fromEntries(
    runners.map(({ selectionId, playerId }) => [selectionId, event.statistics[playerId ?? 0] ?? {}]),
  );
}
