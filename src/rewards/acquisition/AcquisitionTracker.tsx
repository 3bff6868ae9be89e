import { useEffect, useEffectEvent } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { StepTracker } from '#/design-system/shared/steps/StepTracker';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import type { PromotionRecord } from '../model/promotionRecord';
import { PromoBanner } from './PromoBanner';
import { useAcquisitionPromotion } from './useAcquisitionPromotion';

interface AcquisitionPromotionProps {
  promotion: PromotionRecord;
  onDismiss(): void;
}

/** The offer, and how far the customer has come with it. Once it is fulfilled, it can be put away. */
export function AcquisitionPromotion({ promotion, onDismiss }: AcquisitionPromotionProps) {
  const { analytics } = useDependencies();
  const { promoCode, title, description, fulfilled, steps = [] } = promotion;
  const log = (event: EventName) =>
    analytics.log(event, { eventCategory: EventCategories.PROMOS, promoName: title, promoId: promoCode });
  const tellViewed = useEffectEvent(() => log(EventNames.PROMOS_ACQUISITION_OFFER_VIEWED));
  useEffect(() => tellViewed(), [promoCode, title]);
  return (
    <Column paddingX="screenEdge" paddingY="base">
      <PromoBanner
        title={title}
        description={description}
        icon="promoTag"
        isDismissable={fulfilled}
        onDismiss={onDismiss}
        link={
          <Link
            route={RouteNames.PROMOTION_DETAILS}
            parameters={{ promoCode }}
            analyticsHandler={() => log(EventNames.PROMOS_ACQUISITION_CTA_CLICKED)}
          >
            <Text color="primary" fontVariation="bold">
              {LocalisedString('promotions.moreInfoButtonText')}
            </Text>
          </Link>
        }
      >
        <Row paddingX="base">
          <StepTracker
            steps={steps.map(({ label, progress }, index) => ({
              label,
              stepId: String(index),
              percentageCompleted: progress / 100,
            }))}
          />
        </Row>
      </PromoBanner>
    </Column>
  );
}

/** On a page: the offer that welcomes a new customer, while there is one. */
export function AcquisitionTracker() {
  const { promotion, onDismiss } = useAcquisitionPromotion();
  return promotion && <AcquisitionPromotion promotion={promotion} onDismiss={onDismiss} />;
}
