import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';

/** Bets that the device follows as live activities, in the order in which that began. */
export const INITIAL_BET_TRACKING_STATE: { subscribedBetIds: string[] } = { subscribedBetIds: [] };

const betTrackingSlice = createSlice({
  name: 'betTracking',
  initialState: INITIAL_BET_TRACKING_STATE,
  reducers: {
    setActiveBets(state, { payload }: PayloadAction<string[]>) {
      state.subscribedBetIds = [...new Set([...state.subscribedBetIds, ...payload])];
    },
    removeBet(state, { payload }: PayloadAction<string>) {
      state.subscribedBetIds = state.subscribedBetIds.filter((betId) => betId !== payload);
    },
  },
});

export const betTrackingActions = betTrackingSlice.actions;
export const betTrackingReducer = betTrackingSlice.reducer;

export const isBetTracked = ({ betTracking }: RootState, betId: string) => betTracking.subscribedBetIds.includes(betId);
