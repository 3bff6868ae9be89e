import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionIdsForPlacement } from '../../model/promotionSelectors';
import { type PromotionsPage, useGetPromotionsV2 } from '../feed/useGetPromotionsV2';
import { PromoCarouselList } from './PromoCarouselList';

/** The offers that a page has in one of its places. */
export function PromoCarouselV2({ placement, ...page }: PromotionsPage & { placement: string }) {
  const { requestCount, isErrored } = useGetPromotionsV2(page);
  const promoCodes = useStateSelector((state) => selectPromotionIdsForPlacement(state, placement));
  return <PromoCarouselList promoCodes={promoCodes} module={placement} isLoading={requestCount === 0 && !isErrored} />;
}
