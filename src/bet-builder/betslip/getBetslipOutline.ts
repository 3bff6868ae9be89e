import { createSelector } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type { RootState } from '#/store/storeTypes';
import { type BetCombination, BetId, getBetIdFromBet, getBetIdOfChoices } from '../model/bets/betIds';
import { getBetTypesFromCombinationMap } from '../model/bets/byBet';
import {
  getCombinationMap,
  getIsSelectionQuoted,
  getMainBetCombination,
  getSelectedRecords,
  getUnavailableChoices,
  getUncombinableChoices,
} from '../model/selectors/betslipSelectors';
import { getIsAnySelectionInError } from '../model/selectors/mainBetSelectors';

/** Selections of one game that are one bet, or one part of the bet on all games. */
export interface SameGameLegs {
  eventId: string;
  choiceIds: string[];
}

/** Where each selection stands on the betslip, by choice id. Prices and amounts are the rows' own. */
export interface BetslipOutline {
  /** What can be bet on, game by game where games have several selections. */
  parlays: SameGameLegs[];
  others: string[];
  /** They exclude each other. */
  uncombinable: string[];
  /** Nobody can bet on them at the moment. */
  unavailable: string[];
  /** Bets that can be placed beside the one on everything. */
  ownParlays: SameGameLegs[];
  straights: string[];
}

const getUsableChoices = createSelector([getSelectedRecords, getUnavailableChoices], (selected, unavailable) =>
  selected.filter((choice) => !unavailable.includes(choice)),
);

/** The bet on everything, which stands at the foot of the betslip. Selections that exclude each other have none. */
export const getBetOnAll = createSelector(
  [getMainBetCombination, getUsableChoices],
  (mainBet, usable): BetCombination | undefined => {
    if (!mainBet || usable.length === 0) return undefined;
    const takes = ({ id }: Choice) => mainBet.choiceCombinations.some(({ choiceId }) => choiceId === id);
    return getBetIdFromBet(mainBet) === BetId.OBP_PARLAY || usable.every(takes) ? mainBet : undefined;
  },
);

/** The kind of bet that all selections would make, whether it can be had or not; none without a usable selection. */
export const getPreferredBetCombination = createSelector([getUsableChoices], getBetIdOfChoices);

/** There is no price for all selections together, though nothing is wrong with them. */
export const getIsUnpriced = (state: RootState): boolean => {
  if (!isLoggedIn(state) || getIsAnySelectionInError(state)) return false;
  return getIsSelectionQuoted(state) ? getBetOnAll(state) === undefined : state.obp.betslip.hasQuoteFailed;
};

/**
 * The bets are those of the last quote, the selections those of now: one that the customer has removed is gone at once,
 * and stays gone if no new quote can be had.
 */
export const getBetslipOutline = createSelector(
  [
    getUsableChoices,
    getUncombinableChoices,
    getUnavailableChoices,
    getCombinationMap,
    getBetOnAll,
    getIsSelectionQuoted,
  ],
  (usableChoices, uncombinable, unavailable, combinations, betOnAll, isQuoted): BetslipOutline => {
    const { sameGameParlay = {}, singles } = getBetTypesFromCombinationMap(combinations);
    const idsOf = (choices: readonly Choice[]) => choices.map(({ id }) => id);
    const usable = idsOf(usableChoices);
    const combinable = usable.filter((id) => !uncombinable.some((choice) => choice.id === id));

    const parlays = Object.entries(sameGameParlay)
      .map(([eventId, { choiceCombinations }]) => ({
        eventId,
        choiceIds: combinable.filter((id) => choiceCombinations.some(({ choiceId }) => choiceId === id)),
      }))
      .filter(({ choiceIds }) => choiceIds.length > 1);
    // Before the first quote, which needs a log-in, only one of several selections may be known as a bet.
    const hasStraights = isQuoted || usable.every((id) => singles[id]);
    const grouped = parlays.flatMap(({ choiceIds }) => choiceIds);
    return {
      parlays,
      others: combinable.filter((id) => !grouped.includes(id)),
      uncombinable: idsOf(uncombinable),
      unavailable: idsOf(unavailable),
      ownParlays: parlays.filter(({ eventId }) => sameGameParlay[eventId] !== betOnAll),
      straights: usable.filter((id) => hasStraights && singles[id] && singles[id] !== betOnAll),
    };
  },
  { memoizeOptions: { resultEqualityCheck: dequal } },
);

/** The bets that the betslip has a place for. Until all selections have a price, some of the former ones have none. */
export const getShownBets = createSelector(
  [getBetslipOutline, getBetOnAll, getCombinationMap],
  ({ ownParlays, straights }, betOnAll, combinations): (BetCombination | undefined)[] => {
    const { sameGameParlay = {}, singles } = getBetTypesFromCombinationMap(combinations);
    return [
      betOnAll,
      ...ownParlays.map(({ eventId }) => sameGameParlay[eventId]),
      ...straights.map((id) => singles[id]),
    ];
  },
);
