import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ProgressBar } from '#/design-system/shared/progress/ProgressBar';
import { Collapsible } from '#/design-system/talvora/disclosure/Collapsible';
import { CollapsiblePanel } from '#/design-system/talvora/disclosure/CollapsiblePanel';
import { CollapsibleTrigger } from '#/design-system/talvora/disclosure/CollapsibleTrigger';
import { PageUnavailable } from '#/navigation/emptyStates/PageUnavailable';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { isNotFound } from '#/services/http/answers';
import { useStateSelector } from '#/store/useStateSelector';
import type { PromotionRecord } from '../../model/promotionRecord';
import { getConfirmedReward, hasOptedIn } from '../../model/promotionState';
import { PromoBadge } from '../cards/PromoBadge';
import { TimeLeft } from '../cards/TimeLeft';
import { useFallbackImage } from '../cards/useFallbackImage';
import { PROMO_COLUMN_WIDTH, PROMO_IMAGE_HEIGHT, PROMO_WIDTH } from '../promotionSizes';
import { PromotionDetailsHTML } from './PromotionDetailsHTML';
import { PromotionOptInContent } from './PromotionOptInContent';
import { Steps } from './Steps';
import { useGetOnePromotion } from './useGetOnePromotion';

/** In whole percent, and 100 only once all is done; nothing for whoever hasn't begun. */
function getPromotionProgress({ steps = [], customerPromotionState }: PromotionRecord): number | undefined {
  const { completed = [], incomplete = [] } = customerPromotionState?.groupedSteps ?? {};
  const ofSteps = steps.length > 0 ? steps.map(({ progress }) => Number(progress) || 0) : undefined;
  const parts = ofSteps ?? [...completed.map(() => 100), ...incomplete.map(() => 0)];
  if (parts.length === 0 || !hasOptedIn(customerPromotionState)) return undefined;
  return Math.floor(parts.reduce((sum, part) => sum + part, 0) / parts.length);
}

/** How far the customer has come with an offer. */
function PromotionProgressGauge({ promotion }: { promotion: PromotionRecord }) {
  const percentage = getPromotionProgress(promotion);
  if (percentage === undefined) return null;
  return (
    <Column gap="smallest">
      <Text textAlign="center">
        {QVLocalisedString('generosity.promotionsHub.promotionDetailsView.completion', { percentage })}
      </Text>
      <ProgressBar currentValue={percentage} maximum={100} />
    </Column>
  );
}

/** Open at first: who takes an offer should have seen them. */
function TermsAndConditions({ termsAndConditions }: { termsAndConditions: string }) {
  const [isExpanded, setIsExpanded] = useState(true);
  return (
    <Collapsible open={isExpanded} onOpenChange={setIsExpanded}>
      <CollapsibleTrigger minHeight="minTouchTarget" justifyContent="center">
        <Text color="link" fontSize="subheading" fontVariation="bold" textAlign="center" textDecorationLine="underline">
          {QVLocalisedString(
            isExpanded
              ? 'generosity.promotionsHub.promotionDetailsView.hidepromotionTermsAndConditions'
              : 'generosity.promotionsHub.promotionDetailsView.viewpromotionTermsAndConditions',
          )}
        </Text>
      </CollapsibleTrigger>
      <CollapsiblePanel>
        <Column paddingTop="base">
          <PromotionDetailsHTML html={termsAndConditions} fontSize="subtitle" />
        </Column>
      </CollapsiblePanel>
    </Collapsible>
  );
}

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
  // An offer that has ended may still be known from a list.
  if (!promotion || isNotFound(error)) {
    return isErrored ? <PageUnavailable error={error} onRetry={retry} /> : <FullScreenProgressView />;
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
