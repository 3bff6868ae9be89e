import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';
import { isReplayAvailable } from './isReplayAvailable';

/** Which data source is played back, and from when. */
export interface ReplayRecord {
  sourceName: string;
  timestamp: number | string;
  /** The event's page shows this event instead of its own. */
  stubEventId?: string;
}

interface DebugState {
  /** Counts the forced changes. */
  number: number;
  replayTimestamp?: ReplayRecord | null;
  recordEnabled: boolean;
  stubEnabled: boolean;
  /** Live scores are asked for as in the development region. */
  devState: boolean;
}

export interface ForcedChange {
  repeat?: boolean;
  everyMs?: number;
}

const initialState: DebugState = { number: 0, recordEnabled: false, stubEnabled: false, devState: false };

/** A switch of the replay tools: nothing but the web build under replay can be changed by it. */
const replaySetting =
  <Setting extends keyof DebugState>(setting: Setting) =>
  (state: DebugState, { payload }: PayloadAction<Pick<DebugState, Setting>>) => {
    if (isReplayAvailable()) state[setting] = payload[setting];
  };

/** What the tools for recording and playing back answers set; no screen of the app does. */
const debugSlice = createSlice({
  name: 'debug',
  initialState,
  reducers: {
    /** With `repeat` it comes again every so many milliseconds. */
    forceStoreChange(state, _action: PayloadAction<ForcedChange | undefined>) {
      state.number += 1;
    },
    forceStoreNoChange: (state) => state,
    setRecordEnabled: replaySetting('recordEnabled'),
    setStubEnabled: replaySetting('stubEnabled'),
    setReplayTimestamp: replaySetting('replayTimestamp'),
    setDevState(state, { payload }: PayloadAction<{ devState: boolean }>) {
      state.devState = payload.devState;
    },
  },
});

export const debugActions = debugSlice.actions;
export const debugReducer = debugSlice.reducer;

type StateWithDebug = Pick<RootState, 'debug'>;

export const getReplayTimestamp = ({ debug }: StateWithDebug) => debug.replayTimestamp ?? undefined;
export const getDevState = ({ debug }: StateWithDebug) => debug.devState;

/** What the replay proxy does with the answers that pass through it. */
export function getRecordState({ debug }: StateWithDebug): 'off' | 'record' | 'stub' {
  if (debug.stubEnabled) return 'stub';
  return debug.recordEnabled ? 'record' : 'off';
}
