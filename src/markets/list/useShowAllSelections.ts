/*
 * Holds, for a whole screen, the ids of the markets that show all their selections. The toggle
 * takes its id from getShowAllCurrentId, so a reader has to ask with that same id; numbers are
 * compared as text.
 */
import { useState } from 'react';
import type { MarketLayout } from '../model/layout/layoutRecords';
import { getShowAllCurrentId } from '../model/rows/showAllId';

/** Which markets of a screen show all their selections. */
export function useToggleShowAllSelectionsAndIsMarketShowingAllSelections() {
  const [showAllIds, setShowAllIds] = useState<readonly string[]>([]);
  return {
    isMarketShowingAllSelections: (id: string | number) => showAllIds.includes(String(id)),
    toggleShowAllSelections(layout: MarketLayout) {
      const id = getShowAllCurrentId(layout);
      // Works from the latest ids, so two quick toggles cancel out.
      setShowAllIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
    },
  };
}
