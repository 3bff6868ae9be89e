import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { endStart, isStarting } from '#/navigation/model/appStateSlice';
import { until } from '#/store/core/until';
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

/** Keeps a picture of the home screen over the app until its first page is there. */
export function SportsbookLoadingWrapper({ cookies, storage, dependencies }: SportsbookLoadingWrapperProps) {
  const [ready, setReady] = useState<Dependencies>();
  const [revealed, setRevealed] = useState<Dependencies>();
  const isCovered = dependencies === undefined || revealed !== dependencies;
  const current = useRef(dependencies);

  useEffect(() => {
    current.current = dependencies;
  }, [dependencies]);

  function onRouterReady(isReady: boolean) {
    if (!isReady || !dependencies) return;
    const { store } = dependencies;
    measureAppStart(dependencies);
    setReady(dependencies);
    setTimeout(() => store.dispatch(endStart()), LONGEST_START_IN_MS);
    void until(store, (state) => !isStarting(state)).then(() => {
      // The app may have gone away meanwhile.
      if (current.current === dependencies) setRevealed(dependencies);
    });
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
