import { createSelector } from '@reduxjs/toolkit';
import type { ContentPromotion } from '#/services/documents/records/linkRecords';
import type { LayoutCard } from '#/services/documents/records/cardRecords';
import type { LinkDetails } from '#/store/static/linkTypes';
import type { RootState } from '#/store/storeTypes';

export const getCmsCard = ({ cache }: RootState, cardId: string) =>
  cache.cmsContent.cards[cardId] as LayoutCard | undefined;

/** What a promotion's banner shows, and where it leads; nothing for a card without one. One for each banner. */
export const createGetPromotionDetails = () =>
  createSelector(
    getCmsCard,
    ({ cache }: RootState) => cache.cmsContent.promotions as Readonly<Record<string, ContentPromotion | undefined>>,
    ({ cache }: RootState) => cache.cmsContent.links as Readonly<Record<string, LinkDetails | undefined>>,
    (card, promotions, links) => {
      const [first] = card?.promotions ?? [];
      if (!card || !first) return null;
      const { backgroundImageURL, contentLink } = promotions[first.id] ?? {};
      const linkId = contentLink || card.link;
      const link = linkId ? links[linkId] : undefined;
      return { title: card.title ?? '', backgroundImageURL, link, source: { promoId: first.id, linkId } };
    },
  );
