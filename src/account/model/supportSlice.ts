import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const INITIAL_STATE = { isSupportChatOpen: false };

const supportSlice = createSlice({
  name: 'support',
  initialState: INITIAL_STATE,
  reducers: {
    setIsSupportChatOpen: (state, { payload }: PayloadAction<boolean>) => {
      state.isSupportChatOpen = payload;
    },
  },
});

export const supportActions = supportSlice.actions;
export const supportReducer = supportSlice.reducer;
