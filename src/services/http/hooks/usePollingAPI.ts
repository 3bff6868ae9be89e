import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PollingLoop } from './pollingLoop';
import type { StartRequest } from './requestState';
import { type ApiState, useAPI } from './useAPI';
import { useHostScreenIsActive } from './useHostScreenIsActive';

interface PollingApiState<Result> extends ApiState<Result> {
  /** Of the requests whose outcome has been applied. */
  requestCount: number;
  makeManualRequest(): Promise<void>;
}

const addOne = (count: number) => count + 1;

/** Asks again and again while its screen is the one that the customer looks at. */
export function usePollingAPI<Result>(start: StartRequest<Result>, delayInMs: number, enabled = true) {
  return usePollingAPIBase(start, delayInMs, useHostScreenIsActive() && enabled);
}

/** The same, wherever the customer is. */
export function usePollingAPIBase<Result>(
  start: StartRequest<Result>,
  delayInMs: number,
  isEnabled: boolean,
): PollingApiState<Result> {
  const api = useAPI<Result>();
  const { makeRequest, refresh, cancelRequest, leaveRequest } = api;
  const [requestCount, setRequestCount] = useState(0);

  /** The next request waits for the end of this one. */
  const askAgain = useEffectEvent(() => refresh(start));
  const loop = useRef<PollingLoop>(undefined);

  useEffect(() => {
    const started =
      loop.current ??
      new PollingLoop(
        () => askAgain(),
        () => setRequestCount(addOne),
      );
    loop.current = started;
    started.apply({ delayInMs, isEnabled });
  }, [delayInMs, isEnabled]);
  useEffect(
    () => () => {
      loop.current?.stop();
      leaveRequest();
    },
    [leaveRequest],
  );

  async function makeManualRequest() {
    cancelRequest();
    await makeRequest(start);
    setRequestCount(addOne);
  }

  return { ...api, requestCount, makeManualRequest };
}
