import { useEffect, useEffectEvent } from 'react';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { getIsOffSale } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getHasMovedLine, mapMarketsAndSelections } from './popularCardParts';

const PAUSE_IN_MS = 5_000;

/**
 * Cards in sight are asked for anew as soon as a line of theirs has moved, and again until they say so: a slow answer is
 * waited for. While one is off sale the service has none in its place, and it would vanish.
 */
export function useMovedLines(cards: readonly BettingOpportunity[], makeManualRequest: () => Promise<void>) {
  const hasMoved = useStateSelector((state) =>
    cards.some((card) => getHasMovedLine(card)(state) && !getIsOffSale(mapMarketsAndSelections(card))(state)),
  );
  const isDue = useHostScreenIsActive() && hasMoved;
  const askAnew = useEffectEvent(() => makeManualRequest());
  useEffect(() => {
    if (!isDue) return undefined;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    async function ask() {
      await askAnew();
      if (isCurrent) timer = setTimeout(() => void ask(), PAUSE_IN_MS);
    }
    void ask();
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isDue]);
}
