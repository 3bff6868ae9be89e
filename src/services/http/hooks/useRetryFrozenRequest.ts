import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { ageOf } from '#/config/dates/pastTime';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';

const WAIT_IN_MS = 10_000;
const LONGEST_STEP = 3;

/** A request that hung while the app was in the background is made again on return, each time after a longer wait. */
export function useRetryFrozenRequest({
  makeRequest,
  isFetching,
}: {
  makeRequest(): Promise<void>;
  isFetching: boolean;
}) {
  const isForced = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_FORCE_REFETCH);
  const isOptimised = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_OPTIMIZATIONS);
  const isActive = isForced && !isOptimised;
  const startedAt = useRef<number>(undefined);
  const [step, setStep] = useState(1);
  const waitInMs = step * WAIT_IN_MS;

  const retry = useEffectEvent(() => {
    if (!isFetching || startedAt.current === undefined || ageOf(startedAt.current) < waitInMs) return;
    void makeRequest();
    setStep(Math.min(step + 1, LONGEST_STEP));
  });

  useEffect(() => {
    if (!isActive) return undefined;
    if (isFetching) startedAt.current = Date.now();
    let subscription: { remove(): void } | undefined;
    const timer = setTimeout(() => {
      subscription = AppState.addEventListener('change', (state) => state === 'active' && retry());
    }, waitInMs);
    return () => {
      if (startedAt.current !== undefined && ageOf(startedAt.current) < waitInMs) {
        startedAt.current = undefined;
        setStep(1);
      }
      clearTimeout(timer);
      subscription?.remove();
    };
  }, [isActive, isFetching, waitInMs]);
}
