import { useState } from 'react';
import { calcOddsChange, OddsChange } from '#/store/prices/movement';
import type { PulseLeg } from './pulseTypes';
import { SelectionCell, type SelectionCellProps } from './selectionCell';

interface PulseParlaySelectionProps extends Pick<
  SelectionCellProps,
  'decimalOdds' | 'americanOdds' | 'selectionSource' | 'selectionSourceId' | 'position' | 'statsAnalyticsStatus'
> {
  legs: readonly PulseLeg[];
  isLocked?: boolean;
}

interface ShownOdds {
  americanOdds: number | undefined;
  oddsChange: OddsChange;
  /** The price and lock that this was made from. */
  of: readonly [americanOdds: number | undefined, isLocked: boolean];
}

/** Under lock the last price and its arrow stay; the first price after it is compared with them. */
export function nextShownOdds(shown: ShownOdds, americanOdds: number | undefined, isLocked: boolean): ShownOdds {
  const [lastOdds, wasLocked] = shown.of;
  if (lastOdds === americanOdds && wasLocked === isLocked) return shown;
  if (isLocked) return { ...shown, of: [americanOdds, isLocked] };
  const oddsChange = calcOddsChange({
    prevOdds: { decimalOdds: shown.americanOdds },
    nextOdds: { decimalOdds: americanOdds },
  });
  return { americanOdds, oddsChange, of: [americanOdds, isLocked] };
}

/** The odds button of a bet with several legs: one price for all of them. */
export function PulseParlaySelection({
  americanOdds,
  decimalOdds,
  isLocked = false,
  legs,
  ...analyticsContext
}: PulseParlaySelectionProps) {
  const [last, setLast] = useState<ShownOdds>({
    americanOdds,
    oddsChange: OddsChange.NONE,
    of: [americanOdds, isLocked],
  });
  const shown = nextShownOdds(last, americanOdds, isLocked);
  if (shown !== last) setLast(shown);
  return (
    <SelectionCell
      {...analyticsContext}
      module="pulse"
      marketId=""
      runners={legs.map(({ marketId, selectionId }) => ({ marketId, selectionId }))}
      americanOdds={shown.americanOdds}
      decimalOdds={decimalOdds}
      oddsChange={shown.oddsChange}
      hasPadlock={isLocked}
      skipVisibilityBasedFetch
    />
  );
}
