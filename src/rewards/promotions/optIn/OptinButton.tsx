import { EventLabel, ModuleNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { LoginButton } from '#/navigation/entry/LoginButton';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { withoutBet } from '#/navigation/routes/linkParams';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { selectIsGamePlayed } from '../../model/promotionSelectors';
import {
  getConfirmedReward,
  hasOptedIn,
  isChooseYourRewardPromotion,
  isComingSoon,
  isNotOptedInPromotionWithOptInOptions,
} from '../../model/promotionState';
import {
  logPromoOfferCTAClickAnalyticsThunk,
  logPromotionBannerAnalyticsThunk,
  trackEoyWrappedEventThunk,
} from '../promotionAnalytics';
import { LEAST_CHOICE_BUTTON_HEIGHT } from '../promotionSizes';
import { SuccessIndicator } from './SuccessIndicator';
import { useLocationCheck } from './useLocationCheck';
import { useOptInPromotion } from './useOptInPromotion';

/** The sheet of a promo tag that an offer may stand in. */
export interface PromosSheet {
  tagLocation: string;
  /** The way to a bet may lead to the page below it. */
  close(): void;
}

interface OptinButtonProps {
  promotion: PromotionRecord;
  module: string;
  /** From 1. */
  position?: number;
  /** What the customer has chosen, where there is a choice. */
  optionId?: string;
  /** What there is to choose among stands beside the button; without it the button leads to where it is. */
  isChoiceInPlace?: boolean;
  /** Nothing can be taken yet. */
  disableButton?: boolean;
  isPromoDetailsPage?: boolean;
  sheet?: PromosSheet;
  layout?: Pick<
    ButtonProps,
    'fill' | 'containerFill' | 'width' | 'height' | 'minHeight' | 'paddingX' | 'hitSlop' | 'fontSize'
  >;
}

type CallToActionProps = Omit<OptinButtonProps, 'optionId' | 'isChoiceInPlace' | 'disableButton'> & {
  hasOptedInHere: boolean;
};

/** What the offer is good for, once it is taken. */
function CallToAction({ promotion, isPromoDetailsPage, hasOptedInHere, sheet, layout, ...place }: CallToActionProps) {
  const dispatch = useStoreDispatch();
  const { isLocated, locationButton } = useLocationCheck();
  const isGamePlayed = useStateSelector(selectIsGamePlayed);
  const { promoCode, name, callToAction } = promotion;
  const { text: linkText = '', route } = callToAction ?? {};
  if (!route || linkText === '') {
    const text = getConfirmedReward(promotion.customerPromotionState?.rewardDefinition)
      ? QVLocalisedString('generosity.chooseYourReward.confirmedRewardCTA')
      : LocalisedString('promotions.disabledOptInButtonText');
    return <Button {...layout} type="tertiary" disabled text={text} />;
  }
  // The game of cards gives its reward at once.
  if (route.name === RouteNames.PROMOTIONS_WILDCARD && !isLocated && !isGamePlayed) {
    return <Button {...layout} {...locationButton} />;
  }
  function logPress(linkURL: string) {
    dispatch(trackEoyWrappedEventThunk(promotion));
    if (isPromoDetailsPage) {
      const event = { promoId: promoCode, promoName: name, linkURL, linkText, optedIn: hasOptedInHere };
      dispatch(logPromoOfferCTAClickAnalyticsThunk(event));
    }
    dispatch(
      logPromotionBannerAnalyticsThunk({
        ...place,
        tagLocation: sheet?.tagLocation,
        promoId: promoCode,
        bannerTitle: name,
        bannerType: EventLabel.HERO_BANNER,
        eventLabel: EventLabel.PRIMARY,
        linkText,
        destinationScreenName: linkURL,
      }),
    );
  }
  return (
    <LinkAsButton
      {...layout}
      type="secondary"
      text={linkText}
      accessibilityLabel={`${linkText}: ${promotion.title ?? name ?? ''}`}
      route={route.name}
      parameters={withoutBet(route.routeParams)}
      analyticsHandler={logPress}
      onInteraction={sheet?.close}
    />
  );
}

/** Takes an offer, says what stands in the way, and then leads to where the reward can be used. */
export function OptinButton({ optionId, isChoiceInPlace = false, disableButton, layout, ...place }: OptinButtonProps) {
  const { promotion, module, position } = place;
  const { promoCode, title = promotion.name ?? '', customerPromotionState } = promotion;
  const isCustomer = useStateSelector(isLoggedIn);
  const { isLocated, locationButton } = useLocationCheck();
  const hasChoice = isChooseYourRewardPromotion(customerPromotionState?.rewardDefinition);
  const { optIn, isLoading, hasSucceeded, isCelebrating } = useOptInPromotion({
    promoCode,
    // Wherever a reward is chosen, analytics calls the place the same.
    module: hasChoice ? ModuleNames.CHOOSE_YOUR_REWARD : module,
    position,
  });
  const look = { ...withoutMargins, ...(hasChoice && { minHeight: LEAST_CHOICE_BUTTON_HEIGHT }), ...layout };

  if (!isCustomer) {
    return <LoginButton {...look} type="primary" text={LocalisedString('promotions.loginButtonText')} />;
  }
  if (isCelebrating) return <SuccessIndicator {...look} />;
  if (hasOptedIn(customerPromotionState)) {
    return <CallToAction {...place} layout={look} hasOptedInHere={hasSucceeded} />;
  }
  if (isComingSoon(promotion)) {
    return <Button {...look} type="tertiary" disabled text={LocalisedString('promotions.tags.comingSoon')} />;
  }
  if (!isLocated) return <Button {...look} {...locationButton} />;

  if (hasChoice && !isChoiceInPlace) {
    const text = QVLocalisedString('generosity.chooseYourReward.seeRewards');
    return (
      <LinkAsButton
        {...look}
        type="chooseYourReward"
        text={text}
        accessibilityLabel={`${text}: ${title}`}
        route={RouteNames.PROMOTIONS_CHOOSE_YOUR_REWARD}
        parameters={{ promoCode }}
      />
    );
  }
  const text = LocalisedString('promotions.optInButtonText');
  if (isNotOptedInPromotionWithOptInOptions(customerPromotionState) && !isChoiceInPlace) {
    return (
      <LinkAsButton
        {...look}
        text={text}
        accessibilityLabel={`${text}: ${title}`}
        route={RouteNames.PROMOTION_DETAILS}
        parameters={{ promoCode }}
      />
    );
  }
  return (
    <Button
      {...look}
      type={hasChoice ? 'chooseYourReward' : 'primary'}
      text={text}
      accessibilityLabel={`${text}: ${title}`}
      disabled={disableButton || isLoading}
      onInteraction={() => void optIn(optionId)}
    >
      {isLoading ? <ProgressView /> : undefined}
    </Button>
  );
}
