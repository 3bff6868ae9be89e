import { readId } from '#/config/text/readId';
import { KelvoraLauncher } from '#/event/odds/KelvoraLauncher';

/** Leads to the bet builder of the event that the item is about. */
export function KelvoraComponent({ context }: { context: { eventId?: number | string } | undefined }) {
  const eventId = readId(context?.eventId);
  return eventId ? <KelvoraLauncher eventId={eventId} /> : null;
}
