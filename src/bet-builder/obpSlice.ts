import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { completeRestoredState } from '#/store/core/completeRestoredState';

export type ObpBetPlacementStatus =
  | { type: 'NotPlacingBet' }
  | { type: 'PlacingBet' }
  | { type: 'Success' }
  | { type: 'Error'; code: string; reason?: string };

export interface ObpState {
  betPlacementStatus: ObpBetPlacementStatus;
  betslip: Record<string, unknown>;
  experiences: Record<string, unknown>;
  choices: Record<string, unknown>;
  prices: Record<string, unknown>;
}

export const INITIAL_OBP_STATE: ObpState = {
  betPlacementStatus: { type: 'NotPlacingBet' },
  betslip: {},
  experiences: {},
  choices: {},
  prices: {},
};

const obpSlice = createSlice({
  name: 'obp',
  initialState: INITIAL_OBP_STATE,
  reducers: {
    placeObpBetSuccess: (state) => {
      state.betPlacementStatus = { type: 'Success' };
    },
    placeObpBetError: (state, { payload }: PayloadAction<{ code: string; reason?: string }>) => {
      state.betPlacementStatus = { type: 'Error', ...payload };
    },
    notPlacingObpBet: (state) => {
      state.betPlacementStatus = { type: 'NotPlacingBet' };
    },
  },
});

export const obpActions = obpSlice.actions;
export const obpReducer = completeRestoredState(obpSlice.reducer, INITIAL_OBP_STATE);
export const getOBPBetPlacementStatus = (state: { obp: ObpState }) => state.obp.betPlacementStatus;
