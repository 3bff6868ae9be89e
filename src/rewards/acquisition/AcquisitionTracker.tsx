import { dequal } from 'dequal';
import { useState } from 'react';
import { EventNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useWhenSeen } from '#/analytics/screens/useWhenSeen';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { StorageKey } from '#/config/storage/storageKeys';
import { StepTracker } from '#/design-system/shared/steps/StepTracker';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import { useStateSelector } from '#/store/useStateSelector';
import type { PromotionRecord } from '../model/promotionRecord';
import { selectPromosForModule } from '../model/promotionSelectors';
import { PromoBanner } from './PromoBanner';

const selectAcquisitionPromotions = selectPromosForModule('ACQUISITION');
const DISMISSED = 'false';

/** The offer that welcomes a new customer, unless they have put it away: the device remembers that for each offer. */
function useAcquisitionPromotion() {
  const { storage } = useDependencies();
  const [promotion] = useStateSelector(selectAcquisitionPromotions, dequal);
  const [dismissedCode, setDismissedCode] = useState<string>();
  if (!promotion) return { promotion, onDismiss: () => {} };

  const { promoCode } = promotion;
  const key = `${StorageKey.SHOW_PROMO}${promoCode}` as const;
  const isDismissed = dismissedCode === promoCode || storage.getItem(key) === DISMISSED;
  function onDismiss() {
    storage.setItem(key, DISMISSED);
    setDismissedCode(promoCode);
  }
  return { promotion: isDismissed ? undefined : promotion, onDismiss };
}

interface AcquisitionPromotionProps {
  promotion: PromotionRecord;
  onDismiss(): void;
}

/** The offer, and how far the customer has come with it. Once it is fulfilled, it can be put away. */
export function AcquisitionPromotion({ promotion, onDismiss }: AcquisitionPromotionProps) {
  const { analytics } = useDependencies();
  const { promoCode, title, description, fulfilled, steps = [] } = promotion;
  const log = (event: EventName) => analytics.log(event, { promoName: title, promoId: promoCode });
  useWhenSeen(promoCode, () => log(EventNames.PROMOS_ACQUISITION_OFFER_VIEWED));
  return (
    <Column padding="siblingSpace">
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
        <StepTracker
          steps={steps.map(({ label, progress }, index) => ({
            label,
            stepId: String(index),
            percentageCompleted: progress / 100,
          }))}
        />
      </PromoBanner>
    </Column>
  );
}

/** On a page: the offer that welcomes a new customer, while there is one. */
export function AcquisitionTracker() {
  const { promotion, onDismiss } = useAcquisitionPromotion();
  return promotion && <AcquisitionPromotion promotion={promotion} onDismiss={onDismiss} />;
}
