import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { cachedRegionManager } from '#/account/region/cachedRegion';
import type { LaunchProperties, RuntimeConfig } from '#/config/launch/launchTypes';
import type { AppStorage } from '#/config/storage/storageTypes';
import { AppStartTimeSpans, TimestampModule } from '#/shell/timestampModule';
import { createThemeDependencies } from '../container/themeDependencies';
import { applyLaunchArguments } from './launchArguments';
import { parseAmplitudeFlags } from './parseAmplitudeFlags';
import type { RootProperties } from './rootTypes';
import { SportsbookRoot } from './SportsbookRoot';

interface Ready {
  services: Omit<RootProperties, 'launch'>;
  isCachedRegionEnabled: boolean;
  /** Goes before the environment that the shell names. */
  environment: Partial<RuntimeConfig>;
}

/** The platform's own root: it gets the launch properties and draws nothing until the device's stores have been read. */
export function RootApp(launch: LaunchProperties) {
  const [ready, setReady] = useState<Ready>();

  const chooseEnvironment = useEffectEvent((storage: AppStorage) => applyLaunchArguments(launch, storage));

  useEffect(() => {
    TimestampModule.endChildSpan(AppStartTimeSpans.LAUNCH_V2);
    let isCurrent = true;
    const isEnabled = cachedRegionManager()
      .getIsCachedRegionEnabled()
      .catch(() => false);
    Promise.all([createThemeDependencies(), isEnabled]).then(
      ([services, isCachedRegionEnabled]) => {
        if (!isCurrent) return;
        setReady({ services, isCachedRegionEnabled, environment: chooseEnvironment(services.storage) });
      },
      (error: unknown) => console.error('The app could not start:', error),
    );
    return () => {
      isCurrent = false;
    };
  }, []);

  // The shell may hand over other properties later: the next look for the region goes by them. They are new only when it
  // does, which tells of an opened link.
  const properties = useMemo(
    () => ({ ...launch, amplitudeFlags: parseAmplitudeFlags(launch.amplitudeFlags), ...ready?.environment }),
    [launch, ready],
  );
  if (!ready) return null;
  const root: RootProperties = { launch: properties, ...ready.services };
  return <SportsbookRoot root={root} isCachedRegionEnabled={ready.isCachedRegionEnabled} />;
}
