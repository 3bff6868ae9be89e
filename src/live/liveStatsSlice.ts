import { createSlice } from '@reduxjs/toolkit';

export const INITIAL_TOP_LEVEL_LIVE_STATS_STATE: Record<string, unknown> = {};

const topLevelLiveStatsSlice = createSlice({
  name: 'liveStatsTopLevel',
  initialState: INITIAL_TOP_LEVEL_LIVE_STATS_STATE,
  reducers: {},
});

export const topLevelLiveStatsReducer = topLevelLiveStatsSlice.reducer;
