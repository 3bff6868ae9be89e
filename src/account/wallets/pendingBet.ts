import type { UnknownAction } from '@reduxjs/toolkit';
import { getAppPart } from '#/config/dependencies/appPart';
import type { RootState } from '#/store/storeTypes';

/** The bet that waits for funds, as the betslip knows it. */
export interface PendingBet {
  getMissingFunds(state: RootState, betNowSource: string, betKey?: unknown): number;
  /** The same for as long as the same bets would be placed, with the same wagers and rewards. */
  getWagersKey(state: RootState, betNowSource: string, betKey?: unknown): string;
  getBetsHaveChangesToAccept(state: RootState): boolean;
  hasAnyLineMoved(state: RootState, betNowSource: string, betKey?: unknown): boolean;
  getHasLostReward(state: RootState): boolean;
  placeBet(betNowSource: string, betKey: unknown, analytics: { isDepositReload: true }): UnknownAction;
}

/** What changed on the betslip while the customer added funds, and must be accepted before the bet is placed. */
export const BetslipChangesToAccept = {
  PRICE_CHANGE: 'PRICE_CHANGE',
  LINE_CHANGE: 'LINE_CHANGE',
  REWARD_LOST: 'REWARD_LOST',
  OTHER_BETS: 'OTHER_BETS',
} as const;
export type BetslipChangesToAccept = (typeof BetslipChangesToAccept)[keyof typeof BetslipChangesToAccept];

export const getPendingBet = () => getAppPart('pendingBet');

/** A customer who accepts lower odds still has to see a new line, and that a reward has ended. */
export function getBetslipChangesToAccept(
  state: RootState,
  betNowSource: string,
  betKey: unknown,
): BetslipChangesToAccept | undefined {
  const pendingBet = getPendingBet();
  if (pendingBet?.getHasLostReward(state)) return BetslipChangesToAccept.REWARD_LOST;
  if (!state.betslip.acceptLowerOdds && pendingBet?.getBetsHaveChangesToAccept(state)) {
    return BetslipChangesToAccept.PRICE_CHANGE;
  }
  return pendingBet?.hasAnyLineMoved(state, betNowSource, betKey) ? BetslipChangesToAccept.LINE_CHANGE : undefined;
}
