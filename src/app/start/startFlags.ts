import { getLastLiveRegion } from '#/account/region/cachedRegion';
import { getRuntimeEnv } from '#/config/environment/getRuntimeEnv';
import { createFeatureFlags } from '#/config/flags/createFeatureFlags';
import { createExperimentClient } from '#/config/flags/experiments/experimentClient';
import { getAmplitudeFlags } from '#/config/flags/experiments/getAmplitudeFlags';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import { getStateJson } from '#/store/static/stateJson';
import type { RootProperties } from './rootTypes';

/**
 * Asks at once for the experiments that all regions share, and for those of the region where the app will probably start.
 * What it gives back asks for the flags of one region.
 */
export function startFlags({ launch, storage }: RootProperties) {
  const runtimeEnv = getRuntimeEnv({ runtimeConfig: launch }, storage, () => undefined);
  const experiments = createExperimentClient(runtimeEnv, getGeneratedDeviceId(storage));
  async function askAhead() {
    const region = launch.region?.toUpperCase() ?? (await getLastLiveRegion());
    if (region) await getAmplitudeFlags(region, storage, experiments);
  }
  askAhead().catch(() => undefined);
  return (region: string) => createFeatureFlags(storage, region, getStateJson(), runtimeEnv, experiments);
}
