import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SeasonData } from '#/services/documents/couponStats';
import type { RootState } from '#/store/storeTypes';

/** Events that have statistics beside their markets. */
const couponStatsSlice = createSlice({
  name: 'coupon_stats',
  initialState: { eventIds: [] as string[] },
  reducers: {
    statsEventIdsReceived(state, { payload }: PayloadAction<string[]>) {
      state.eventIds = payload;
    },
  },
});

/** Rankings printed beside the teams, by selection id or by competition id and selection id. */
export const INITIAL_SEASON_DATA: { rankings: Record<string, unknown> } = { rankings: {} };

const seasonDataSlice = createSlice({
  name: 'seasonData',
  initialState: INITIAL_SEASON_DATA,
  reducers: {
    receiveSeasonData: (state, { payload }: PayloadAction<SeasonData>) => ({ ...state, ...payload }),
  },
});

export const { statsEventIdsReceived } = couponStatsSlice.actions;
export const seasonDataActions = seasonDataSlice.actions;
export const couponStatsReducer = couponStatsSlice.reducer;
export const seasonDataReducer = seasonDataSlice.reducer;

/** Whether there is more to know of an event than its markets say. */
export const getEventHasStats = (state: RootState, { eventId }: { eventId: number | string | undefined }) =>
  state.cache.couponStats.eventIds.includes(String(eventId));
