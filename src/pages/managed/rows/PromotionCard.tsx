import { useEffect, useEffectEvent, useState } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Image } from '#/design-system/sportsbook/images/Image';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { useStateSelector } from '#/store/useStateSelector';
import { createGetPromotionDetails, getCmsCard } from './promotionDetails';

export const PromotionImageStyles = { height: 146, width: '100%' } as const;

function usePromotionalCardAnalytics(bannerId: string, position: number) {
  const { analytics } = useDependencies();
  const eventLabel = useStateSelector((state) => getCmsCard(state, bannerId)?.title ?? '');
  const log = (event: EventName) =>
    analytics.log(event, {
      eventCategory: EventCategories.BANNER,
      eventLabel,
      module: `${eventLabel} card`,
      position,
      bannerId,
      promoName: undefined,
      promoId: undefined,
    });
  const logView = useEffectEvent(() => log(EventNames.BANNER_VIEWED));
  // A list that recycles its rows shows the next card here.
  useEffect(() => logView(), [bannerId]);
  return log;
}

interface PromotionCardProps {
  cardId: string;
  position?: number;
  imageStyle?: { height: number; width: number | `${number}%` };
}

/** The banner of a promotion. */
export function PromotionCard({ cardId, position = 1, imageStyle = PromotionImageStyles }: PromotionCardProps) {
  const [getDetails] = useState(createGetPromotionDetails);
  const details = useStateSelector((state) => getDetails(state, cardId));
  const quickLink = useQuickLinkCreator(details?.link);
  const log = usePromotionalCardAnalytics(cardId, position);
  if (!details?.backgroundImageURL) return null;
  return (
    <QuickLink
      quickLink={quickLink}
      analyticsHandler={() => log(EventNames.BANNER_LINK_CLICKED)}
      height={imageStyle.height}
      width={imageStyle.width}
      accessibilityLabel={details.title}
    >
      <Image
        src={details.backgroundImageURL}
        resizeMode="cover"
        style={imageStyle}
        accessibilityLabel={details.title}
      />
    </QuickLink>
  );
}
