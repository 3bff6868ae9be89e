/*
 * Holds the customer's personalization keys together with how far the lookup for them has got.
 * `setLoadingState` marks the start of a lookup; `setPersonalization` then stores the keys, the
 * session mark and the LOADED state in one action, so no reader finds a lookup finished with its
 * keys still to come.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';

/** What the gateway knows the customer's pages by. */
export interface PersonalizationKeys {
  contextKeys: { competitionsHash: string; popNavHash: string };
}

export const PersonalizationKeysLoadingState = { INITIAL: 'initial', LOADING: 'loading', LOADED: 'loaded' } as const;
/**
 * The union of the values above, 'initial', 'loading' and 'loaded'; a state added to the object
 * joins it by itself.
 */
export type PersonalizationKeysLoadingState =
  (typeof PersonalizationKeysLoadingState)[keyof typeof PersonalizationKeysLoadingState];

export interface PersonalizationState {
  personalizationKeys: PersonalizationKeys;
  loadingState: PersonalizationKeysLoadingState;
  /**
   * Independent of `loadingState`: the state can be LOADED while this is false, as it is in
   * `FORGOTTEN_PERSONALIZATION_STATE`.
   */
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
/** Pages wait for the keys of a customer who is being looked up; after a session there is nobody to wait for. */
export const FORGOTTEN_PERSONALIZATION_STATE: PersonalizationState = {
  ...INITIAL_PERSONALIZATION_STATE,
  loadingState: PersonalizationKeysLoadingState.LOADED,
};

const personalizationSlice = createSlice({
  name: 'personalization',
  initialState: INITIAL_PERSONALIZATION_STATE,
  reducers: {
    // Leaves the keys and the session mark alone, so the former keys can still be read during a
    // new lookup.
    setLoadingState(state) {
      state.loadingState = PersonalizationKeysLoadingState.LOADING;
    },
    setPersonalization(
      state,
      { payload }: PayloadAction<{ keys: PersonalizationKeys; hasFetchedKeysForSession: boolean }>,
    ) {
      state.loadingState = PersonalizationKeysLoadingState.LOADED;
      state.personalizationKeys = payload.keys;
      state.hasFetchedKeysForSession = payload.hasFetchedKeysForSession;
    },
  },
});

export const personalizationActions = personalizationSlice.actions;
export const personalizationReducer = personalizationSlice.reducer;

export const getPersonalizationKeys = (state: RootState) => state.personalization.personalizationKeys;
export const getPersonalizationLoadingState = (state: RootState) => state.personalization.loadingState;
