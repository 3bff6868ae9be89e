/*
 * Surrounds gallery components with the store, query client and dependencies they expect from the
 * app. The store runs the app's real reducer, while analytics and navigation merely write to the
 * console. All of it is set up once at import and shared by every use of GalleryDependencies.
 */
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Dependencies } from '#/app/dependencies';
import { dialogBodies } from '#/app/dialogBodies';
import { pages } from '#/app/pages';
import { handInParts } from '#/config/dependencies/appPart';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { rootReducer } from '#/app/store/rootReducer';

// Runs at import, ahead of any rendering below this provider.
handInParts({ pages, dialogBodies });

const store = configureStore({ reducer: rootReducer });
const queryClient = new QueryClient();
/**
 * Takes the label first and the details at the call: tell('back')(1) logs "gallery: back" and 1.
 */
const tell =
  (what: string) =>
  (...details: unknown[]) =>
    console.info(`gallery: ${what}`, ...details);

/** What components ask of the app. Here a press on a link only says where it would lead. */
const dependencies = {
  store,
  analytics: { log: tell('event'), setScreenParams: tell('screen parameter') },
  router: {
    router: { navigate: tell('navigation'), getState: () => undefined, subscribe: () => () => undefined },
    goBackWithinSite: tell('back'),
    idForCurrentRoute: () => 'gallery',
  },
  storage: { getItem: () => '', setItem: () => undefined },
  runtimeEnv: { target: 'PROD' },
  config: { runtimeConfig: {}, version: { appVersion: '3.12.0', buildVersion: ' 4711 ' } },
  featureFlags: { get: (flag: string) => flag === Flag.ENABLE_JERSEY_NUMBERS_ON_HEAD_SHOTS },
} as unknown as Dependencies;

// The global and the context hold the same object, so both ways of reading a flag agree: one flag
// is on, all others are off.
globalThis.QVFeatureFlags = dependencies.featureFlags;

export function GalleryDependencies({ children }: { children: ReactNode }) {
  return (
    <Provider store={store}>
      <DependencyProvider value={dependencies}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </DependencyProvider>
    </Provider>
  );
}
