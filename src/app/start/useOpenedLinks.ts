import { useEffect, useRef } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { launchDeeplinkThunk } from '#/navigation/launchLink/deeplinkSlice';

/** Follows a link that is opened while the app runs: the shell hands it over as another launch address. */
export function useOpenedLinks(launchUrl: string | undefined, dependencies: Dependencies | undefined) {
  // The first one is followed by the start itself.
  const lastUrl = useRef(launchUrl);
  const waitingUrl = useRef<string>(undefined);

  // After a long absence a link comes just before the region is dropped: it is followed in the next one.
  useEffect(() => {
    if (!dependencies) return undefined;
    return () => {
      waitingUrl.current ??= dependencies.store.getState().deeplink?.raw;
    };
  }, [dependencies]);

  useEffect(() => {
    if (launchUrl !== lastUrl.current) {
      lastUrl.current = launchUrl;
      // The shell takes an address back at once, perhaps before the app has a region to follow it in.
      waitingUrl.current = launchUrl || waitingUrl.current;
    }
    if (!dependencies || !waitingUrl.current) return;
    const { store, region } = dependencies;
    void store.dispatch(launchDeeplinkThunk({ url: waitingUrl.current, region }));
    waitingUrl.current = undefined;
  }, [launchUrl, dependencies]);
}
