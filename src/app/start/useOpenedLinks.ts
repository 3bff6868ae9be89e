import { useEffect, useRef } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { launchDeeplinkThunk } from '#/navigation/deepLinks/deeplinkSlice';

/** Follows a link that is opened while the app runs: the shell hands it over as another launch address. */
export function useOpenedLinks(launchUrl: string | undefined, dependencies: Dependencies | undefined) {
  // The first one is followed by the start itself.
  const followed = useRef(launchUrl);
  useEffect(() => {
    if (!dependencies || launchUrl === followed.current) return;
    followed.current = launchUrl;
    if (launchUrl)
      void dependencies.store.dispatch(launchDeeplinkThunk({ url: launchUrl, region: dependencies.region }));
  }, [launchUrl, dependencies]);
}
