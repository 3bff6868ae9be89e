import type { PayloadAction } from '@reduxjs/toolkit';
import type { BetKey } from '#/store/maths/betInput';
import type { BetslipState } from '../betslipTypes';
import { resolveEntry } from '../entries/betEntries';
import { type AmountChange, type BetDecision, decideAmount, decideReward, type RewardToggle } from './betDecision';
import { decide, freeReward } from './decisions';

export const decisionReducers = {
  changeBetFieldByUser: (state: BetslipState, { payload }: PayloadAction<AmountChange & { betKey: BetKey }>) => {
    const { betKey } = payload;
    const { numLines = 1 } = resolveEntry(state, betKey) ?? {};
    decide(state, betKey, (decision) => decideAmount(decision, payload, numLines));
  },
  toggleReward: (state: BetslipState, { payload }: PayloadAction<RewardToggle & { betKey: BetKey }>) => {
    const bet = resolveEntry(state, payload.betKey);
    if (!bet) return;
    freeReward(state, payload.betKey, payload.rewardId);
    decide(state, payload.betKey, (decision) => decideReward(decision, payload, bet));
  },
  /** The customer leaves a bet's rewards with what they have tried there. */
  keepDecision: (
    state: BetslipState,
    { payload }: PayloadAction<{ betKey: BetKey; decision: BetDecision | undefined }>,
  ) => {
    const { betKey, decision } = payload;
    if (decision?.reward) freeReward(state, betKey, decision.reward.id);
    decide(state, betKey, () => decision);
  },
};
