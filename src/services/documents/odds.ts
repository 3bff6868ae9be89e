/** The price of a runner or a bet, as every service writes it. Any member may be missing. */
export interface OddsRecord {
  trueOdds?: {
    decimalOdds?: { decimalOdds?: number };
    fractionalOdds?: { numerator?: number; denominator?: number };
  };
  decimalDisplayOdds?: { decimalOdds?: number };
  americanDisplayOdds?: { americanOdds?: number; americanOddsInt?: number };
}

export function getTrueDecimalOddsOf(odds: OddsRecord | undefined): number | undefined {
  return odds?.trueOdds?.decimalOdds?.decimalOdds;
}
