/*
 * Shows the media of an event only while the store has it in play and the item names an event
 * type.
 */
import { EventMedia } from '#/event/media/EventMedia';
import { getEventInPlayByEventId } from '#/event/model/eventPlaySelectors';
import { useStateSelector } from '#/store/useStateSelector';

interface MediaTrackerItem {
  context?: { eventId?: number; eventTypeId?: number; competitionId?: number };
}

/** While its game is on, it can be watched and tracked here. */
export function MediaTrackerComponent({ context: { eventId = 0, eventTypeId, competitionId } = {} }: MediaTrackerItem) {
  // Hooks must run before the early return, so a missing eventId becomes 0 to give the selector a
  // number.
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId));
  if (!isInPlay || !eventTypeId) return null;
  return <EventMedia eventId={eventId} eventTypeId={eventTypeId} competitionId={competitionId} />;
}
