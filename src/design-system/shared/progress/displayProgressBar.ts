/**
 * Whether a player's statistic can be drawn as a bar: with an event, a market and a line, a statistic to show, and either
 * a result (zero counts) or a game under way.
 */
export const displayProgressBar = (
  eventId: unknown,
  marketId: unknown,
  handicap: unknown,
  isInPlay: unknown,
  statistic: unknown,
  result?: unknown,
): boolean => Boolean(eventId && marketId && handicap && statistic && (result != null || isInPlay));
