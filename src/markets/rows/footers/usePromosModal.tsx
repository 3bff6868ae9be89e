import { useState } from 'react';
import { EventCategories, EventNames, ModuleNames, PromoTagLocationValues } from '#/analytics';
import { placeFor } from '#/config/dependencies/placeFor';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { PromotionRecord } from '#/rewards/model/promotionRecord';

export interface PromosModalProps {
  promoCodes: readonly string[];
  // Where the tag stands, for analytics.
  module: string;
  tagLocation: string;
  onClosed: () => void;
}

const PromosModal = placeFor('PromosModal');

export const inMarkets = { module: ModuleNames.COUPON, tagLocation: PromoTagLocationValues.MARKET_LEVEL };
export const inBetslip = { module: ModuleNames.BETSLIP, tagLocation: PromoTagLocationValues.BETSLIP };

/** The sheet shows the promotions of its opening: whoever takes one of them still sees the others. */
export function usePromosModal(promotions: readonly PromotionRecord[], location: typeof inMarkets | typeof inBetslip) {
  const { analytics } = useDependencies();
  const [shownCodes, setShownCodes] = useState<readonly string[]>();

  function log(event: typeof EventNames.PROMOS_MODAL_OPENED | typeof EventNames.PROMOS_MODAL_CLOSED) {
    const [promotion] = promotions;
    analytics.log(event, {
      eventCategory: EventCategories.PROMOS,
      eventLabel: 'Promotions',
      promoId: promotion?.promoCode,
      promoName: promotion?.name,
      ...location,
    });
  }
  function open() {
    setShownCodes(promotions.map(({ promoCode }) => promoCode));
    log(EventNames.PROMOS_MODAL_OPENED);
  }
  function forget() {
    setShownCodes(undefined);
    log(EventNames.PROMOS_MODAL_CLOSED);
  }
  const modal = shownCodes && <PromosModal promoCodes={shownCodes} {...location} onClosed={forget} />;
  return { open, modal };
}
