import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { CardType } from '#/services/documents/content';
import type { LinkDetails } from '../static/linkTypes';
import type { RootState } from '../storeTypes';

export { CardType };

export interface CardRecord {
  id: number | string;
  type?: CardType;
  competitionIds?: number[];
  promotions?: { id: number | string }[];
  title?: string;
  /** The id of the link that it opens. */
  link?: number | string;
}

type Cards = Readonly<Record<string, CardRecord | undefined>>;
const selectCards = (state: RootState) => state.cache.cmsContent.cards as Cards;

export const createGetLinkDetails = () =>
  createSelector(
    (state: RootState) => state.cache.cmsContent.links as Readonly<Record<string, LinkDetails | undefined>>,
    (_state: RootState, props: { linkId?: number | string }) => props.linkId,
    (links, linkId) => (linkId ? links[linkId] : undefined),
  );

export function getCouponTitle(state: RootState, couponId: number | string): string {
  const coupon = state.cache.cmsContent.coupons[couponId] as { title?: string } | undefined;
  return coupon?.title || '';
}

const noCompetitions: readonly number[] = [];
/** The competitions whose games the card shows. */
export const getCardCompetitions = (state: RootState, cardId: number | string): readonly number[] =>
  selectCards(state)[cardId]?.competitionIds ?? noCompetitions;

/** The same promotion gives the same selector. */
export const createGetCardByPromotionId = weakMapMemoize((promotionId: number | string) =>
  createSelector(selectCards, (cards) =>
    Object.values(cards).find(
      (card) =>
        // Some services write ids as texts.
        card?.type === CardType.PROMOTION && card.promotions?.some(({ id }) => String(id) === String(promotionId)),
    ),
  ),
);
