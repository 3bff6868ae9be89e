import { EventCategories, EventNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { AppThunk } from '#/store/storeTypes';
import type { RewardDefinition } from '../model/promotionRecord';
import { selectPromotionByPromoCode } from '../model/promotionSelectors';

const claimedRewardEvents: Readonly<Partial<Record<string, EventName>>> = {
  BONUS_BET: EventNames.BONUS_BET_CLAIMED,
  PROFIT_BOOST: EventNames.PROFIT_BOOST_CLAIMED,
  NO_SWEAT: EventNames.NO_SWEAT_CLAIMED,
  BET_BACK: EventNames.BET_BACK_CLAIMED,
  BOOST_BUILDER: EventNames.BOOST_BUILDER_CLAIMED,
  EARLY_WIN: EventNames.EARLY_WIN_CLAIMED,
};

function describeChoice({ options }: RewardDefinition = {}, optionId = '') {
  const option = options?.[optionId];
  if (!option?.description) return {};
  return {
    rewardName: option.description,
    rewardType: option.type,
    optionPosition: Number(optionId),
    optionCount: Object.keys(options ?? {}).length,
  };
}

interface OptInEvent {
  eventName: EventName;
  promoId: string;
  module: string;
  position?: number;
  chooseYourRewardId?: string;
  errorType?: string;
}

/** Tells how far the customer has come with taking an offer. */
export const logPromoOptInAnalyticsThunk =
  ({ eventName, promoId, module, position, chooseYourRewardId, errorType }: OptInEvent): AppThunk =>
  (_dispatch, getState, { analytics, router }) => {
    const promotion = selectPromotionByPromoCode(promoId)(getState());
    if (!promotion) return;
    const { name, products, customerPromotionState } = promotion;
    const definition = customerPromotionState?.rewardDefinition;
    const properties = {
      rewardType: definition?.type,
      ...describeChoice(definition, chooseYourRewardId),
      eventCategory: EventCategories.PROMOS,
      eventLabel: errorType ?? name,
      promoId,
      promoName: name,
      module,
      source: 'sportsbook',
      tab: router.router.getState()?.params?.tab,
      position,
      promoProduct: products,
      ...(errorType !== undefined && { errorType }),
    };
    analytics.log(eventName, properties);
    const claimed = claimedRewardEvents[properties.rewardType ?? ''];
    if (eventName === EventNames.PROMO_OPT_IN_SUCCESSFUL && claimed) analytics.log(claimed, {});
  };

interface BannerEvent {
  promoId: string;
  bannerTitle?: string;
  module: string;
  position?: number;
  eventLabel: string;
  /** Without one, the label says it. */
  linkType?: string;
  linkText?: string;
  destinationScreenName?: string;
}

export const logPromotionBannerAnalyticsThunk =
  (event: BannerEvent): AppThunk =>
  (_dispatch, _getState, { analytics }) =>
    analytics.log(EventNames.BANNER_LINK_CLICKED, {
      linkType: event.eventLabel,
      ...event,
      eventCategory: EventCategories.BANNER,
    });
