/*
 * Keeps the outcome of location checks as one record that belongs to one product at a time. A
 * check starts with `locationInProgress` and ends in `locationPassed` or `locationErrored`; a
 * verified location can later be withdrawn by `locationInvalidated`. The selectors compare
 * `product` with the one they are asked about, so each action that reports on a check has to name
 * its product. Switching products or clearing the session puts back the defaults.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Product } from '#/config/environment/product';
import { appStateActions } from '#/navigation/model/appStateSlice';

/**
 * Verifying and Renewing both mean that a check is running. They differ in what holds meanwhile:
 * `selectHasGoodLocation` accepts Renewing, but not Verifying.
 */
export const GeolocationStatus = {
  Inactive: 'Inactive',
  Verifying: 'Verifying',
  Renewing: 'Renewing',
  Verified: 'Verified',
  Errored: 'Errored',
  Invalidated: 'Invalidated',
} as const;
export type GeolocationStatus = (typeof GeolocationStatus)[keyof typeof GeolocationStatus];

export const ERROR_TYPES = {
  PLC_ERROR: 'PLC_ERROR',
  OS_ERROR: 'OS_ERROR',
  NO_LOCATION_SERVICES_ERROR: 'NO_LOCATION_SERVICES_ERROR',
  LOCATION_PERMISSIONS_ERROR: 'LOCATION_PERMISSIONS_ERROR',
  LOCATION_REQUEST_ERROR: 'LOCATION_REQUEST_ERROR',
} as const;
/**
 * GENERIC stands outside `ERROR_TYPES`, so code that goes through that object doesn't meet it.
 */
export type GeolocationFailureType = (typeof ERROR_TYPES)[keyof typeof ERROR_TYPES] | 'GENERIC';

export type GeolocationError =
  /** The check could not run. */
  | { type: 'failure'; retry: boolean; failure: { type: GeolocationFailureType; url?: string } }
  /** The location service said no, in its own words. */
  | { type: 'rejection'; retry: boolean; title?: string; message?: string };

export interface GeolocationPlugin {
  shouldDownloadGeolocationPlugin: boolean;
  url: string;
}

export interface GeolocationState {
  product: Product;
  /** The location token; empty until a check has passed. Never stored, never logged. */
  jwt: string;
  status: GeolocationStatus;
  errors: GeolocationError[];
  geolocationPlugin: GeolocationPlugin;
  /** Why a verified location is no longer good. */
  invalidation?: unknown;
}

export const DEFAULT_GEOLOCATION_STORE_STATE: GeolocationState = {
  product: Product.SB,
  jwt: '',
  status: GeolocationStatus.Inactive,
  errors: [],
  geolocationPlugin: { shouldDownloadGeolocationPlugin: false, url: '' },
};

const geolocationSlice = createSlice({
  name: 'geolocation',
  initialState: DEFAULT_GEOLOCATION_STORE_STATE,
  reducers: {
    // Changes fields in place instead of starting from the defaults, so the token of the earlier
    // check can still be read during a renewal.
    locationInProgress: (state, { payload }: PayloadAction<{ product: Product; renewal: boolean }>) => {
      state.product = payload.product;
      state.status = payload.renewal ? GeolocationStatus.Renewing : GeolocationStatus.Verifying;
      // The errors of the last check go as soon as a new one starts, and with them
      // `selectIsLocationRejected` turns false before there is a verdict.
      state.errors = [];
    },
    // Starts from the defaults, so earlier errors, the plugin prompt and the reason for an
    // invalidation all disappear. The status comes after the payload and can't be overwritten by
    // it.
    locationPassed: (_state, { payload }: PayloadAction<{ product: Product; jwt: string }>) => ({
      ...DEFAULT_GEOLOCATION_STORE_STATE,
      ...payload,
      status: GeolocationStatus.Verified,
    }),
    // Starts from the defaults too, which empties the token: after a failed renewal the earlier
    // location no longer counts. Without a plugin in the payload, an earlier download prompt is
    // withdrawn.
    locationErrored: (
      _state,
      {
        payload,
      }: PayloadAction<{ product: Product; errors: GeolocationError[]; geolocationPlugin?: GeolocationPlugin }>,
    ) => ({
      ...DEFAULT_GEOLOCATION_STORE_STATE,
      product: payload.product,
      errors: payload.errors,
      geolocationPlugin: payload.geolocationPlugin ?? DEFAULT_GEOLOCATION_STORE_STATE.geolocationPlugin,
      status: GeolocationStatus.Errored,
    }),
    // Leaves the token and the errors as they are. Whether a location is good follows from the
    // status, not from the presence of a token.
    locationInvalidated: (state, { payload }: PayloadAction<{ product: Product; invalidatedForReason: unknown }>) => {
      state.product = payload.product;
      state.status = GeolocationStatus.Invalidated;
      state.invalidation = payload.invalidatedForReason;
    },
    clearSession: () => DEFAULT_GEOLOCATION_STORE_STATE,
  },
  // A verdict holds for one product, so even a verified location is dropped here. The state names
  // the sportsbook until the next check starts, whichever product was switched to.
  extraReducers: (builder) => builder.addCase(appStateActions.setCurrentProduct, () => DEFAULT_GEOLOCATION_STORE_STATE),
});

export const geolocationActions = geolocationSlice.actions;
export const geolocationReducer = geolocationSlice.reducer;
