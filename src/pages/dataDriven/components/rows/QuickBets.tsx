import { readId } from '#/config/text/readId';
import { QuickBetsPart } from '#/event/quickBets/QuickBetsPart';

/** The quick bets of the event that the item is about; the page has its score. */
export function QuickBetsComponent({ context }: { context: { eventId?: number | string } | undefined }) {
  const eventId = readId(context?.eventId);
  return eventId ? <QuickBetsPart eventId={eventId} isWithinPage /> : null;
}
