import { useEffect, useEffectEvent } from 'react';
import type { BoxScoreAnalytics } from '../useBoxScoreAnalytics';

/** Tells once for each opening which markets show first, whoever has opened the player. */
export function useLogPlayerMarketsTabViewedOnce(
  properties: { playerId: string; tabName: string | undefined },
  isOpen: boolean,
  analytics: BoxScoreAnalytics | undefined,
) {
  const log = useEffectEvent(() => analytics?.logPlayerMarketsTabSelected(properties));
  useEffect(() => {
    if (isOpen) log();
  }, [isOpen]);
}
