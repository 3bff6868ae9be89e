/*
 * Puts a component on top of a Redux store with the app's own reducer and stubs for the services
 * around it, then renders it. One dependencies object ties this together: thunks receive it as
 * their extra argument, and the provider hands it to components. The caller gets the store, the
 * storage and two spies back for its assertions.
 */
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { vi } from 'vitest';
import { render } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { createTestStorage } from '#/config/storage/testStorage';
import { endStart } from '#/navigation/model/appStateSlice';
import { observableStoreEnhancer } from '#/store/core/observableStoreEnhancer';
import { rootReducer, type RootState } from '#/app/store/rootReducer';

interface AppAround {
  state?: Partial<RootState>;
  stored?: Record<string, string>;
  dependencies?: object;
}

/** For tests: draws a component with a store, storage, router and analytics around it. */
export async function renderInApp(element: ReactElement, { state, stored, dependencies }: AppAround = {}) {
  // Empty at first, because the store needs it for thunks while it needs the store in turn. It has
  // to be filled in place later: a new object wouldn't reach the thunks.
  const value = {} as Dependencies;
  const store = configureStore({
    reducer: rootReducer,
    preloadedState: state as RootState,
    middleware: (getDefault) =>
      getDefault({ thunk: { extraArgument: value }, serializableCheck: false, immutableCheck: false }),
    // Without auto-batching, subscribers hear of an action at once, even of one that is marked for
    // batching.
    enhancers: (getDefault) => getDefault({ autoBatch: false }).concat(observableStoreEnhancer),
  });
  // It has been running for a while, unless the test says otherwise.
  if (!state?.appState) store.dispatch(endStart());
  const navigate = vi.fn();
  // True for the name last passed to navigate, and false for any name before the first call.
  const isActive = (name: string) => navigate.mock.lastCall?.[0] === name;
  const log = vi.fn();
  // The test's dependencies come last and replace whole members: one that passes its own `router`
  // loses this navigate and isActive with it.
  Object.assign(value, {
    store,
    storage: createTestStorage(stored),
    analytics: { log, setScreenParams: vi.fn() },
    router: {
      router: { navigate, isActive, getState: () => undefined, subscribe: () => () => undefined },
      internalNavigationForUrl: () => null,
      idForCurrentRoute: () => undefined,
      updateTabParam: vi.fn(),
    },
    runtimeEnv: { target: 'PROD' },
    config: { runtimeConfig: {} },
    ...dependencies,
  });
  // A failed query shows its error at once, not after several more attempts.
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: 0 } } });
  const screen = await render(
    <Provider store={store}>
      <DependencyProvider value={value}>
        <QueryClientProvider client={queryClient}>{element}</QueryClientProvider>
      </DependencyProvider>
    </Provider>,
  );
  return { screen, store, storage: value.storage, navigate, log };
}
