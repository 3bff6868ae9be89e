/*
 * Listens to the app's state and calls makeRequest once for each return from the background,
 * provided the caller enables it and at least one of two flags is on. A ref remembers the stay in
 * the background between the two state changes.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';

/** Asks once more when the customer comes back to the app. */
export function useRetryFromBackground({ makeRequest, isEnabled }: { makeRequest(): unknown; isEnabled: boolean }) {
  const isOptimised = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_OPTIMIZATIONS);
  const isForced = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_FORCE_REFETCH_FROM_BACKGROUND);
  const isActive = isEnabled && (isOptimised || isForced);
  const wasInBackground = useRef(false);
  // Calls the newest makeRequest without registering the listener again when a render brings
  // another function.
  const ask = useEffectEvent(makeRequest);
  useEffect(() => {
    if (!isActive) return undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') wasInBackground.current = true;
      if (state !== 'active' || !wasInBackground.current) return;
      wasInBackground.current = false;
      ask();
    });
    return () => subscription.remove();
  }, [isActive]);
}
