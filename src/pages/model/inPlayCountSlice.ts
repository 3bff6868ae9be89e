/*
 * Keeps the number of games in play, as last received.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const inPlayCountSlice = createSlice({
  name: 'inPlayCount',
  initialState: {} as { count?: number },
  reducers: {
    receiveInPlayCount: (state, { payload }: PayloadAction<{ counter?: number | null } | undefined>) => {
      // A null or absent counter clears the count, while 0 stays a real count.
      state.count = payload?.counter ?? undefined;
    },
    /** The last good count stays. */
    receiveInPlayCountError: () => undefined,
  },
});

export const inPlayCountActions = inPlayCountSlice.actions;
export const inPlayCountReducer = inPlayCountSlice.reducer;
