import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import type { LaunchState, StateFeatureFlags } from '#/config/launch/launchTypes';
import type { AppStorage } from '#/config/storage/storageTypes';
import { answerInTime } from '#/shell/bridge/answerInTime';
import { DEFAULT_FLAGS } from './defaults/defaultFlags';
import { type AmplitudeExposure, getAmplitudeExposure } from './experiments/amplitudeExposure';
import type { ExperimentClient } from './experiments/experimentClient';
import { getAmplitudeFlags } from './experiments/getAmplitudeFlags';
import { normalizeAmplitudeFlags } from './experiments/normalizeAmplitudeFlags';
import { flagManager } from './flagManager';
import type { FeatureFlags } from './flagTypes';

/**
 * The app starts without experiments rather than let its customer wait longer. They decide how whole pages look: those
 * that come later wait for the next start, or pages would change under the customer's finger.
 */
const LONGEST_WAIT_IN_MS = 3_000;

export interface RegionFlags {
  featureFlags: FeatureFlags;
  amplitudeExposure: AmplitudeExposure[];
}

/**
 * The flags of this run: the environment's defaults, over them the customer's experiments, over both the remote
 * sportsbook configuration.
 */
export async function createFeatureFlags(
  storage: AppStorage,
  region: string,
  launchState: LaunchState,
  runtimeEnv: Pick<RuntimeEnv, 'target'>,
  experiments: ExperimentClient,
): Promise<RegionFlags> {
  const { values, variants } = resolveRemoteFlags(launchState.stateFeatureFlags, region);
  // A failure ends here and not in the client, or the cache would keep the gap.
  const rawFlags = (await answerInTime(getAmplitudeFlags(region, storage, experiments), LONGEST_WAIT_IN_MS)) ?? {};
  const experimentFlags = normalizeAmplitudeFlags(storage, rawFlags);
  const resolvedFlags = { ...DEFAULT_FLAGS[runtimeEnv.target], ...experimentFlags, ...values };

  const featureFlags = flagManager(storage, resolvedFlags, experimentFlags, variants);
  globalThis.QVFeatureFlags = featureFlags;
  return { featureFlags, amplitudeExposure: getAmplitudeExposure(rawFlags, experimentFlags, resolvedFlags) };
}

function resolveRemoteFlags(stateFlags: StateFeatureFlags = {}, region: string) {
  const flags = Object.entries({ ...stateFlags['*'], ...stateFlags[region] });
  return {
    values: Object.fromEntries(flags.map(([key, { value }]) => [key, value])),
    variants: Object.fromEntries(flags.map(([key, { variation }]) => [key, variation])),
  };
}
