import { createSlice } from '@reduxjs/toolkit';

/** What the gateway knows the customer's pages by. */
export interface PersonalizationKeys {
  contextKeys: { competitionsHash: string; popNavHash: string };
}

export const PersonalizationKeysLoadingState = { INITIAL: 'initial', LOADING: 'loading', LOADED: 'loaded' } as const;
export type PersonalizationKeysLoadingState =
  (typeof PersonalizationKeysLoadingState)[keyof typeof PersonalizationKeysLoadingState];

export interface PersonalizationState {
  personalizationKeys: PersonalizationKeys;
  loadingState: PersonalizationKeysLoadingState;
  hasFetchedKeysForSession: boolean;
}

export const DEFAULT_PERSONALIZATION_KEY: PersonalizationKeys = {
  contextKeys: { competitionsHash: '', popNavHash: '' },
};
export const INITIAL_PERSONALIZATION_STATE: PersonalizationState = {
  personalizationKeys: DEFAULT_PERSONALIZATION_KEY,
  loadingState: PersonalizationKeysLoadingState.INITIAL,
  hasFetchedKeysForSession: false,
};

const personalizationSlice = createSlice({
  name: 'personalization',
  initialState: INITIAL_PERSONALIZATION_STATE,
  reducers: {},
});

export const personalizationReducer = personalizationSlice.reducer;
