import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { PromoCarousel } from './PromoCarousel';
import { PromoCarouselV2 } from './PromoCarouselV2';

const HOME_CONTAINER = 'SPORTSBOOK_CAROUSEL';

/** The offers of the home page or, with its id, of a sport. */
export function PagePromotions({ eventTypeId }: { eventTypeId?: number | string }) {
  const hasPlacements = useFeatureFlag(Flag.VESKO_ENABLE_USE_PROMOTIONS_V2);
  if (eventTypeId !== undefined) return <PromoCarousel containerIds={[`${HOME_CONTAINER}_${eventTypeId}`]} />;
  if (!hasPlacements) return <PromoCarousel containerIds={[HOME_CONTAINER]} />;
  return <PromoCarouselV2 placement="homePageCarousel" context="homePage" />;
}
