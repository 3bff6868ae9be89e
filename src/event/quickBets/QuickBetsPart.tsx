import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { lazyPart } from '#/navigation/frame/lazyPart';

/** The quick bets of a game, whose code loads when they are first shown. */
export const QuickBetsPart = lazyPart(async () => (await import('./QuickBetsContent')).QuickBetsContent, {
  Loading: MarketListSkeleton,
  isIndispensable: true,
});
