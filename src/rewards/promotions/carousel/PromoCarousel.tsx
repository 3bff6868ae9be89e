import { dequal } from 'dequal';
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionIdsForContainer } from '../../model/promotionSelectors';
import { useGetPromotions } from '../feed/useGetPromotions';
import { usePromotionSwitches } from '../feed/usePromotionSwitches';
import { PromoCarouselList } from './PromoCarouselList';

/** The offers of named containers. */
export function PromoCarousel({ containerIds }: { containerIds: readonly string[] }) {
  const { isQvProEnabled, generosityGamesEnabled } = usePromotionSwitches();
  const { requestCount, isErrored } = useGetPromotions(containerIds, isQvProEnabled, generosityGamesEnabled);
  const promoCodes = useStateSelector(
    (state) => [...new Set(containerIds.flatMap((containerId) => selectPromotionIdsForContainer(state, containerId)))],
    dequal,
  );
  return (
    <PromoCarouselList
      promoCodes={promoCodes}
      module={containerIds[0] ?? 'sportsbook_carousel'}
      isLoading={requestCount === 0 && !isErrored}
    />
  );
}
