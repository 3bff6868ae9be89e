import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import type { Dependencies } from '#/app/dependencies';
import { clearDeeplink } from '../model/clearDeeplink';
import type { RouteParams } from '../router/routerTypes';
import { resolveLaunchLink } from './resolveLaunchLink';

export interface LaunchedDeeplink {
  raw: string;
  route: string;
  params: RouteParams;
  path: string;
}

/** Turns the address that the app was launched with into a route, once. */
export const launchDeeplinkThunk = createAsyncThunk<
  LaunchedDeeplink | null,
  { url?: string; region?: string } | undefined,
  { extra: Dependencies }
>('deeplink/launch', async (launch, { extra }) => resolveLaunchLink(launch, extra.router.internalNavigationForUrl));

export const INITIAL_STATE = null as LaunchedDeeplink | null;

const deeplinkSlice = createSlice({
  name: 'deeplink',
  initialState: INITIAL_STATE,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(launchDeeplinkThunk.fulfilled, (_last, { payload }) => payload)
      .addCase(clearDeeplink, () => INITIAL_STATE),
});

export const deeplinkActions = { clearDeeplink };
export const deeplinkReducer = deeplinkSlice.reducer;
