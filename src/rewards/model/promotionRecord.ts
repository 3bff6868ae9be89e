import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';
import type { RewardType } from './rewardKinds';

/** Whether the customer has taken an offer; the promotions service's own words. */
export const PromotionsOptInState = { NOT_OPTED_IN: 'NOT_OPTED_IN', OPTED_IN: 'OPTED_IN' } as const;
export type PromotionsOptInState = (typeof PromotionsOptInState)[keyof typeof PromotionsOptInState];

/** Of the mark on an offer's picture; the service may send others. */
export const BadgeStateType = {
  COMING_SOON: 'COMING_SOON',
  ACCEPTED: 'ACCEPTED',
  TOKEN_AWARDED: 'TOKEN_AWARDED',
} as const;

export interface PromotionBadge {
  text?: string;
  state?: string;
}

/** What the customer decides on when opting in, other than the reward. */
export interface OptInOptions {
  available?: { id: string; value: string }[];
  selected?: { id?: string };
}

/** One of the rewards of an offer that lets the customer choose. */
export interface RewardOption {
  type: RewardType;
  description?: string;
  numberOfTokens?: number;
  /** Of a profit boost, in percent. */
  generosity?: number;
  /** Of a bonus bet, in dollars. */
  balance?: number;
}

/** What whoever opts in gets. */
export interface RewardDefinition {
  /** Of the one reward; an offer with a choice has `options` in its place. */
  type?: RewardType;
  options?: Record<string, RewardOption>;
  /** In display order. */
  optionIds?: string[];
  hasConfirmedReward?: boolean;
  /** The option that the customer has taken. */
  defaultChoiceId?: string;
}

/** What has to be done for the reward. */
export interface PromotionStep {
  action: string;
  completed: boolean;
}

/** An offer that the customer can opt in to. */
export interface PromotionRecord {
  promoCode: string;
  name?: string;
  title?: string;
  description?: string;
  termsAndConditions?: string;
  /** What to do once the offer is taken, and where. */
  callToAction?: { text?: string; route?: { name: string; routeParams?: Record<string, unknown> } };
  /** Wide for carousels, square for lists. */
  imageEntities?: { carousel?: ImageEntity; square?: ImageEntity };
  /** ISO 8601. */
  optInStartDate?: string;
  endDate?: string;
  /** Goes before `endDate`: the end of a series of offers. */
  combinedEndDate?: string;
  isEndOfYearWrappedPromotion?: boolean;
  isQvProPromotion?: boolean;
  products?: string[];
  additionalAttributes?: { promoTag?: string };
  /** Of the offer that welcomes new customers: how far they have come with each step, in percent. */
  steps?: { label: string; progress: number }[];
  fulfilled?: boolean;
  customerPromotionState?: {
    hasAccepted?: boolean;
    optInState?: PromotionsOptInState;
    badge?: PromotionBadge;
    groupedSteps?: { completed?: PromotionStep[]; incomplete?: PromotionStep[] };
    rewardDefinition?: RewardDefinition;
    criteriaState?: {
      params?: {
        bettingRules?: { betTypes?: string[]; inPlay?: boolean; isSameGameParlay?: boolean };
        optInOptions?: OptInOptions;
      };
    };
  };
}
