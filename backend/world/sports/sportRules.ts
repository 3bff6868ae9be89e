import type { Forecast } from '../model/claims.ts';
import type { Random } from '../model/random.ts';
import type { Claim, SideName, SportEvent } from '../worldTypes.ts';
import type { MarketDraft } from '../markets/marketDrafts.ts';
import type { UpNext } from '../markets/nextMarkets.ts';

/** All that the world needs to know about a sport. */
export interface SportRules {
  eventTypeId: number;
  /** The away side is named first: "Away @ Home". */
  isAwayFirst: boolean;
  /** The players' positions, the most important player first. */
  positions: readonly string[];
  /** What average sides are expected to make, in the terms of `SportEvent.expected`. */
  average: Record<SideName, number>;
  /** How far the strongest and the weakest teams are from the average, as a share of it. */
  spread: number;
  start(event: SportEvent, random: Random): void;
  /**
   * Lets a second of the world's time pass. Returns nothing when nothing happened that matters to the prices, else for
   * how many seconds the markets are suspended (0: new prices at once).
   */
  playSecond(event: SportEvent, random: Random): number | undefined;
  forecast(event: SportEvent): Forecast;
  /** The probability that all these claims on the event win. */
  jointProbability(event: SportEvent, claims: readonly Claim[]): number;
  offer(event: SportEvent, forecast: Forecast): MarketDraft[];
  /** What can be bet on between two plays of a live event. */
  upNext(event: SportEvent): UpNext[];
}
