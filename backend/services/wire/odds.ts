import type { OddsRecord } from '#/services/documents/odds';
import { toAmericanOdds, toFractionalOdds } from '../../world/odds.ts';

/** A price as every betting service writes it. */
export function toWireOdds(decimalOdds: number) {
  const americanOdds = toAmericanOdds(decimalOdds);
  return {
    trueOdds: { decimalOdds: { decimalOdds }, fractionalOdds: toFractionalOdds(decimalOdds) },
    decimalDisplayOdds: { decimalOdds },
    americanDisplayOdds: { americanOdds, americanOddsInt: americanOdds },
  } satisfies OddsRecord;
}
