import type { BetKey } from '#/store/maths/betInput';
import type { BetNowSource } from './betNowSource';

export const PLACE_BET = 'usePlaceBet/PLACE_BET';

export type AdditionalAnalytics = Readonly<Record<string, unknown>>;

/** Any part of the app may ask for the bets to be placed, say when money has arrived for them. */
export const placeBet = (betNowSource: BetNowSource, betKey?: BetKey, additionalAnalytics?: AdditionalAnalytics) => ({
  type: PLACE_BET,
  payload: { betNowSource, betKey, additionalAnalytics },
});

export type PlaceBetMessage = ReturnType<typeof placeBet>;
