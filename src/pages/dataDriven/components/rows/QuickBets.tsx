import { QuickBetsPart } from '#/event/quickBets/QuickBetsPart';

/** The quick bets of the event that the item is about; the page has its score. */
export const QuickBetsComponent = ({ context }: { context: { eventId?: number | string } | undefined }) =>
  context?.eventId ? <QuickBetsPart eventId={context.eventId} isWithinPage /> : null;
