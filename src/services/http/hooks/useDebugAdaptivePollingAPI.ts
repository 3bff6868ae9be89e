import { useEffect, useRef } from 'react';
import type { AdaptivePollingConfig } from './adaptivePolling';
import { AdaptivePollingLog } from './adaptivePollingLog';
import type { StartRequest } from './requestState';
import { useAdaptivePollingAPI } from './useAdaptivePollingAPI';

/**
 * For developers who tune a page's polling: takes the place of `useAdaptivePollingAPI` and tells each step. The log is
 * named after what the other calls its subject.
 */
export function useDebugAdaptivePollingAPI<Result>(
  start: StartRequest<Result>,
  config: AdaptivePollingConfig,
  run: boolean,
  name = 'default',
) {
  const { minInterval, maxInterval, incrementStep } = config;
  const latestLog = useRef<AdaptivePollingLog>(undefined);

  // These come before the polling's own effects, which ask at once.
  useEffect(() => {
    const log = new AdaptivePollingLog(name, { minInterval, maxInterval, incrementStep });
    latestLog.current = log;
    return () => log.stopped();
  }, [name, minInterval, maxInterval, incrementStep]);
  useEffect(() => {
    if (run) latestLog.current?.resumed();
    else latestLog.current?.paused();
  }, [run, name, minInterval, maxInterval, incrementStep]);

  function startWithLog() {
    const log = latestLog.current;
    log?.polling();
    const handle = start();
    const promise = handle.promise.then((data) => {
      log?.received(data);
      return data;
    });
    return { ...handle, promise };
  }
  return useAdaptivePollingAPI(startWithLog, config, run, name);
}
