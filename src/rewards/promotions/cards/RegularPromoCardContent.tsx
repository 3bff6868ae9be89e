import LocalisedString from '#/config/copy/LocalisedString';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { PromotionRecord } from '../../model/promotionRecord';
import { OptinButton } from '../optIn/OptinButton';
import { PROMO_BUTTON_BOX_HEIGHT } from '../promotionSizes';
import { PromoImage } from './PromoImage';
import { usePromotionTimer } from './usePromotionTimer';

export interface PromoCardContentProps {
  promotion: PromotionRecord;
  /** From 1. */
  position: number;
  totalItems: number;
  /** Where the carousel stands, for analytics. */
  module: string;
}

function TimeLeft({ optInStartDate, endDate }: Pick<PromotionRecord, 'optInStartDate' | 'endDate'>) {
  const left = usePromotionTimer(optInStartDate, endDate);
  if (!left) return null;
  const label = LocalisedString('promotions.expirySubText');
  return (
    <Column accessible accessibilityLabel={`${label} ${left.accessibilityLabel}`}>
      <Text fontSize="tinycopy" color="subCopy">
        {label}
      </Text>
      <Text fontSize="smallcopy" fontVariation="bold" numberOfLines={1}>
        {left.timer}
      </Text>
    </Column>
  );
}

/** An offer with one reward: how long it is there, and the button that takes it. */
export function RegularPromoCardContent({ promotion, ...place }: PromoCardContentProps) {
  return (
    <>
      <PromoImage promotion={promotion} {...place} />
      <Row height={PROMO_BUTTON_BOX_HEIGHT} alignChildren="center" paddingX="siblingSpace" gap="siblingSpace">
        <Column fill>
          <TimeLeft {...promotion} />
        </Column>
        <OptinButton
          promotion={promotion}
          module={place.module}
          position={place.position}
          layout={{ width: 144, height: 34 }}
        />
      </Row>
    </>
  );
}
