import type { EnrichedRow } from '../data/playerMarketGroups';
import { useSharedPlayerContext } from './playerContext';

/**
 * The markets below an open player: of the chosen kind or, when that has none any more, of the first. A player whose
 * markets are all gone shows closed, and opens again when they come back.
 */
export function useGetBoxScoreVisibleMarkets({ key, marketGroups }: EnrichedRow) {
  const context = useSharedPlayerContext();
  if (!context?.isPlayerExpanded(key) || !marketGroups) return undefined;
  return marketGroups[context.expandedPlayerTab.get(key) ?? ''] ?? Object.values(marketGroups)[0];
}
