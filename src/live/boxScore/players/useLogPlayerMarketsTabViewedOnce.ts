import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { BoxScoreAnalytics } from '../useBoxScoreAnalytics';

/** Tells once for each opening which markets show first, whoever has opened the player. */
export function useLogPlayerMarketsTabViewedOnce(
  properties: { playerId: string; tabName: string | undefined },
  isOpen: boolean,
  analytics: BoxScoreAnalytics | undefined,
) {
  useWhenOpened(isOpen || undefined, () => analytics?.logPlayerMarketsTabSelected(properties));
}
