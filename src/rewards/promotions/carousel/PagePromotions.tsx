import { dequal } from 'dequal';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { FoldedSection } from '#/content-components/headers/FoldedSection';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionIdsForContainer, selectPromotionIdsForPlacement } from '../../model/promotionSelectors';
import { useGetPromotions } from '../feed/useGetPromotions';
import { type PromotionsPage, useGetPromotionsV2 } from '../feed/useGetPromotionsV2';
import { usePromotionSwitches } from '../feed/usePromotionSwitches';
import { PromoCarouselList } from './PromoCarouselList';

interface PromoCarouselProps {
  containerIds: readonly string[];
  /** The offers are a press on this title away. */
  foldedTitle?: string;
  /** Of the offers below that title. */
  foldedGround?: BackgroundColor;
}

/** The offers of named containers. */
function PromoCarousel({ containerIds, foldedTitle, foldedGround }: PromoCarouselProps) {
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
  return (
    (isLoading || promoCodes.length > 0) && (
      <FoldedSection title={foldedTitle}>
        <Box backgroundColor={foldedGround}>{list}</Box>
      </FoldedSection>
    )
  );
}

/** The offers that a page has in one of its places. */
export function PromoCarouselV2({ placement, ...page }: PromotionsPage & { placement: string }) {
  const { requestCount, isErrored } = useGetPromotionsV2(page);
  const promoCodes = useStateSelector((state) => selectPromotionIdsForPlacement(state, placement));
  return <PromoCarouselList promoCodes={promoCodes} module={placement} isLoading={requestCount === 0 && !isErrored} />;
}

const HOME_CONTAINER = 'SPORTSBOOK_CAROUSEL';
/** The place on each kind of page. */
const placements: Readonly<Record<string, string>> = { homePage: 'homePageCarousel', customPage: 'CustomPageCarousel' };

interface PagePromotionsProps {
  /** Of a sport's page. */
  eventTypeId?: number | string;
  /** Of a page that editors have put together. */
  customPageId?: string;
  /** The offers are a press on this title away. */
  foldedTitle?: string;
  /** Of the offers below that title. */
  foldedGround?: BackgroundColor;
}

/** The offers of the home page, or of the page that is named. Most have some: the place is kept until that is known. */
export function PagePromotions({ eventTypeId, customPageId, ...folded }: PagePromotionsProps) {
  const hasPlacements = useFeatureFlag(Flag.VESKO_ENABLE_USE_PROMOTIONS_V2);
  if (eventTypeId === undefined && hasPlacements) {
    const page = customPageId === undefined ? { context: 'homePage' } : { context: 'customPage', customPageId };
    return <PromoCarouselV2 {...page} placement={`${customPageId ?? ''}${placements[page.context]}`} />;
  }
  const place = eventTypeId ?? customPageId?.toUpperCase().replaceAll('-', '_');
  const containerId = place === undefined ? HOME_CONTAINER : `${HOME_CONTAINER}_${place}`;
  return <PromoCarousel containerIds={[containerId]} {...folded} />;
}
