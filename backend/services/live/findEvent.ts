/*
 * Finds an event by its id, which may arrive as text from a path, or refuses with a 404.
 */
import { Refusal } from '../../refusal.ts';
import type { SportEvent, World } from '../../world/worldTypes.ts';

export function findEvent(world: World, eventId: number | string): SportEvent {
  const event = world.events.get(Number(eventId));
  if (!event) throw new Refusal(404, 'There is no such event.');
  return event;
}
