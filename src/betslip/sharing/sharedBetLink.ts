import { type BetModule, EventCategories } from '#/analytics';
import type { ShareMethod } from './shareVocabulary';

/** A link to a bet, and what reports say of it. */
export interface SharedBetLink {
  url: string;
  betId: string;
  shareBetId: string;
  module: BetModule;
  shareCode?: string;
  userId?: string | number;
  marketIdHash: string;
}

/** What every report of a shared bet says. */
export const describeSharedBet = (shared: Omit<SharedBetLink, 'url'>, shareMethod?: ShareMethod) => ({
  eventCategory: EventCategories.SPORTSBOOK,
  eventLabel: shared.shareBetId,
  betId: shared.betId,
  module: shared.module,
  shortCode: shared.shareCode,
  socialSharerAccountId: shared.userId,
  marketIdHash: shared.marketIdHash,
  ...(shareMethod && { shareMethod }),
});
