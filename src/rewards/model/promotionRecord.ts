import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';

/** Whether the customer has taken an offer; the promotions service's own words. */
export const PromotionsOptInState = { NOT_OPTED_IN: 'NOT_OPTED_IN', OPTED_IN: 'OPTED_IN' } as const;
export type PromotionsOptInState = (typeof PromotionsOptInState)[keyof typeof PromotionsOptInState];

/** An offer that the customer can opt in to. */
export interface PromotionRecord {
  promoCode: string;
  name?: string;
  title?: string;
  description?: string;
  termsAndConditions?: string;
  callToAction?: { text?: string };
  /** Wide for carousels, square for lists. */
  imageEntities?: { carousel?: ImageEntity; square?: ImageEntity };
  /** ISO 8601. */
  optInStartDate?: string;
  endDate?: string;
  isQvProPromotion?: boolean;
  products?: string[];
  additionalAttributes?: { promoTag?: string };
  customerPromotionState?: {
    hasAccepted?: boolean;
    optInState?: PromotionsOptInState;
    badge?: { text?: string; state?: string };
    groupedSteps?: object;
    rewardDefinition?: object;
    criteriaState?: {
      params?: { bettingRules?: { betTypes?: string[]; inPlay?: boolean; isSameGameParlay?: boolean } };
    };
  };
}
