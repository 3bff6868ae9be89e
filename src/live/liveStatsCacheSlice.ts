/*
 * Sets up a `liveStats` slice that has no reducers, so its state stays at the initial value.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { LiveStatsState } from './liveStatsSlice';

export const INITIAL_LIVE_STATS_DATA: LiveStatsState = { records: {}, enabled: true };

const liveStatsSlice = createSlice({ name: 'liveStats', initialState: INITIAL_LIVE_STATS_DATA, reducers: {} });

export const liveStatsReducer = liveStatsSlice.reducer;
