/*
 * Answers from the store which combined bets the betslip has to show, for the sections to build
 * their rows on.
 */
import type { RootState } from '#/store/storeTypes';
import type { BetLeg } from '../../model/betslipTypes';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';
import { hasSGPError, hasSGPMultiplesErrorV2 } from '../../model/selectors/sgpSelectors';

// Which bets on several selections the betslip shows.
export const getShowRoundRobin = ({ betslip }: RootState) => betslip.roundRobin.isEligible === true;
export const getShowTeaser = ({ betslip }: RootState) => betslip.teaser.isEligible === true;
/**
 * Exactly one same game parlay opens this container; with two it stays away unless there is an
 * error to show.
 */
export const getShowSGPContainer = (state: RootState) =>
  hasSGPError(state) || Object.keys(state.betslip.sameGameParlay).length === 1;
export const getShowSGPMultiples = (state: RootState) =>
  state.betslip.sameGameMultiples.betCombination !== undefined || hasSGPMultiplesErrorV2(state);

/**
 * Two or more selections without a priced parlay count as uncombinable.
 */
export const getHasUncombinableParlay = (state: RootState) =>
  getNumberOfSelectionsInBetslip(state) > 1 && state.betslip.parlay.betWithOdds === undefined;

/**
 * One shared empty array, so memoized selectors see the same input as long as there is no parlay.
 */
const noLegs: BetLeg[] = [];
export const getParlayBetWithOddsLegs = ({ betslip }: RootState): BetLeg[] =>
  betslip.parlay.betWithOdds?.bet.legs ?? noLegs;
