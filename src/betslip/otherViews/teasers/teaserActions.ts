import { EventCategories, EventNames } from '#/analytics';
import type { AppThunk } from '#/store/storeTypes';
import { betslipActions } from '../../model/betslipSlice';
import { getTeaserBet } from '../../model/selectors/teaserSelectors';

export enum TeaserOffsetDirection {
  UP = 1,
  DOWN = -1,
}

/** Gives the lines of a teaser more points for a lower price, or fewer for a higher one. The wager stays. */
export const changeChosenOffsetThunk =
  ({ groupId, direction }: { groupId: number; direction: TeaserOffsetDirection }): AppThunk =>
  (dispatch, getState, { analytics }) => {
    const { offers = [], chosenOfferIndex } = getTeaserBet(getState(), groupId);
    const chosenOffer = chosenOfferIndex === undefined ? undefined : offers[chosenOfferIndex + direction];
    if (!chosenOffer) return;
    const event = direction === TeaserOffsetDirection.UP ? EventNames.INCREASED_SPREAD : EventNames.DECREASED_SPREAD;
    analytics.log(event, () => ({
      eventCategory: EventCategories.BET,
      eventLabel: chosenOffer.offset,
      module: 'betslip',
    }));
    dispatch(betslipActions.changeTeaserChosenOffset({ groupId, chosenOffer }));
  };

/** Takes a selection into its teaser, or out of it. */
export const toggleTeaserLeg =
  (marketSelectionId: string): AppThunk =>
  (dispatch, getState, { analytics }) => {
    const isTicked = getState().betslip.selections[marketSelectionId]?.includeInTeaser === true;
    analytics.log(isTicked ? EventNames.UNCHECKED_SELECTION : EventNames.CHECKED_SELECTION, () => ({
      eventCategory: EventCategories.BET,
      eventLabel: 'teasers',
      module: 'betslip',
    }));
    dispatch(betslipActions.toggleTeaserLeg(marketSelectionId));
  };
