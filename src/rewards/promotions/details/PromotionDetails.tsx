import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { isNotFound } from '#/services/http/answers';
import { useStateSelector } from '#/store/useStateSelector';
import type { PromotionRecord } from '../../model/promotionRecord';
import { getConfirmedReward } from '../../model/promotionState';
import { PromoBadge } from '../cards/PromoBadge';
import { TimeLeft } from '../cards/TimeLeft';
import { useFallbackImage } from '../cards/useFallbackImage';
import { PROMO_COLUMN_WIDTH, PROMO_IMAGE_HEIGHT, PROMO_WIDTH } from '../promotionSizes';
import { PromotionDetailsHTML } from './PromotionDetailsHTML';
import { PromotionOptInContent } from './PromotionOptInContent';
import { PromotionProgressGauge } from './PromotionProgressGauge';
import { Steps } from './Steps';
import { TermsAndConditions } from './TermsAndConditions';
import { useGetOnePromotion } from './useGetOnePromotion';

const contentStyle = { width: '100%', maxWidth: PROMO_COLUMN_WIDTH, alignSelf: 'center' } as const;
const FALLBACK_IMAGE_ASPECT_RATIO = 2;

/** As high as the picture is, so that nothing of it is cut off. */
function PromotionBannerImage({ promotion }: { promotion: PromotionRecord }) {
  const entity = promotion.imageEntities?.carousel;
  const { image, isOwn } = useFallbackImage(entity);
  const { width = PROMO_WIDTH, height = PROMO_IMAGE_HEIGHT } = entity ?? {};
  const aspectRatio = isOwn && width && height ? Number(width) / Number(height) : FALLBACK_IMAGE_ASPECT_RATIO;
  return (
    <Column>
      {image && (
        <Image
          {...image}
          key={String(isOwn)}
          resizeMode="cover"
          style={{ width: '100%', height: 'auto', aspectRatio }}
        />
      )}
      <PromoBadge badge={promotion.customerPromotionState?.badge} />
    </Column>
  );
}

/** One offer in full. */
export function PromotionDetails({ promoCode }: { promoCode: string }) {
  const isCustomer = useStateSelector(isLoggedIn);
  const { analytics } = useDependencies();
  const { promotion, error, isErrored, retry } = useGetOnePromotion(promoCode);
  if (!promotion) {
    if (!isErrored) return <FullScreenProgressView />;
    return isNotFound(error) ? <PageNotFound /> : <PageFailed onRetry={retry} />;
  }
  const { title, name, description, termsAndConditions } = promotion;
  // What every customer gets alike has nothing to opt in to, such as the terms of a feature.
  const isOnlyToRead = isCustomer && !promotion.customerPromotionState;
  const isChosen = getConfirmedReward(promotion.customerPromotionState?.rewardDefinition) !== undefined;
  const logTranslation = () =>
    analytics.log(EventNames.PROMO_OFFER_LINK_CLICKED, { promoId: promoCode, promoName: name });
  return (
    <ScrollView contentContainerStyle={contentStyle}>
      <PromotionBannerImage promotion={promotion} />
      <Column padding="screenEdge" gap="base">
        <Column gap="smaller">
          <Text fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header">
            {title || name || promoCode}
          </Text>
          {!isChosen && <TimeLeft promotion={promotion} isInLine />}
        </Column>
        <PromotionDetailsHTML html={description} onSpanishTranslateLinkClicked={logTranslation} />
        <PromotionProgressGauge promotion={promotion} />
        {!isOnlyToRead && <PromotionOptInContent key={promoCode} promotion={promotion} />}
        <Steps {...promotion} />
        {termsAndConditions && <TermsAndConditions termsAndConditions={termsAndConditions} />}
      </Column>
    </ScrollView>
  );
}
