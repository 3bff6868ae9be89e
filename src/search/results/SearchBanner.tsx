import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { QuickLinkPicture } from '#/navigation/quickLinks/QuickLinkPicture';
import type { ContentPromotion } from '#/services/documents/records/linkRecords';
import { createGetCardByPromotionId, createGetLinkDetails } from '#/store/content/cardSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useSearchDataLayer } from '../analytics/useSearchDataLayer';
import { AnalyticsSearchTypes } from '../model/searchConstants';

/** The promotion that an answer names, as far as the app knows its banner from another page. */
function useSearchPromotion(promotionId: number | string = '') {
  const [getLinkDetails] = useState(createGetLinkDetails);
  const card = useStateSelector(createGetCardByPromotionId(promotionId));
  const promotion = useStateSelector(
    ({ cache }): ContentPromotion | undefined => cache.cmsContent.promotions[promotionId],
  );
  const linkId = typeof card?.link === 'number' ? card.link : undefined;
  const quickLink = useQuickLinkCreator(useStateSelector((state) => getLinkDetails(state, { linkId })));
  const { title } = card ?? {};
  const { backgroundImageURL } = promotion ?? {};
  if (!title || !backgroundImageURL || !quickLink) return undefined;
  const label = QVLocalisedString('search.promotions.cmsPromotion.accessibilityLabel', {
    promotionTitle: title,
    quickLinkTitle: quickLink.details.title ?? '',
  });
  const source = { kind: SelectionSourceKinds.PROMO, promoId: promotionId, linkId };
  return { id: String(promotionId), title, quickLink, source, src: backgroundImageURL, label };
}

/** Over the results of the whole sportsbook: what the service recommends with them, or a promotion. */
export function SearchBanner() {
  const { analytics } = useDependencies();
  const response = useStateSelector((state) => state.cache.search.response);
  const { image, accessibilityLabel, link } = response?.banners[0] ?? {};
  const quickLink = useQuickLinkCreator(link);
  const promotion = useSearchPromotion(response?.promotions.cmsPromotionId);
  const log = useSearchDataLayer(analytics, response);
  if (!useFeatureFlag(Flag.SOLVA_SEARCH_BANNER)) return null;
  if (quickLink && image && accessibilityLabel) {
    return <QuickLinkPicture quickLink={quickLink} src={image} label={accessibilityLabel} />;
  }
  if (!promotion) return null;
  const { id, title, ...picture } = promotion;
  const report = () => log.searchPromotionBannerClicked(id, AnalyticsSearchTypes.SEARCH, title);
  return <QuickLinkPicture {...picture} analyticsHandler={report} />;
}
