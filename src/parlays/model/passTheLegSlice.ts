import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';

/** What is known of one betslip that friends fill together. */
export interface GroupBuild {
  data?: SharedBet;
  /** Runner keys that are being added or removed. */
  pendingOperations?: string[];
  error?: string;
  isLoading?: boolean;
}

export const ToastType = {
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  WARNING: 'WARNING',
  IMPORTANT: 'IMPORTANT',
  DEFAULT: 'DEFAULT',
} as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

export const ToastActions = { ADD: 'ADD', REMOVE: 'REMOVE' } as const;
export type ToastActions = (typeof ToastActions)[keyof typeof ToastActions];

export interface PassTheLegToast {
  type: ToastType;
  action: ToastActions;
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

const MAX_TOAST_QUEUE_SIZE = 3;

interface OfGroupBuild {
  collabBetSlipId: string;
}

/** The first action that names a group build makes its entry. */
const entryOf = (state: PassTheLegState, { collabBetSlipId }: OfGroupBuild) =>
  (state.sharedBets[collabBetSlipId] ??= {});

const passTheLegSlice = createSlice({
  name: 'passTheLeg',
  initialState: INITIAL_PASS_THE_LEG_STATE,
  reducers: {
    setSharedBet: (state, { payload }: PayloadAction<OfGroupBuild & { sharedBet: SharedBet }>) => {
      const entry = entryOf(state, payload);
      entry.data = payload.sharedBet;
      delete entry.error;
    },
    setSharedBetError: (state, { payload }: PayloadAction<OfGroupBuild & { error: string }>) => {
      entryOf(state, payload).error = payload.error;
    },
    setPendingOperation: (
      state,
      { payload }: PayloadAction<OfGroupBuild & { marketSelectionId: string; isPending: boolean }>,
    ) => {
      const entry = entryOf(state, payload);
      const others = (entry.pendingOperations ?? []).filter((key) => key !== payload.marketSelectionId);
      entry.pendingOperations = payload.isPending ? [...others, payload.marketSelectionId] : others;
    },
    /** In a full queue the news takes the place of what came last. */
    showToast: (state, { payload }: PayloadAction<OfGroupBuild & Omit<PassTheLegToast, 'isVisible'>>) => {
      const { collabBetSlipId, ...toast } = payload;
      const waiting = (state.toastQueues[collabBetSlipId] ?? []).slice(0, MAX_TOAST_QUEUE_SIZE - 1);
      state.toastQueues[collabBetSlipId] = [...waiting, { ...toast, isVisible: true }];
    },
  },
});

export const passTheLegActions = passTheLegSlice.actions;
export const passTheLegReducer = passTheLegSlice.reducer;
