import { createSlice } from '@reduxjs/toolkit';

/**
 * Two Redux slices whose state starts as an empty record; having no case reducers, they let no
 * action change it.
 */
const couponStatsSlice = createSlice({
  name: 'coupon_stats',
  initialState: {} as Record<string, unknown>,
  reducers: {},
});
const seasonDataSlice = createSlice({ name: 'seasonData', initialState: {} as Record<string, unknown>, reducers: {} });

export const couponStatsReducer = couponStatsSlice.reducer;
export const seasonDataReducer = seasonDataSlice.reducer;
