import type { OddsRecord } from '#/services/documents/odds';

export const OddsDisplayType = { AMERICAN: 'AMERICAN_ODDS', DECIMAL: 'DECIMAL_ODDS' } as const;
export type OddsDisplayType = (typeof OddsDisplayType)[keyof typeof OddsDisplayType];
/** Until the customer chooses one. */
export const DEFAULT_ODDS_DISPLAY_TYPE: OddsDisplayType = OddsDisplayType.AMERICAN;

/** The price as the customer reads it; nothing when there is no price in that format. */
export function getRunnerDisplayOdds(
  displayType: OddsDisplayType | undefined,
  decimalOdds: number | undefined,
  americanOddsInt: number | undefined,
): string | undefined {
  if (displayType !== OddsDisplayType.AMERICAN) return decimalOdds ? decimalOdds.toFixed(2) : undefined;
  if (!americanOddsInt) return undefined;
  return americanOddsInt > 0 ? `+${americanOddsInt}` : String(americanOddsInt);
}

/** The display price of an odds record: never its true odds. */
export function getBoostedOdds(
  odds: OddsRecord | undefined,
  displayType: OddsDisplayType | undefined,
): string | undefined {
  return getRunnerDisplayOdds(
    displayType,
    odds?.decimalDisplayOdds?.decimalOdds,
    odds?.americanDisplayOdds?.americanOddsInt,
  );
}
