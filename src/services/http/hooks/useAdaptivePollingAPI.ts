import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AdaptivePolling, type AdaptivePollingConfig, checkAdaptivePollingConfig } from './adaptivePolling';
import type { StartRequest } from './requestState';
import { type ApiState, useAPI } from './useAPI';

type AdaptivePollingApiState<Result> = Omit<ApiState<Result>, 'makeRequest'>;

/**
 * Asks at an interval that grows while the answers stay the same. Whoever unmounts cancels what is under way. A new
 * `subject`, where the requests have one, is asked about at once, and what is known of the old one is no longer given.
 */
export function useAdaptivePollingAPI<Result>(
  start: StartRequest<Result>,
  config: AdaptivePollingConfig,
  run: boolean,
  subject?: string,
): AdaptivePollingApiState<Result> {
  checkAdaptivePollingConfig(config);
  const { makeRequest, ...api } = useAPI<Result>();
  const [received, setReceived] = useState<{ subject?: string; data: Result }>();

  const ask = useEffectEvent(async () => {
    let answer: { data: Result } | undefined;
    await makeRequest(() => {
      const handle = start();
      const promise = handle.promise.then((data) => {
        answer = { data };
        return data;
      });
      return { ...handle, promise };
    });
    return answer;
  });

  const { minInterval, maxInterval, incrementStep } = config;
  const latestPolling = useRef<AdaptivePolling<Result>>(undefined);
  useEffect(() => {
    const polling = new AdaptivePolling<Result>(
      { minInterval, maxInterval, incrementStep },
      () => ask(),
      (data) => setReceived({ subject, data }),
    );
    latestPolling.current = polling;
    return () => polling.pause();
  }, [minInterval, maxInterval, incrementStep, subject]);

  useEffect(() => {
    if (run) latestPolling.current?.resume();
    else latestPolling.current?.pause();
  }, [run, minInterval, maxInterval, incrementStep, subject]);

  return { ...api, data: received?.subject === subject ? received?.data : undefined };
}
