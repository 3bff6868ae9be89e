import { dequal } from 'dequal';
import { FoldedSection } from '#/content-components/headers/FoldedSection';
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionIdsForContainer } from '../../model/promotionSelectors';
import { useGetPromotions } from '../feed/useGetPromotions';
import { usePromotionSwitches } from '../feed/usePromotionSwitches';
import { PromoCarouselList } from './PromoCarouselList';

interface PromoCarouselProps {
  containerIds: readonly string[];
  /** The offers are a press on this title away. */
  foldedTitle?: string;
}

/** The offers of named containers. */
export function PromoCarousel({ containerIds, foldedTitle }: PromoCarouselProps) {
  const { isQvProEnabled, generosityGamesEnabled } = usePromotionSwitches();
  const { requestCount, isErrored } = useGetPromotions(containerIds, isQvProEnabled, generosityGamesEnabled);
  const promoCodes = useStateSelector(
    (state) => [...new Set(containerIds.flatMap((containerId) => selectPromotionIdsForContainer(state, containerId)))],
    dequal,
  );
  const isLoading = requestCount === 0 && !isErrored;
  const list = (
    <PromoCarouselList
      promoCodes={promoCodes}
      module={containerIds[0] ?? 'sportsbook_carousel'}
      isLoading={isLoading}
    />
  );
  if (!foldedTitle) return list;
  return (isLoading || promoCodes.length > 0) && <FoldedSection title={foldedTitle}>{list}</FoldedSection>;
}
