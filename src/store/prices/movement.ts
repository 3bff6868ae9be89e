export const OddsChange = { INCREASE: 'INCREASE', DECREASE: 'DECREASE', NONE: 'NONE' } as const;
export type OddsChange = (typeof OddsChange)[keyof typeof OddsChange];

/** An equal or missing value keeps the last movement: it stays on show until something else happens. */
function compare(next: number | undefined, previous: number | undefined, last = OddsChange.NONE as OddsChange) {
  if (previous === undefined) return OddsChange.NONE;
  // A parlay's odds are a product: they differ by a hair when its legs come in another order.
  if (next === undefined || Math.abs(next - previous) <= Math.abs(next) * 1e-9) return last;
  return next > previous ? OddsChange.INCREASE : OddsChange.DECREASE;
}

interface DecimalOdds {
  decimalOdds?: number;
}

export function calcOddsChange(change: {
  prevOdds?: DecimalOdds;
  nextOdds?: DecimalOdds;
  lastMovement?: OddsChange;
}): OddsChange {
  return compare(change.nextOdds?.decimalOdds, change.prevOdds?.decimalOdds, change.lastMovement);
}

export function calcHandicapChange(change: {
  newHandicap?: number;
  oldHandicap?: number;
  previousMovement?: OddsChange;
}): OddsChange {
  return compare(change.newHandicap, change.oldHandicap, change.previousMovement);
}
