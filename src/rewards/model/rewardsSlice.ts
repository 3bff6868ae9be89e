import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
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

/** They couldn't be had so far; they are still asked for. */
const failedState: RewardsState = { ...initialState };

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
    /** What is known stays. */
    rewardsFailed: (state) => (original(state) === initialState ? failedState : undefined),
    /** The customer doesn't want to wait for the next try. */
    rewardsWanted: (state) => (original(state) === failedState ? initialState : undefined),
  },
});

export const rewardsActions = rewardsSlice.actions;
export const rewardsReducer = rewardsSlice.reducer;

/** Nobody knows yet what the customer holds. */
export const areRewardsPending = ({ rewards }: { rewards: RewardsState }) =>
  rewards === initialState || rewards === failedState;
export const haveRewardsFailed = ({ rewards }: { rewards: RewardsState }) => rewards === failedState;
