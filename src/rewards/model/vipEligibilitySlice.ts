import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';

const initialState: { isEligible?: boolean } = { isEligible: false };

const vipEligibilitySlice = createSlice({
  name: 'vipEligibility',
  initialState,
  reducers: {
    setVipEligibilty: (state, { payload }: PayloadAction<{ isEligible?: boolean }>) => {
      state.isEligible = payload.isEligible;
    },
    fetchFailed: (state) => {
      state.isEligible = false;
    },
  },
});

export const vipEligibilityActions = vipEligibilitySlice.actions;
export const vipEligibilityReducer = vipEligibilitySlice.reducer;

export const getVipEligibility = (state: RootState) => state.vipEligibility.isEligible;
