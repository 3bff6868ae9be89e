import type { OddsRecord } from '../odds';

type AmericanOdds = OddsRecord['americanDisplayOdds'];

/** Services may send the price without its whole number, which every price on screen reads. */
function toAmerican(odds: AmericanOdds): AmericanOdds {
  if (!odds) return undefined;
  // Services may write null for what there is not, which would round to 0.
  const exact = odds.americanOdds ?? odds.americanOddsInt ?? undefined;
  const whole = odds.americanOddsInt ?? (exact === undefined ? undefined : Math.round(exact));
  return { americanOdds: exact, americanOddsInt: whole };
}

const roundToHundredths = (value: number) => Math.round(value * 100) / 100;

export const parseOdds = (odds: OddsRecord | undefined): OddsRecord | undefined =>
  odds && { ...odds, americanDisplayOdds: toAmerican(odds.americanDisplayOdds) };

/** Nothing for odds without a true price. */
export function toOddsRecord(odds: OddsRecord | undefined): OddsRecord | undefined {
  if (!odds?.trueOdds) return undefined;
  const { decimalOdds, fractionalOdds } = odds.trueOdds;
  const shown = odds.decimalDisplayOdds?.decimalOdds;
  const decimalPrice = shown ?? (decimalOdds?.decimalOdds ? roundToHundredths(decimalOdds.decimalOdds) : undefined);
  return {
    trueOdds: { decimalOdds, fractionalOdds },
    ...(decimalPrice !== undefined && { decimalDisplayOdds: { decimalOdds: decimalPrice } }),
    americanDisplayOdds: toAmerican(odds.americanDisplayOdds),
  };
}
