import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Reward } from './rewardKinds';

export interface RewardsState {
  rewardTokens: Record<string, Reward>;
  rewardTypes: Partial<Record<string, { ids: number[]; numberOfRewardTokens: number; totalCashAmount?: number }>>;
  rewardRestrictionMappings: Record<'eventTypes' | 'events' | 'competitions' | 'markets', Record<string, number[]>>;
  adaptiveTokenGroups?: { numberOfTokens: number; groupTitle: string; iconUrl: string }[];
}

const initialState: RewardsState = {
  rewardTokens: {},
  rewardTypes: {},
  rewardRestrictionMappings: { eventTypes: {}, events: {}, competitions: {}, markets: {} },
};

/** Named like the wallets' slice; their actions differ. */
const rewardsSlice = createSlice({
  name: 'wallets',
  initialState,
  reducers: {
    setRewards: (_state, { payload }: PayloadAction<Partial<RewardsState>>) => ({
      rewardTokens: payload.rewardTokens ?? initialState.rewardTokens,
      rewardTypes: payload.rewardTypes ?? initialState.rewardTypes,
      rewardRestrictionMappings: { ...initialState.rewardRestrictionMappings, ...payload.rewardRestrictionMappings },
      adaptiveTokenGroups: payload.adaptiveTokenGroups,
    }),
  },
});

export const rewardsActions = rewardsSlice.actions;
export const rewardsReducer = rewardsSlice.reducer;

/** Nobody knows yet what the customer holds. */
export const areRewardsPending = (state: { rewards: RewardsState }) => state.rewards === initialState;
