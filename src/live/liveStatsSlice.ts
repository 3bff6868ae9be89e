/*
 * Declares the state shape of live statistics and a `liveStatsTopLevel` slice of it, which has no
 * reducers and so keeps its initial value.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { LiveStatsRecord } from '#/services/statistics/liveStatsDocument';

/** Live scores and statistics by event id. */
export interface LiveStatsState {
  records: Record<string, LiveStatsRecord>;
  enabled: boolean;
}

export const INITIAL_LIVE_STATS_DATA_TOP: LiveStatsState = { records: {}, enabled: true };

const topLevelLiveStatsSlice = createSlice({
  name: 'liveStatsTopLevel',
  initialState: INITIAL_LIVE_STATS_DATA_TOP,
  reducers: {},
});

export const topLevelLiveStatsReducer = topLevelLiveStatsSlice.reducer;
