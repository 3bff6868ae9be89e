import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, View } from 'react-native';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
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

const FADE_IN_MS = 500;

/** Keeps a picture of the home screen over the app until its first screen is there. */
export function SportsbookLoadingWrapper({ cookies, storage, dependencies }: SportsbookLoadingWrapperProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [ready, setReady] = useState<Dependencies>();
  const [revealed, setRevealed] = useState<Dependencies>();
  const isCovered = dependencies === undefined || revealed !== dependencies;
  const current = useRef(dependencies);

  useEffect(() => {
    current.current = dependencies;
    if (!dependencies) opacity.setValue(1);
  }, [dependencies, opacity]);

  function onRouterReady(isReady: boolean) {
    if (!isReady || !dependencies) return;
    measureAppStart(dependencies);
    setReady(dependencies);
    // A fade that was stopped has revealed nothing: the app has gone away meanwhile.
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(opacity, { toValue: 0, duration: FADE_IN_MS, useNativeDriver }).start(({ finished }) => {
      if (finished && current.current === dependencies) setRevealed(dependencies);
    });
  }

  return (
    <View style={{ flex: 1 }}>
      {dependencies && <App key={dependencies.region} dependencies={dependencies} onRouterReady={onRouterReady} />}
      {isCovered && (
        <AppSkeleton
          cookies={cookies}
          storage={storage}
          fadeAnim={opacity}
          isFading={dependencies !== undefined && ready === dependencies}
        />
      )}
    </View>
  );
}
