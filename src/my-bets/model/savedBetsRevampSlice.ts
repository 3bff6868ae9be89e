import { createSlice } from '@reduxjs/toolkit';
import type { SavedBet } from '#/services/savedBets/savedBetMethods';
import { ofSession } from '#/store/core/ofSession';

/** The first member is 0: no banner is told by an absent state, never by a false kind. */
export enum SavedBetsRevampBannerKind {
  SAVE_SUCCESS,
  SAVE_FAILURE_MAX_SAVED_BETS_REACHED,
  SAVE_FAILURE_SERVER_ERROR,
  ADD_SAVED_BET_TO_BETSLIP_FAILED,
  DELETE_SAVED_BET_FAILED,
  DELETE_SAVED_BET_LEG_FAILED,
}

/** Bets that the service keeps for the customer. */
export interface SavedBetsRevampState {
  savedBetsRevamp: { savedBets: SavedBet[] };
  savedBetIconIsFilled: boolean;
  betsPendingDelete: string[];
  bannerState?: { kind: SavedBetsRevampBannerKind; id: number };
}

export const DEFAULT_SAVED_BETS_REVAMP_STATE: SavedBetsRevampState = {
  savedBetsRevamp: { savedBets: [] },
  savedBetIconIsFilled: false,
  betsPendingDelete: [],
};

const savedBetsRevampSlice = createSlice({
  name: 'savedBetsRevamp',
  initialState: DEFAULT_SAVED_BETS_REVAMP_STATE,
  reducers: {},
});

export const savedBetsRevampReducer = ofSession(savedBetsRevampSlice.reducer);
