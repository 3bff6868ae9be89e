/*
 * Holds a single flag, whether the support chat is open, which starts as false. The action sets
 * the given value instead of toggling, so sending it twice changes nothing more.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';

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

export const getIsSupportChatOpen = (state: RootState) => state.support.isSupportChatOpen;
