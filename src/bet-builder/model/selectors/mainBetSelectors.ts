import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';
import {
  getBetStateKeyFromBetCombination,
  getChoiceFailures,
  getEntryValueFromBetKey,
  getIsAnySelectedChoicesSuspended,
  getMainBetCombination,
} from './betslipSelectors';
import { getIsAnyRewardAppliedToBetKeyImpl } from './rewardSelectors';

// The bet of all selections together: the fast bet is about no other.

export const getBetStateKeyForMainBet = (state: RootState) =>
  getBetStateKeyFromBetCombination(state, getMainBetCombination(state));

export const getEntryValueForMainBet = (state: RootState) =>
  getEntryValueFromBetKey(state, getBetStateKeyForMainBet(state));

export const getIsBonusBetAppliedToMainBet = createSelector(
  [getBetStateKeyForMainBet, ({ obp }: RootState) => obp.betCombinations, ({ obp }: RootState) => obp.rewards],
  (betKey, betCombinations, rewards) =>
    betKey !== undefined && getIsAnyRewardAppliedToBetKeyImpl('BONUS_BET', betKey, true, betCombinations, rewards),
);

/** Some selection is in none of the bets, or stops them all. */
export const getIsAnySelectionInError = (state: RootState): boolean =>
  getChoiceFailures(state).length > 0 || getIsAnySelectedChoicesSuspended(state);
