import { createSlice } from '@reduxjs/toolkit';
import type { Selection } from '#/betslip/model/betslipTypes';
import type { SavedBetRow } from '#/services/betting/savedBetRows';
import type { ImplyBetLeg } from '#/services/betting/sibMethods';
import { ofSession } from '#/store/core/ofSession';

/** Bets that the customer keeps on the device. */
export interface SavedBetsState {
  /** By saved-bet key, which the same legs always give. */
  savedContent: Record<string, { betLegs: ImplyBetLeg[]; /** Milliseconds since 1970. */ savedTime: number }>;
  savedBets: Record<string, SavedBetRow[]>;
  /** The singles that the saved bets were made of, by runner key. */
  savedSelections: Record<string, Selection>;
  showSavedBetsBanner: boolean;
  showBetFailedToSave: boolean;
  /** The saved bet that is being placed; the empty text for none. */
  placedBetSavedId: string;
}

export const DEFAULT_SAVED_BETS_STATE: SavedBetsState = {
  savedContent: {},
  savedBets: {},
  savedSelections: {},
  showSavedBetsBanner: false,
  showBetFailedToSave: false,
  placedBetSavedId: '',
};

const savedBetsSlice = createSlice({ name: 'savedBets', initialState: DEFAULT_SAVED_BETS_STATE, reducers: {} });

export const savedBetsReducer = ofSession(savedBetsSlice.reducer);
