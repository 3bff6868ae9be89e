import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';

/** What is known of one betslip that friends fill together. */
export interface GroupBuild {
  data?: SharedBet;
  /** Runner keys that are being added or removed. */
  pendingOperations?: string[];
  /** Counts the additions and removals that have ended here: what was asked before the last one is out of date. */
  changes?: number;
  error?: string;
}

export const ToastType = {
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
  WARNING: 'WARNING',
  IMPORTANT: 'IMPORTANT',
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
  /** The first toast is on show until it has moved out; the next one follows after a pause. */
  isVisible: boolean;
}

export interface PassTheLegState {
  /** By the id of the shared betslip, as the queues. */
  sharedBets: Record<string, GroupBuild>;
  /** The first toast is the one on show. */
  toastQueues: Record<string, PassTheLegToast[]>;
}

export const INITIAL_PASS_THE_LEG_STATE: PassTheLegState = {
  sharedBets: {},
  toastQueues: {},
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
      if (!payload.isPending) entry.changes = (entry.changes ?? 0) + 1;
    },
    /** In a full queue the news takes the place of what has waited longest. */
    showToast: (state, { payload }: PayloadAction<OfGroupBuild & Omit<PassTheLegToast, 'isVisible'>>) => {
      const { collabBetSlipId, ...toast } = payload;
      const queue = (state.toastQueues[collabBetSlipId] ??= []);
      if (queue.length === MAX_TOAST_QUEUE_SIZE) queue.splice(1, 1);
      queue.push({ ...toast, isVisible: true });
    },
    hideToast: (state, { payload }: PayloadAction<OfGroupBuild>) => {
      const shown = state.toastQueues[payload.collabBetSlipId]?.[0];
      if (shown) shown.isVisible = false;
    },
    removeToast: (state, { payload }: PayloadAction<OfGroupBuild>) => {
      state.toastQueues[payload.collabBetSlipId]?.shift();
    },
    clearToasts: (state, { payload }: PayloadAction<OfGroupBuild>) => {
      delete state.toastQueues[payload.collabBetSlipId];
    },
  },
});

export const passTheLegActions = passTheLegSlice.actions;
export const passTheLegReducer = passTheLegSlice.reducer;
