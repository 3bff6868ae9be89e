/*
 * Builds a selector that gathers what a bet touches (markets, events, competitions, in-play
 * states) and asks the promotion selector which promotions fit. Both steps remember their last
 * input, so a selector must be kept between calls and not shared by bets.
 */
import { createSelector } from '@reduxjs/toolkit';
import { createSelectRelevantSelectionPromotions, PromotionBetType } from '#/rewards/model/promotionSelectors';
import { getMarkets } from '#/store/content/marketSelectors';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { getBetFromBetKey } from '../model/selectors/betLookup';

/**
 * Kinds without an entry count as PARLAY.
 */
const promotionTypes: { [Kind in BetStateId]?: PromotionBetType } = {
  [BetStateId.SINGLE]: PromotionBetType.SINGLE,
  [BetStateId.SAME_GAME]: PromotionBetType.SAME_GAME_PARLAY,
  [BetStateId.SAME_GAME_MULTIPLE]: PromotionBetType.SAME_GAME_PARLAY,
};
/**
 * For flatMap: a missing id adds nothing to the list.
 */
const listOf = (id: number | undefined) => (id === undefined ? [] : [id]);

/** The codes of the promotions that apply to a bet of the betslip. A cell makes its own selector. */
export function createSelectBetPromotions(betKey: BetKey) {
  const selectPromotions = createSelectRelevantSelectionPromotions();
  const type = promotionTypes[betKey.id] ?? PromotionBetType.PARLAY;
  const getContext = createSelector(
    (state: RootState) => getBetFromBetKey(betKey)(state)?.legs,
    getMarkets,
    (legs = [], markets) => {
      // Legs whose market isn't in the store are left out. The default [] is applied here, after
      // the inputs are compared, so a missing bet doesn't cause a new computation on each call.
      const known = legs.flatMap(({ marketId }) => markets[marketId] ?? []);
      return {
        // A single's promotion can be known before its market is.
        marketIds: (type === PromotionBetType.SINGLE ? legs : known).map(({ marketId }) => marketId),
        eventIds: known.flatMap(({ eventId }) => listOf(eventId)),
        competitionIds: known.flatMap(({ competitionId }) => listOf(competitionId)),
        marketInPlayStatuses: known.map(({ inPlay }) => inPlay),
        type,
      };
    },
  );
  return (state: RootState) => selectPromotions(state, getContext(state));
}
