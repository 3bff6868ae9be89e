import { createSlice } from '@reduxjs/toolkit';

/** Lists of bets by their state. */
export const INITIAL_MY_BETS_STATE: Record<string, unknown> = {};

const myBetsSlice = createSlice({ name: 'myBets', initialState: INITIAL_MY_BETS_STATE, reducers: {} });

export const myBetsReducer = myBetsSlice.reducer;
