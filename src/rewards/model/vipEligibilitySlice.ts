import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountActions } from '#/account/model/accountSlice';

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
  extraReducers: (builder) => builder.addCase(accountActions.logout, () => initialState),
});

export const vipEligibilityActions = vipEligibilitySlice.actions;
export const vipEligibilityReducer = vipEligibilitySlice.reducer;
