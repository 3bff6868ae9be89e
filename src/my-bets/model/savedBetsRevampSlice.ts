/*
 * Keeps the saved bets as the service last gave them, the deletions that are under way, and one
 * banner at a time. Components read the state through the selectors at the end and change it
 * through the actions. Banners go through displaySavedBetsBanner, which gives each one a number,
 * shows it and dispatches its dismissal later; the number ties the timer to its own banner.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { changesSelections } from '#/betslip/model/betslipSlice';
import type { SavedBet } from '#/services/savedBets/savedBetMethods';
import type { AppThunk, RootState } from '#/store/storeTypes';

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
  savedBetsRevamp: { savedBets?: SavedBet[] };
  savedBetIconIsFilled: boolean;
  betsPendingDelete: string[];
  /**
   * The id grows with each banner, so that two of the same kind can be told apart.
   */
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
  reducers: {
    showBanner: (state, { payload }: PayloadAction<NonNullable<SavedBetsRevampState['bannerState']>>) => {
      state.bannerState = payload;
    },
    /** A banner that another one has replaced is gone already. */
    dismissBanner: (state, { payload }: PayloadAction<number>) => {
      // Banner 1 shown at 0 ms and banner 2 at 2000 ms: the timer of the first fires at 3000 ms,
      // finds id 2 and leaves it, and the second goes at 5000 ms.
      if (state.bannerState?.id === payload) delete state.bannerState;
    },
    savedBetIconIsFilled: (state, { payload }: PayloadAction<boolean>) => {
      state.savedBetIconIsFilled = payload;
    },
    saveBets: (state, { payload }: PayloadAction<SavedBetsRevampState['savedBetsRevamp']>) => {
      // Replaces the whole object, so bets missing from the payload are gone.
      state.savedBetsRevamp = payload;
    },
    addPending: (state, { payload }: PayloadAction<string>) => {
      state.betsPendingDelete.push(payload);
    },
    removePending: (state, { payload }: PayloadAction<string>) => {
      const position = state.betsPendingDelete.indexOf(payload);
      // Without the check an unknown key would give -1, and splice would take out the last entry.
      // Only one entry goes, so a key added twice stays pending until it is removed twice.
      if (position >= 0) state.betsPendingDelete.splice(position, 1);
    },
  },
  // The mark is of the bet that was on the betslip.
  extraReducers: (builder) =>
    builder.addMatcher(changesSelections, (state) => {
      state.savedBetIconIsFilled = false;
    }),
});

export const savedBetsRevampActions = savedBetsRevampSlice.actions;
export const savedBetsRevampReducer = savedBetsRevampSlice.reducer;

const BANNER_TIME_IN_MS = 3000;
/**
 * Lives outside the store, because a reducer has to stay pure. It is raised before use, so the
 * first id is 1.
 */
let bannerCount = 0;

export const displaySavedBetsBanner =
  (kind: SavedBetsRevampBannerKind): AppThunk =>
  (dispatch) => {
    bannerCount += 1;
    const id = bannerCount;
    dispatch(savedBetsRevampActions.showBanner({ kind, id }));
    setTimeout(() => dispatch(savedBetsRevampActions.dismissBanner(id)), BANNER_TIME_IN_MS);
  };

export const getSavedBetsRevamp = ({ savedBetsRevamp }: RootState) => savedBetsRevamp.savedBetsRevamp;
export const getSavedBetsIconIsFilled = ({ savedBetsRevamp }: RootState) => savedBetsRevamp.savedBetIconIsFilled;
export const getPendingSavedBetDeletions = ({ savedBetsRevamp }: RootState) => savedBetsRevamp.betsPendingDelete;
