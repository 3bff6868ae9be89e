import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ofSession } from '#/store/core/ofSession';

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
export const vipEligibilityReducer = ofSession(vipEligibilitySlice.reducer);
