import { createSlice } from '@reduxjs/toolkit';

/** Live statistics by event. */
export const INITIAL_LIVE_STATS_STATE: Record<string, unknown> = {};

const liveStatsSlice = createSlice({ name: 'liveStats', initialState: INITIAL_LIVE_STATS_STATE, reducers: {} });

export const liveStatsReducer = liveStatsSlice.reducer;
