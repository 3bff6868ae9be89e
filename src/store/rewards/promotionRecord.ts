/** An offer that the customer can opt in to. */
export interface PromotionRecord {
  promoCode: string;
  name?: string;
  products?: string[];
  additionalAttributes?: { promoTag?: string };
  customerPromotionState?: {
    hasAccepted?: boolean;
    rewardDefinition?: object;
    criteriaState?: {
      params?: { bettingRules?: { betTypes?: string[]; inPlay?: boolean; isSameGameParlay?: boolean } };
    };
  };
  optInState?: string;
  badge?: string;
  groupedSteps?: object[];
}
