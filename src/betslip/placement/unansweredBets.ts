import type { RootState } from '#/store/storeTypes';
import type { BetDefinitionsGenerator } from './betDefinitions';
import { nameBet } from './keepSeenBets';

/** One of these bets was sent before, perhaps for another stake, and may well be placed. */
export function isAnyBetUnanswered(state: RootState, getBetDefinitions: BetDefinitionsGenerator): boolean {
  const unanswered = Object.values(state.betslip.unansweredBets).flat();
  return (
    unanswered.length > 0 && getBetDefinitions(state).betDefinitions.some((bet) => unanswered.includes(nameBet(bet)))
  );
}
