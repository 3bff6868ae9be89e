import { createSlice } from '@reduxjs/toolkit';
import { ofSession } from '#/store/core/ofSession';

/** Bets that the device follows as live activities. */
export const INITIAL_BET_TRACKING_STATE: { subscribedBetIds: string[] } = { subscribedBetIds: [] };

const betTrackingSlice = createSlice({ name: 'betTracking', initialState: INITIAL_BET_TRACKING_STATE, reducers: {} });

export const betTrackingReducer = ofSession(betTrackingSlice.reducer);
