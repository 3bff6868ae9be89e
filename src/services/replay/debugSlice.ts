import { createSlice } from '@reduxjs/toolkit';

/** Playing back recorded sessions, on the web build's debug pages. */
export interface ReplayState {
  replayTimestamp?: number;
  isRecording: boolean;
  isStubbing: boolean;
}

const initialState: ReplayState = { isRecording: false, isStubbing: false };

const debugSlice = createSlice({ name: 'debug', initialState, reducers: {} });

export const debugActions = debugSlice.actions;
export const debugReducer = debugSlice.reducer;
