import type { PromotionRecord } from '#/store/rewards/promotionRecord';
import type { Reward, RewardType } from '#/store/rewards/rewardKinds';

/** The name by which the promotions service knows this client. */
export const PAPI_CHANNEL = 'SPORTSBOOK_APP';

export interface RewardsAnswer {
  rewardTypes?: Partial<Record<RewardType, { ids: number[]; numberOfRewardTokens: number; totalCashAmount?: number }>>;
  rewardTokens?: Readonly<Record<string, Reward>>;
  /** Where tokens may be used. */
  rewardRestrictionMappings?: Record<
    'eventTypes' | 'events' | 'competitions' | 'markets',
    Readonly<Record<string, unknown>>
  >;
}

export interface PromotionPlacement {
  containerId: string;
  promotions: PromotionRecord[];
  totalPromotions: number;
}

/** The reward game in which the customer picks a card. */
export interface WildcardGameState {
  cards: { id?: number | string; cardBackUrl?: string; revealedCardCornerPatternUrl?: string }[];
  gameBackgroundUrl?: string;
}
