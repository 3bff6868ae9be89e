import { useState } from 'react';
import { ScrollView } from 'react-native';
import { ModuleNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { HtmlText } from '#/design-system/sportsbook/text/HtmlText';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { isNotFound } from '#/services/http/answers';
import type { PromotionRecord } from '../../model/promotionRecord';
import { isChooseYourRewardPromotion } from '../cards/ChooseYourRewardPromoCardContent';
import { RewardOptions } from '../cards/RewardOptions';
import { usePromotionTimer } from '../cards/usePromotionTimer';
import { OptinButton } from '../optIn/OptinButton';
import { PROMO_COLUMN_WIDTH, PROMO_IMAGE_HEIGHT, PROMO_WIDTH } from '../promotionSizes';
import { Steps } from './Steps';
import { TermsAndConditions } from './TermsAndConditions';
import { useGetOnePromotion } from './useGetOnePromotion';

const contentStyle = { width: '100%', maxWidth: PROMO_COLUMN_WIDTH, alignSelf: 'center' } as const;
const bannerStyle = { width: '100%', aspectRatio: PROMO_WIDTH / PROMO_IMAGE_HEIGHT } as const;

function TimeLeft({ optInStartDate, endDate }: PromotionRecord) {
  const left = usePromotionTimer(optInStartDate, endDate);
  if (!left) return null;
  return (
    <Text fontSize="smallcopy" color="subCopy" accessibilityLabel={left.accessibilityLabel}>
      {`${LocalisedString('promotions.expirySubText')} ${left.timer}`}
    </Text>
  );
}

/** Takes the offer, with the reward that the customer chooses where there is a choice. */
function OptIn({ promotion }: { promotion: PromotionRecord }) {
  const { hasAccepted = false, rewardDefinition = {} } = promotion.customerPromotionState ?? {};
  const [selectedId, setSelectedId] = useState(rewardDefinition.defaultChoiceId);
  const hasChoice = isChooseYourRewardPromotion(rewardDefinition);
  return (
    <Column gap="siblingSpace">
      {hasChoice && !hasAccepted && (
        <RewardOptions definition={rewardDefinition} selectedId={selectedId} onSelect={setSelectedId} />
      )}
      <OptinButton
        promotion={promotion}
        module={ModuleNames.PROMO_HUB_OFFER}
        optionId={hasChoice ? selectedId : undefined}
        disableButton={hasChoice && selectedId === undefined}
        layout={fullWidthButton}
      />
    </Column>
  );
}

/** One offer in full. */
export function PromotionDetails({ promoCode }: { promoCode: string }) {
  const { promotion, error, isErrored, retry } = useGetOnePromotion(promoCode);
  if (!promotion) {
    if (!isErrored) return <FullScreenProgressView />;
    return isNotFound(error) ? <PageNotFound /> : <PageFailed onRetry={retry} />;
  }
  const { title, name, description, termsAndConditions, imageEntities } = promotion;
  return (
    <ScrollView contentContainerStyle={contentStyle}>
      <Image imageEntity={imageEntities?.carousel} resizeMode="cover" style={bannerStyle} />
      <Column padding="screenEdge" gap="base">
        <Column gap="smaller">
          <Text fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header">
            {title || name || promoCode}
          </Text>
          <TimeLeft {...promotion} />
        </Column>
        {description && <HtmlText>{description}</HtmlText>}
        <OptIn key={promoCode} promotion={promotion} />
        <Steps {...promotion} />
        {termsAndConditions && <TermsAndConditions termsAndConditions={termsAndConditions} />}
      </Column>
    </ScrollView>
  );
}
