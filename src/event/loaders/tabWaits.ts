import { EventTypeId } from '#/config/sports/eventTypeId';
import { waitAfterFailures } from '#/services/http/waitAfterFailures';

const pollTimes: Readonly<Partial<Record<number, number>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: 60_000,
  [EventTypeId.TENNIS]: 30_000,
};
/** How long the layout of a live game's markets stays as it is; prices and scores come by themselves. */
export const pollTimeForEventType = (eventTypeId: number) => pollTimes[eventTypeId] ?? 120_000;

/** Before a game begins, its markets are laid out once. */
export function waitForTab(failuresInARow: number, isInPlay: boolean, eventTypeId: number): number | undefined {
  if (failuresInARow > 0) return waitAfterFailures(failuresInARow);
  return isInPlay ? pollTimeForEventType(eventTypeId) : undefined;
}
