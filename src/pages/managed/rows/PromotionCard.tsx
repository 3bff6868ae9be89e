import { useEffect, useEffectEvent, useState } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { QuickLinkPicture } from '#/navigation/quickLinks/QuickLinkPicture';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { useStateSelector } from '#/store/useStateSelector';
import { createGetPromotionDetails, getCmsCard } from './promotionDetails';

function usePromotionalCardAnalytics(bannerId: string, isShown: boolean) {
  const { analytics } = useDependencies();
  const eventLabel = useStateSelector((state) => getCmsCard(state, bannerId)?.title ?? '');
  const log = (event: EventName) =>
    analytics.log(event, {
      eventCategory: EventCategories.BANNER,
      eventLabel,
      module: `${eventLabel} card`,
      // A card of this kind has one promotion.
      position: 1,
      bannerId,
      promoName: undefined,
      promoId: undefined,
    });
  const logView = useEffectEvent(() => log(EventNames.BANNER_VIEWED));
  // A list that recycles its rows shows the next card here.
  useEffect(() => {
    if (isShown) logView();
  }, [bannerId, isShown]);
  return log;
}

interface PromotionCardProps {
  cardId: string;
}

/** The banner of a promotion. */
export function PromotionCard({ cardId }: PromotionCardProps) {
  const [getDetails] = useState(createGetPromotionDetails);
  const details = useStateSelector((state) => getDetails(state, cardId));
  const quickLink = useQuickLinkCreator(details?.link);
  const log = usePromotionalCardAnalytics(cardId, Boolean(details?.backgroundImageURL));
  if (!details?.backgroundImageURL) return null;
  return (
    <QuickLinkPicture
      quickLink={quickLink}
      source={{ kind: SelectionSourceKinds.PROMO, ...details.source }}
      analyticsHandler={() => log(EventNames.BANNER_LINK_CLICKED)}
      src={details.backgroundImageURL}
      label={details.title}
    />
  );
}
