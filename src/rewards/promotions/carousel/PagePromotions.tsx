import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { PromoCarousel } from './PromoCarousel';
import { PromoCarouselV2 } from './PromoCarouselV2';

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
}

/** The offers of the home page, or of the page that is named. Most have some: the place is kept until that is known. */
export function PagePromotions({ eventTypeId, customPageId, foldedTitle }: PagePromotionsProps) {
  const hasPlacements = useFeatureFlag(Flag.VESKO_ENABLE_USE_PROMOTIONS_V2);
  if (eventTypeId === undefined && hasPlacements) {
    const page = customPageId === undefined ? { context: 'homePage' } : { context: 'customPage', customPageId };
    return <PromoCarouselV2 {...page} placement={`${customPageId ?? ''}${placements[page.context]}`} />;
  }
  const place = eventTypeId ?? customPageId?.toUpperCase().replaceAll('-', '_');
  const containerId = place === undefined ? HOME_CONTAINER : `${HOME_CONTAINER}_${place}`;
  return <PromoCarousel containerIds={[containerId]} foldedTitle={foldedTitle} />;
}
