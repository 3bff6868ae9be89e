import { createSlice } from '@reduxjs/toolkit';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';

/** What is known of one betslip that friends fill together. */
export interface GroupBuild {
  data?: SharedBet;
  /** Runner keys that are being added or removed. */
  pendingOperations?: string[];
  error?: string;
  isLoading?: boolean;
}

export interface PassTheLegToast {
  type: string;
  action: 'ADD' | 'REMOVE';
  header: string;
  message: string;
  buttonText: string;
  onPress?: () => void;
  isVisible: boolean;
}

export interface PassTheLegState {
  /** By the id of the shared betslip, as the queues. */
  sharedBets: Record<string, GroupBuild>;
  /** The first toast is the one on show. */
  toastQueues: Record<string, PassTheLegToast[]>;
  isSlipVisible: boolean;
  modalTitle: string;
}

export const DEFAULT_PASS_THE_LEG_MODAL_TITLE = QVLocalisedString('passTheLeg.screen.passTheLeg.title');

export const INITIAL_PASS_THE_LEG_STATE: PassTheLegState = {
  sharedBets: {},
  toastQueues: {},
  isSlipVisible: false,
  modalTitle: DEFAULT_PASS_THE_LEG_MODAL_TITLE,
};

const passTheLegSlice = createSlice({ name: 'passTheLeg', initialState: INITIAL_PASS_THE_LEG_STATE, reducers: {} });

export const passTheLegReducer = passTheLegSlice.reducer;
