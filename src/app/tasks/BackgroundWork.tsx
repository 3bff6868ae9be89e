import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useIsStarting } from '#/navigation/appState/useIsStarting';
import { renewSite } from '#/navigation/frame/renewSite';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import type * as backgroundCode from './BackgroundTasks';

/** The code and the work of all that goes on in the background would hold up the first page, and begin once that is there. */
export function BackgroundWork() {
  const { config } = useDependencies();
  const [code, setCode] = useState<typeof backgroundCode>();
  // The first page is the link's.
  const isLaunchedByLink = Boolean(config.runtimeConfig.launchUrl);
  const isWaiting = useIsStarting() && !isLaunchedByLink;

  useEffect(() => {
    if (isWaiting) return undefined;
    let isThere = true;
    void askUntilAnswered(
      () => import('./BackgroundTasks').catch(renewSite),
      () => isThere,
    ).then((loaded) => isThere && setCode(loaded));
    return () => {
      isThere = false;
    };
  }, [isWaiting]);

  return code && <code.BackgroundTasks />;
}
