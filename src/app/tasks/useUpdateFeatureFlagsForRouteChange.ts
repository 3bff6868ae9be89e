import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { RawExperiments } from '#/config/flags/experiments/experimentTypes';
import { cacheEventEmitter, createCacheKey } from '#/config/flags/experiments/genericCache';
import { AMPLITUDE_FLAGS_CACHE_KEY_PREFIX } from '#/config/flags/experiments/getAmplitudeFlags';
import { normalizeAmplitudeFlags } from '#/config/flags/experiments/normalizeAmplitudeFlags';
import type { MultivariantPayloads } from '#/config/flags/multivariant';

type CachingPayload = MultivariantPayloads['VORN_AMPLITUDE_FEATURE_FLAG_CACHING'];

const mayApplyNow = ({ vorn_amplitude_feature_flag_caching: caching }: RawExperiments) =>
  Boolean((caching?.payload as CachingPayload | undefined)?.applyOnRouteChange);

/**
 * The app starts with the experiments that an earlier run has stored. The fresh ones, where the service allows it, take
 * their place at a change of route, when no screen changes under the customer's finger. Once is enough.
 */
export function useUpdateFeatureFlagsForRouteChange() {
  const { router, featureFlags, storage, region } = useDependencies();
  const latest = useRef<RawExperiments>(undefined);
  const isApplied = useRef(false);

  useEffect(() => {
    const key = createCacheKey(`${AMPLITUDE_FLAGS_CACHE_KEY_PREFIX}_${region}`);
    return cacheEventEmitter.subscribe(key, ({ data }) => {
      latest.current = data as RawExperiments;
    });
  }, [region]);

  useEffect(
    () =>
      router.router.subscribe(() => {
        if (isApplied.current || !latest.current || !mayApplyNow(latest.current)) return;
        isApplied.current = true;
        // What operations have configured goes before any experiment.
        const configured = new Set(Object.keys(featureFlags.flagsWithActiveVariation));
        const experiments = Object.entries(normalizeAmplitudeFlags(storage, latest.current));
        featureFlags.setAll(Object.fromEntries(experiments.filter(([key]) => !configured.has(key))));
      }),
    [router, featureFlags, storage],
  );
}

export function FeatureFlagsOrchestration() {
  useUpdateFeatureFlagsForRouteChange();
  return null;
}
