import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type HeaderMap = Readonly<Record<string, string>>;

const INITIAL_PXHEADER_STATE: HeaderMap = {};

const pxHeadersSlice = createSlice({
  name: 'pxHeaders',
  initialState: INITIAL_PXHEADER_STATE,
  reducers: {
    receivePxHeaders: (_state, { payload }: PayloadAction<{ headers?: HeaderMap }>) => ({ ...payload.headers }),
  },
});

export const { receivePxHeaders } = pxHeadersSlice.actions;
export const pxHeadersReducer = pxHeadersSlice.reducer;
