import { calcOddsChange, type OddsChange } from '#/store/prices/movement';

export interface ShownOdds {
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
