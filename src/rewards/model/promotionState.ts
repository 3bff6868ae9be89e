import { BadgeStateType, type PromotionRecord, PromotionsOptInState, type RewardDefinition } from './promotionRecord';

type CustomerState = PromotionRecord['customerPromotionState'];

/** Whoever takes the offer chooses among several rewards. */
export const isChooseYourRewardPromotion = (definition: RewardDefinition | undefined) =>
  Object.keys(definition?.options ?? {}).length > 0;

/** The reward that the customer has chosen, for good. */
export function getConfirmedReward({ hasConfirmedReward, defaultChoiceId = '', options }: RewardDefinition = {}) {
  return hasConfirmedReward ? options?.[defaultChoiceId] : undefined;
}

export const getOptInOptions = (state: CustomerState) => state?.criteriaState?.params?.optInOptions;

export const hasOptedIn = (state: CustomerState) =>
  state?.hasAccepted === true ||
  state?.optInState === PromotionsOptInState.OPTED_IN ||
  state?.rewardDefinition?.hasConfirmedReward === true;

/** The customer has yet to choose what the offer is to apply to. */
export const isNotOptedInPromotionWithOptInOptions = (state: CustomerState) =>
  !hasOptedIn(state) && Boolean(getOptInOptions(state)?.available?.length);

export const isComingSoon = ({ customerPromotionState }: Pick<PromotionRecord, 'customerPromotionState'>) =>
  customerPromotionState?.badge?.state === BadgeStateType.COMING_SOON;

/** Until when it can be taken. */
export const getPromotionEnd = ({ combinedEndDate, endDate }: PromotionRecord) => combinedEndDate || endDate;
