import { applyMiddleware, compose, createStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import type { Dependencies } from '#/app/dependencies';
import { isWeb } from '#/config/platform/platformChecks';
import { observableStoreEnhancer } from './core/observableStoreEnhancer';
import { getInitialState } from './preload/getInitialState';
import { createFeatureMiddleware } from './featureMiddleware';
import { rootReducer } from './rootReducer';
import { linkData } from './static/linkData';
import type { AppStore } from './storeTypes';

const buildPreloadedState = getInitialState({ linkData });

/** Asynchronous actions are functions; they get the dependency container as their third argument. */
function createThunkMiddleware(dependencies: Dependencies): Middleware {
  return ({ dispatch, getState }) =>
    (next) =>
    (action) =>
      typeof action === 'function' ? action(dispatch, getState, dependencies) : next(action);
}

/** One store for each dependency container. */
export function createAppStore(
  dependencies: Dependencies,
  sportsbookRegion: string,
  country: string,
  pxHeaders: Readonly<Record<string, string>>,
  gpsRegion: string | null,
): AppStore {
  const preloadedState = buildPreloadedState(dependencies.storage, sportsbookRegion, country, pxHeaders, gpsRegion);
  // Only what has passed the middleware is observed.
  const enhancer = compose(
    applyMiddleware(createThunkMiddleware(dependencies), ...createFeatureMiddleware()),
    observableStoreEnhancer,
  );
  const store = createStore(
    rootReducer as (state: unknown, action: UnknownAction) => unknown,
    preloadedState,
    enhancer as never,
  ) as unknown as AppStore;
  if (isWeb && 'Cypress' in globalThis) Object.assign(globalThis, { store });
  return store;
}
