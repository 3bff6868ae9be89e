import type { RootState } from '#/store/storeTypes';
import type { BetDefinitionsGenerator } from './betDefinitions';
import { nameBet } from './keepSeenBets';

/** One of these bets was sent before, perhaps for another stake, and may well be placed. */
export function isAnyNameUnanswered({ betslip }: RootState, getNames: () => readonly string[]): boolean {
  const unanswered = Object.values(betslip.unansweredBets).flat();
  return unanswered.length > 0 && getNames().some((name) => unanswered.includes(name));
}

export const isAnyBetUnanswered = (state: RootState, getBetDefinitions: BetDefinitionsGenerator): boolean =>
  isAnyNameUnanswered(state, () => getBetDefinitions(state).betDefinitions.map(nameBet));
