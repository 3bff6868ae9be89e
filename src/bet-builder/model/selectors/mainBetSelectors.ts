import type { RootState } from '#/store/storeTypes';
import {
  getBetStateKeyFromBetCombination,
  getChoiceFailures,
  getEntryValueFromBetKey,
  getIsAnySelectedChoicesSuspended,
  getMainBetCombination,
} from './betslipSelectors';

// The bet of all selections together: the fast bet is about no other.

export const getBetStateKeyForMainBet = (state: RootState) =>
  getBetStateKeyFromBetCombination(state, getMainBetCombination(state));

export const getEntryValueForMainBet = (state: RootState) =>
  getEntryValueFromBetKey(state, getBetStateKeyForMainBet(state));

/** Some selection is in none of the bets, or stops them all. */
export const getIsAnySelectionInError = (state: RootState): boolean =>
  getChoiceFailures(state).length > 0 || getIsAnySelectedChoicesSuspended(state);
