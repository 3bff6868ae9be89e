import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { rootReducer } from '#/store/rootReducer';

const store = configureStore({ reducer: rootReducer });
const tell =
  (what: string) =>
  (...details: unknown[]) =>
    console.info(`gallery: ${what}`, ...details);

/** What components ask of the app. Here a press on a link only says where it would lead. */
const dependencies = {
  store,
  analytics: { log: tell('event') },
  router: { router: { navigate: tell('navigation'), getState: () => undefined }, goBackWithinSite: tell('back') },
  storage: { getItem: () => '', setItem: () => undefined },
  runtimeEnv: { target: 'PROD' },
} as unknown as Dependencies;

export function GalleryDependencies({ children }: { children: ReactNode }) {
  return (
    <Provider store={store}>
      <DependencyProvider value={dependencies}>{children}</DependencyProvider>
    </Provider>
  );
}
