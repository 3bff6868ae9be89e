import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { PromotionRecord } from '../../model/promotionRecord';
import { OptinButton, type PromosSheet } from '../optIn/OptinButton';
import { PROMO_BUTTON_BOX_HEIGHT, promoButton, promoButtonInSheet } from '../promotionSizes';
import { PromoImage } from './PromoImage';
import { TimeLeft } from './TimeLeft';

export interface PromoCardContentProps {
  promotion: PromotionRecord;
  /** From 1. */
  position: number;
  totalItems: number;
  /** Where the card stands, for analytics. */
  module: string;
  sheet?: PromosSheet;
}

/** An offer with one reward: how long it is there, and the button that takes it. */
export const RegularPromoCardContent = ({ promotion, sheet, ...place }: PromoCardContentProps) => (
  <>
    <PromoImage promotion={promotion} {...place} />
    <Row height={PROMO_BUTTON_BOX_HEIGHT} alignChildren="center" paddingX="siblingSpace" gap="siblingSpace">
      <Column fill>
        <TimeLeft promotion={promotion} />
      </Column>
      <OptinButton
        promotion={promotion}
        module={place.module}
        position={place.position}
        sheet={sheet}
        layout={sheet ? promoButtonInSheet : promoButton}
      />
    </Row>
  </>
);
