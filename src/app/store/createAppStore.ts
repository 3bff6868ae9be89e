import { configureStore } from '@reduxjs/toolkit';
import type { Dependencies } from '../dependencies';
import { isWeb } from '#/config/platform/platformChecks';
import { observableStoreEnhancer } from '#/store/core/observableStoreEnhancer';
import { createStorageForgetsCustomer } from './forgetCustomer';
import { createFeatureMiddleware } from './featureMiddleware';
import { getInitialState } from '#/store/preload/getInitialState';
import { removePersistedState } from '#/store/preload/persistedState';
import { rootReducer } from './rootReducer';
import { linkData } from '#/store/static/linkData';
import type { AppStore } from '#/store/storeTypes';

const buildPreloadedState = getInitialState({ linkData });

/** One store for each dependency container, which asynchronous actions get as their third argument. */
export function createAppStore(
  dependencies: Dependencies,
  sportsbookRegion: string,
  country: string,
  pxHeaders: Readonly<Record<string, string>>,
  gpsRegion: string | null,
): AppStore {
  const { storage } = dependencies;
  const create = (): AppStore =>
    configureStore({
      reducer: rootReducer,
      preloadedState: buildPreloadedState(storage, sportsbookRegion, country, pxHeaders, gpsRegion),
      middleware: (getDefaultMiddleware) =>
        getDefaultMiddleware({
          thunk: { extraArgument: dependencies },
          immutableCheck: false,
          serializableCheck: false,
          actionCreatorCheck: false,
        }).concat(createStorageForgetsCustomer(storage), ...createFeatureMiddleware()),
      // The last enhancer stands nearest to the reducers: only what has passed the middleware is observed.
      enhancers: (getDefaultEnhancers) => getDefaultEnhancers().concat(observableStoreEnhancer),
      devTools: false,
    });

  let store: AppStore;
  try {
    store = create();
  } catch (error) {
    // Left in place, what the reducers can't take would stop every later start as well.
    console.warn('What the last run has left is of no use:', error);
    removePersistedState(storage);
    store = create();
  }
  if (isWeb && 'Cypress' in globalThis) Object.assign(globalThis, { store });
  return store;
}
