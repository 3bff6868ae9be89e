import type { OddsRecord } from '#/services/documents/odds';
import { toWireOdds } from '../wire/odds.ts';

/** A parlay pays the exact product of its odds; only what is shown is rounded. */
export function toBetOdds(decimalOdds: number): OddsRecord {
  const shown = toWireOdds(Math.round(decimalOdds * 100) / 100);
  return { ...shown, trueOdds: { ...shown.trueOdds, decimalOdds: { decimalOdds } } };
}
