import { useEffect, useRef } from 'react';
import type { Dependencies } from '#/app/dependencies';
import type { LaunchProperties } from '#/config/launch/launchTypes';
import { launchDeeplinkThunk } from '#/navigation/launchLink/deeplinkSlice';

/**
 * Follows a link that is opened while the app runs: the shell hands the launch properties over anew, with its address.
 * That may be the address of the last time.
 */
export function useOpenedLinks(launch: Pick<LaunchProperties, 'launchUrl'>, dependencies: Dependencies | undefined) {
  // The first ones are those of the start, which follows their link itself.
  const lastLaunch = useRef(launch);
  const waitingUrl = useRef<string>(undefined);

  // After a long absence a link comes just before the region is dropped: it is followed in the next one.
  useEffect(() => {
    if (!dependencies) return undefined;
    return () => {
      waitingUrl.current ??= dependencies.store.getState().deeplink?.raw;
    };
  }, [dependencies]);

  useEffect(() => {
    if (launch !== lastLaunch.current) {
      lastLaunch.current = launch;
      // The shell takes an address back at once, perhaps before the app has a region to follow it in.
      waitingUrl.current = launch.launchUrl || waitingUrl.current;
    }
    if (!dependencies || !waitingUrl.current) return;
    const { store, region } = dependencies;
    void store.dispatch(launchDeeplinkThunk({ url: waitingUrl.current, region }));
    waitingUrl.current = undefined;
  }, [launch, dependencies]);
}
