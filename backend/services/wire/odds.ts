import type { OddsRecord } from '#/services/documents/odds';
import { toAmericanOdds, toFractionalOdds } from '../../world/odds.ts';

/** A price as every betting service writes it. Bets pay the exact one; only what is shown is rounded. */
export function toWireOdds(decimalOdds: number) {
  const americanOdds = toAmericanOdds(decimalOdds);
  return {
    trueOdds: { decimalOdds: { decimalOdds }, fractionalOdds: toFractionalOdds(decimalOdds) },
    decimalDisplayOdds: { decimalOdds: Math.round(decimalOdds * 100) / 100 },
    americanDisplayOdds: { americanOdds, americanOddsInt: americanOdds },
  } satisfies OddsRecord;
}
