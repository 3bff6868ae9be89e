import { EventCategories, EventNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { Flag } from '#/config/flags/flag';
import type { AppThunk } from '#/store/storeTypes';
import type { PromotionRecord, RewardDefinition } from '../model/promotionRecord';
import { selectPromotionByPromoCode } from '../model/promotionSelectors';
import type { RewardType } from '../model/rewardKinds';

const claimedRewardEvents: Readonly<Partial<Record<string, EventName>>> = {
  BONUS_BET: EventNames.BONUS_BET_CLAIMED,
  PROFIT_BOOST: EventNames.PROFIT_BOOST_CLAIMED,
  NO_SWEAT: EventNames.NO_SWEAT_CLAIMED,
  BET_BACK: EventNames.BET_BACK_CLAIMED,
  BOOST_BUILDER: EventNames.BOOST_BUILDER_CLAIMED,
  EARLY_WIN: EventNames.EARLY_WIN_CLAIMED,
} satisfies Record<Exclude<RewardType, 'LIVE_PROFIT_BOOST' | 'SWEEPSTAKE' | 'ADAPTIVE'>, EventName>;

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
  eventName:
    | typeof EventNames.PROMO_OPT_IN_SUBMITTED
    | typeof EventNames.PROMO_OPT_IN_SUCCESSFUL
    | typeof EventNames.PROMO_OPT_IN_FAILED;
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
  bannerType?: string;
  /** Of the promo tag whose sheet the offer stands in. */
  tagLocation?: string;
}

export const logPromotionBannerAnalyticsThunk =
  (event: BannerEvent): AppThunk =>
  (_dispatch, _getState, { analytics }) =>
    analytics.log(event.tagLocation ? EventNames.PROMOS_CTA_CLICKED : EventNames.BANNER_LINK_CLICKED, {
      linkType: event.eventLabel,
      ...event,
      eventCategory: event.tagLocation ? EventCategories.PROMOS : EventCategories.BANNER,
    });

/** The look back on the customer's year begins with a press on its offer: messages of the app wait for that. */
export const trackEoyWrappedEventThunk =
  ({ promoCode, name, isEndOfYearWrappedPromotion }: PromotionRecord): AppThunk =>
  (_dispatch, _getState, { analytics, featureFlags }) => {
    if (!isEndOfYearWrappedPromotion || !featureFlags.get(Flag.VESKO_ENABLE_EOY_WRAPPED_EVENT)) return;
    analytics.log(EventNames.QV_SBK_NFL_SIR_IAM_TRIGGER, { promoCode, promoName: name });
  };

type OfferPress = {
  promoId: string;
  promoName?: string;
  linkURL: string;
  linkText: string;
  optedIn: boolean;
};

export const logPromoOfferCTAClickAnalyticsThunk =
  (event: OfferPress): AppThunk =>
  (_dispatch, _getState, { analytics }) =>
    analytics.log(EventNames.PROMO_OFFER_CTA_CLICKED, event);

interface ChoiceEvent {
  eventName:
    | typeof EventNames.CHOOSE_YOUR_REWARD_PROMO_DETAILS_OPENED
    | typeof EventNames.CHOOSE_YOUR_REWARD_PROMO_LEARN_MORE_CLICKED;
  promoId: string;
  linkUrl?: string;
  linkText?: string;
}

/** Of an offer with several rewards: the customer looks at them, or at what is said about them. */
export const logPromotionOptionToggleAnalyticsThunk =
  ({ eventName, ...event }: ChoiceEvent): AppThunk =>
  (_dispatch, _getState, { analytics }) =>
    analytics.log(eventName, event);
