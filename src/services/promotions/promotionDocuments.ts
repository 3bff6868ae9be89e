import type { PromotionsState, QvProStatus } from '#/rewards/model/promotionsSlice';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';
import type { Reward, RewardType } from '#/rewards/model/rewardKinds';

/** The name by which the promotions service knows this client. */
export const PAPI_CHANNEL = 'SPORTSBOOK_APP';

export interface RewardsAnswer {
  rewardTypes: Partial<Record<RewardType, { ids: number[]; numberOfRewardTokens: number; totalCashAmount?: number }>>;
  rewardTokens: Readonly<Record<string, Reward>>;
  /** Where tokens may be used. */
  rewardRestrictionMappings?: Record<'eventTypes' | 'events' | 'competitions' | 'markets', Record<string, number[]>>;
}

/** The same as the service writes it. */
export interface WireRewards extends Pick<RewardsAnswer, 'rewardRestrictionMappings'> {
  rewardTypes: object;
  rewardTokens: Readonly<Record<string, object>>;
}

export interface PromotionPlacement {
  containerId: string;
  promotions: PromotionRecord[];
  totalPromotions?: number;
}

export interface PromotionsAnswer {
  promoPlacements: PromotionPlacement[];
}

/** What stands around the customer's bets: which promotions belong where, the reward game and the paid membership. */
export type MerchandisingAnswer = Pick<PromotionsState, 'promotions'> &
  Partial<Pick<PromotionsState, 'mappings' | 'modules' | 'generosityGames'>> & { qvPro?: MembershipAnswer };
export type MembershipAnswer = Partial<PromotionsState['qvPro']> & { status: QvProStatus };

interface GamePicture {
  url?: string;
  width?: number;
  height?: number;
}

/** What invites to the reward game. */
interface GameInvitation {
  backgroundImage?: GamePicture;
  icon?: GamePicture;
  titleTop?: string;
  titleBottom?: string;
  callToAction?: string;
  callToActionRoute?: { name: string; routeParams?: Record<string, unknown> };
}

/** What carousels of promotions show of it. */
export interface GameCard extends GameInvitation {
  /** After the game. */
  heading?: string;
  subHeading?: string;
}

/** What the promotions hub shows of it. */
export interface GameTile extends GameInvitation {
  /** After the game. */
  bodyTop?: string;
  bodyBottom?: string;
}

/** The reward game in which the customer picks a card. */
export interface WildcardGameState {
  cards: { id: number | string; order?: number; cardBackUrl?: string; revealedCardCornerPatternUrl?: string }[];
  /** Empty until a card is picked. */
  rewardsGiven?: { type: RewardType; description?: string; balance?: number; generosity?: number; offset?: number }[];
  promoCode?: string;
  promoName?: string;
  gameBackgroundUrl?: string;
}
