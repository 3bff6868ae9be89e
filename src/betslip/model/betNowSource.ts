/** Where a bet was placed from. It travels to the pages that add funds, and comes back with their answer. */
export const BetNowSource = {
  MAIN_BETSLIP: 'main_betslip',
  ROUND_ROBIN: 'round_robin',
  TEASER: 'teaser',
  FAST_BET: 'fast_bet',
} as const;
export type BetNowSource = (typeof BetNowSource)[keyof typeof BetNowSource];

export const isBetNowSource = (value: unknown): value is BetNowSource =>
  Object.values<unknown>(BetNowSource).includes(value);
