import type { PayloadAction } from '@reduxjs/toolkit';
import type { ObpBetKey } from '../bets/betIds';
import { getOfBet } from '../bets/byBet';
import { type AmountChange, decideAmount } from './betDecision';
import { decide } from './decisions';
import type { ObpState } from '../obpState';

export const entryReducers = {
  changeBetFieldByUser(state: ObpState, { payload }: PayloadAction<AmountChange & { betKey: ObpBetKey }>) {
    const { betKey, ...change } = payload;
    const bet = getOfBet(state.betCombinations[betKey.storeKey], betKey);
    decide(state, betKey, (decision) => decideAmount(decision, change, bet));
  },
};
