import { useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { endStart, isStarting } from '#/navigation/model/appStateSlice';
import { App } from '../../App';
import type { Dependencies } from '../../dependencies';
import { AppSkeleton } from './AppSkeleton';
import { measureAppStart } from './measureAppStart';

interface SportsbookLoadingWrapperProps {
  cookies: AppCookies;
  storage: AppStorage;
  /** Absent while the container is being built. */
  dependencies: Dependencies | undefined;
}

/** A first page that has nothing to show by then shows that it is loading, or why it can't. */
const LONGEST_START_IN_MS = 1_500;

const neverChanges = () => () => undefined;

/**
 * Keeps a picture of the home screen over the app until its first page is there. It goes at once: while it faded, the
 * first odds could not be read.
 */
export function SportsbookLoadingWrapper({ cookies, storage, dependencies }: SportsbookLoadingWrapperProps) {
  const [ready, setReady] = useState<Dependencies>();
  const store = dependencies?.store;
  const isCovered = useSyncExternalStore(
    store?.subscribe ?? neverChanges,
    () => !store || isStarting(store.getState()),
  );

  function onRouterReady(isReady: boolean) {
    if (!isReady || !dependencies) return;
    measureAppStart(dependencies);
    setReady(dependencies);
    setTimeout(() => dependencies.store.dispatch(endStart()), LONGEST_START_IN_MS);
  }

  return (
    <View style={{ flex: 1 }}>
      {dependencies && <App key={dependencies.region} dependencies={dependencies} onRouterReady={onRouterReady} />}
      {isCovered && (
        <AppSkeleton
          cookies={cookies}
          storage={storage}
          isAppReady={dependencies !== undefined && ready === dependencies}
        />
      )}
    </View>
  );
}
