import { createSelector } from '@reduxjs/toolkit';
import { RunnerFailureCode } from '#/services/documents/betting';
import { getRunnerId } from '#/store/core/getRunnerId';
import { findTeaserFailure } from '../../model/bets/teaserGroups';
import type { BetslipState, TeaserGroup } from '../../model/betslipTypes';
import { getRequestingBets, getSingles } from '../../model/selectors/betslipSelectors';
import { getTeaserBets } from '../../model/selectors/teaserSelectors';

export interface TeaserError {
  message: string;
  /** Nothing that the customer ticks changes it. */
  isFinal: boolean;
}

/** Why the selections of a group make no teaser. An awaited price may bring one. */
export function teaserErrorGenerator(
  group: TeaserGroup,
  singles: BetslipState['selections'],
  isPricing: boolean,
): TeaserError | undefined {
  const { displayLegs, teaserBet } = group;
  const failure = findTeaserFailure(group);
  const copy = QVLocalisedString('betSlipContainer.teasers.errors');
  if (failure === RunnerFailureCode.INVALID_TEASER_COMBINATION) {
    return { message: copy.sameEventConflict, isFinal: false };
  }
  if (failure === RunnerFailureCode.TEASER_PRICE_NOT_AVAILABLE) {
    return { message: copy.maxNumberOfSelections, isFinal: true };
  }
  const ticked = displayLegs.filter((leg) => singles[getRunnerId(leg)]?.includeInTeaser);
  const hasTooFewLegs = !isPricing && (teaserBet?.bet.legs.length ?? 0) < 2;
  return ticked.length < 2 || hasTooFewLegs ? { message: copy.notEnoughSelections, isFinal: false } : undefined;
}

/** The fields of a betslip's only teaser stay in sight, above the button. */
export const getShowPinnedTeaserInputs = createSelector(
  getTeaserBets,
  getSingles,
  getRequestingBets,
  ([group, ...others], singles, isPricing) =>
    group !== undefined && others.length === 0 && !teaserErrorGenerator(group, singles, isPricing),
);
