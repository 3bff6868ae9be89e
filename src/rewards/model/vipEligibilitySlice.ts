import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ACCOUNT_LOGOUT } from '#/store/core/accountActionType';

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
  extraReducers: (builder) => builder.addCase(ACCOUNT_LOGOUT, () => initialState),
});

export const vipEligibilityActions = vipEligibilitySlice.actions;
export const vipEligibilityReducer = vipEligibilitySlice.reducer;
