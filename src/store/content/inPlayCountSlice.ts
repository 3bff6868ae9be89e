import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const inPlayCountSlice = createSlice({
  name: 'inPlayCount',
  initialState: {} as { count?: number },
  reducers: {
    receiveInPlayCount: (state, { payload }: PayloadAction<{ counter?: number } | undefined>) => {
      state.count = payload?.counter;
    },
    /** The last good count stays. */
    receiveInPlayCountError: () => undefined,
  },
});

export const inPlayCountActions = inPlayCountSlice.actions;
export const inPlayCountReducer = inPlayCountSlice.reducer;
