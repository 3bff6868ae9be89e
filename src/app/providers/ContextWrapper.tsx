/*
 * Nests the providers that give screens their dependencies, store, theme, configuration and
 * layers. The order matters, since an inner provider may read from an outer one: ConfigProvider
 * takes its services from DependencyProvider and the region from the store, and DesignTheme reads
 * the mode that the sportsbook theme around it supplies. The query client is created once for the
 * module and outlives this component, so its unused queries are removed on unmount.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useMemo } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook';
import { SecondPressGuard } from '#/design-system/layers/SecondPressGuard';
import { QVBottomSheetModalProvider } from '#/design-system/sportsbook';
import type { Store } from '@reduxjs/toolkit';
import { ConfigProvider } from './ConfigProvider';
import { DesignTheme } from './DesignTheme';
import { SharedContext } from './SharedContext';

/** Answers count as old at once; a failed request is the business of whoever made it. */
const queryClient = new QueryClient({
  defaultOptions: { queries: { staleTime: 0, refetchOnWindowFocus: true, retry: 0 } },
});

interface ContextWrapperProps {
  dependencies: Dependencies;
  children: ReactNode;
}

/** Everything that a screen can reach without being handed it. */
export function ContextWrapper({ dependencies, children }: ContextWrapperProps) {
  const { analytics, featureFlags, accountManager, methods, store, router, region, storage, cookies } = dependencies;
  // A narrower set of the dependencies for SharedContext, leaving out storage and cookies. Without
  // the memo each render would make a new object and render every reader of that context again.
  const shared = useMemo(
    () => ({ analytics, featureFlags, accountManager, methods, store, router, region }),
    [analytics, featureFlags, accountManager, methods, store, router, region],
  );
  // Its questions would hold an app that has ended for some minutes more. Who asks them leaves after this component.
  useEffect(() => () => queueMicrotask(() => queryClient.removeQueries({ type: 'inactive' })), []);
  // Whatever calls useDependencies or reads the store has to stay below the matching provider.
  // Moving ConfigProvider above StoreProvider, for example, would leave its region selector
  // without a store.
  return (
    <QueryClientProvider client={queryClient}>
      <DependencyProvider value={dependencies}>
        <SharedContext value={shared}>
          <SportsbookThemeContextProvider cookies={cookies} storage={storage}>
            <DesignTheme>
              <StoreProvider store={store as unknown as Store}>
                <ConfigProvider>
                  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
                    <SecondPressGuard>
                      <QVBottomSheetModalProvider>{children}</QVBottomSheetModalProvider>
                    </SecondPressGuard>
                  </SafeAreaProvider>
                </ConfigProvider>
              </StoreProvider>
            </DesignTheme>
          </SportsbookThemeContextProvider>
        </SharedContext>
      </DependencyProvider>
    </QueryClientProvider>
  );
}
