import { createSelector } from '@reduxjs/toolkit';
import { createSelectRelevantSelectionPromotions, PromotionBetType } from '#/rewards/model/promotionSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';

const listOf = (id: number | undefined) => (id === undefined ? [] : [id]);

/** The codes of the promotions that apply to a single bet on a market. */
export function createSelectSinglePromotions() {
  const selectPromotions = createSelectRelevantSelectionPromotions();
  const getContext = createSelector(
    (_state: RootState, marketId: string) => marketId,
    (state: RootState, marketId: string) => getMarket(state, marketId),
    (marketId, market) => ({
      marketIds: [marketId],
      eventIds: listOf(market?.eventId),
      competitionIds: listOf(market?.competitionId),
      marketInPlayStatuses: market ? [market.inPlay] : [],
      type: PromotionBetType.SINGLE,
    }),
  );
  return (state: RootState, marketId: string) => selectPromotions(state, getContext(state, marketId));
}
