/*
 * Shows one price for a whole bet and holds it still while the bet is locked. The lock and the
 * incoming price go through `nextShownOdds`, whose result is kept in state because the next arrow
 * depends on the price last shown.
 */
import { useState } from 'react';
import { OddsChange } from '#/store/prices/movement';
import { getIsOffSale } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { PulseLeg } from './pulseTypes';
import { nextShownOdds, type ShownOdds } from './shownOdds';
import { SelectionCell, type SelectionCellProps } from './selectionCell';

interface PulseParlaySelectionProps extends Pick<
  SelectionCellProps,
  'decimalOdds' | 'americanOdds' | 'selectionSourceId' | 'position' | 'statsAnalyticsStatus'
> {
  legs: readonly PulseLeg[];
  /** As the bet's service knows: a leg that is suspended tells sooner. */
  isLocked?: boolean;
}

/** The odds button of a bet with several legs: one price for all of them. */
export function PulseParlaySelection({
  americanOdds,
  decimalOdds,
  isLocked: isKnownAsLocked = false,
  legs,
  ...analyticsContext
}: PulseParlaySelectionProps) {
  const isOffSale = useStateSelector(getIsOffSale(legs));
  // Either source is enough to lock; the bet opens again only when both agree.
  const isLocked = isKnownAsLocked || isOffSale;
  // Starts from the first price without an arrow, as there is nothing to compare it with.
  const [last, setLast] = useState<ShownOdds>({
    americanOdds,
    oddsChange: OddsChange.NONE,
    of: [americanOdds, isLocked],
  });
  const shown = nextShownOdds(last, americanOdds, isLocked);
  // Setting state while rendering is sound only because `nextShownOdds` returns the same object
  // for an unchanged price and lock, which ends the repeat.
  if (shown !== last) setLast(shown);
  return (
    <SelectionCell
      {...analyticsContext}
      module="pulse"
      marketId=""
      runners={legs.map(({ marketId, selectionId }) => ({ marketId, selectionId }))}
      activeAccessibilityLabel={legs.flatMap(({ description }) => description ?? []).join(', ')}
      americanOdds={shown.americanOdds}
      decimalOdds={decimalOdds}
      oddsChange={shown.oddsChange}
      hasPadlock={isLocked}
      skipVisibilityBasedFetch
    />
  );
}
