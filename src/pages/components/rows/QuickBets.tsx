import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { lazyPart } from '#/navigation/frame/lazyPart';

const QuickBetsContent = lazyPart(async () => (await import('#/event/quickBets/QuickBetsContent')).QuickBetsContent, {
  Loading: MarketListSkeleton,
});

/** The quick bets of the event that the item is about; the page has its score. */
export const QuickBetsComponent = ({ context }: { context: { eventId?: number | string } | undefined }) =>
  context?.eventId ? <QuickBetsContent eventId={context.eventId} isWithinPage /> : null;
