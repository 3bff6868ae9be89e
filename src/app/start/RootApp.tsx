import { useEffect, useState } from 'react';
import { cachedRegionManager } from '#/account/region/cachedRegion';
import type { LaunchProperties } from '#/config/launch/launchTypes';
import { AppStartTimeSpans, TimestampModule } from '#/shell/timestampModule';
import { createThemeDependencies } from '../container/themeDependencies';
import type { RootProperties } from './rootTypes';
import { SportsbookRoot } from './SportsbookRoot';

interface Ready {
  services: Omit<RootProperties, 'launch'>;
  isCachedRegionEnabled: boolean;
}

/** The platform's own root: it gets the launch properties and draws nothing until the device's stores have been read. */
export function RootApp(launch: LaunchProperties) {
  const [ready, setReady] = useState<Ready>();

  useEffect(() => {
    TimestampModule.endChildSpan(AppStartTimeSpans.LAUNCH_V2).catch(() => undefined);
    let isCurrent = true;
    const isEnabled = cachedRegionManager()
      .getIsCachedRegionEnabled()
      .catch(() => false);
    Promise.all([createThemeDependencies(), isEnabled]).then(
      ([services, isCachedRegionEnabled]) => {
        if (isCurrent) setReady({ services, isCachedRegionEnabled });
      },
      (error: unknown) => console.error('The app could not start:', error),
    );
    return () => {
      isCurrent = false;
    };
  }, []);

  if (!ready) return null;
  // The shell may hand over other properties later: the next look for the region goes by them.
  return <SportsbookRoot root={{ launch, ...ready.services }} isCachedRegionEnabled={ready.isCachedRegionEnabled} />;
}
