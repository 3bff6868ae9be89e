import { EventTypeId } from '#/config/sports/eventTypeId';

const pollTimes: Readonly<Partial<Record<number, number>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: 60_000,
  [EventTypeId.TENNIS]: 30_000,
};
/** How long the layout of a live game's markets stays as it is; prices and scores come by themselves. */
export const pollTimeForEventType = (eventTypeId: number) => pollTimes[eventTypeId] ?? 120_000;

/** A single failure is repeated at once. */
const waitsAfterFailures = [0, 5_000, 10_000, 20_000];
const LONGEST_WAIT_AFTER_FAILURE = 30_000;

/** Before a game begins, its markets are laid out once. */
export function waitForTab(failuresInARow: number, isInPlay: boolean, eventTypeId: number): number | undefined {
  if (failuresInARow > 0) return waitsAfterFailures[failuresInARow - 1] ?? LONGEST_WAIT_AFTER_FAILURE;
  return isInPlay ? pollTimeForEventType(eventTypeId) : undefined;
}
