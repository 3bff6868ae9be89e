import { optionalSetting } from '#/config/settings/settings';
import { ApiKey } from '#/config/environment/hostTypes';
import { getMockServiceAddress, isMockEnvironment } from '#/config/environment/mockServer';
import { MockService } from '#/config/environment/mockService';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import type { RawExperiments } from './experimentTypes';

const TIME_LIMIT_IN_MS = 3_000;

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** There may be none. The record of an error has texts where experiments would stand. */
function areExperiments(answer: unknown): answer is RawExperiments {
  if (!isRecord(answer)) return false;
  const experiments = Object.values(answer);
  return experiments.length === 0 || experiments.some(isRecord);
}

export interface ExperimentClient {
  /** Experiments that hold for every customer; nothing when the service does not answer. */
  getSharedAmplitudeFlags(): Promise<RawExperiments | undefined>;
  /** The customer's experiments in a region. `isForCache` tells the service that the answer will be kept. */
  fetchParsedAmplitudeExperiments(region: string, isForCache: boolean): Promise<RawExperiments>;
}

/**
 * The requests of one start, each answered once. That for the shared experiments goes out at once: the app is still looking
 * for its region.
 */
export function createExperimentClient(
  { target, getApiKey }: Pick<RuntimeEnv, 'target' | 'getApiKey'>,
  deviceId: string,
): ExperimentClient {
  const origin = isMockEnvironment(target)
    ? getMockServiceAddress(MockService.EXPERIMENTS)
    : optionalSetting('EXPERIMENTS_HOST');
  const deploymentKey = getApiKey(ApiKey.AMPLITUDE_EXPERIMENT);

  async function request(path: string): Promise<RawExperiments> {
    // A build without the vendor's key has no experiments.
    if (!origin || !deploymentKey) return {};
    const timeLimit = new AbortController();
    const timer = setTimeout(() => timeLimit.abort(), TIME_LIMIT_IN_MS);
    try {
      const answer = await fetch(`${origin}${path}`, {
        headers: { Authorization: `Api-Key ${deploymentKey}` },
        signal: timeLimit.signal,
      });
      if (!answer.ok) throw new Error(`The experiment service answered ${answer.status}`);
      const experiments: unknown = await answer.json();
      // Anything else would hide the customer's experiments for as long as the cache holds.
      if (!areExperiments(experiments)) throw new Error('The experiment service sent no experiments');
      return experiments;
    } finally {
      clearTimeout(timer);
    }
  }

  const sharedFlags = request('/flags/shared').catch(() => undefined);
  const flagsOfRegions = new Map<string, Promise<RawExperiments>>();
  return {
    getSharedAmplitudeFlags: () => sharedFlags,
    fetchParsedAmplitudeExperiments(region, isForCache) {
      const path = `/flags?region=${encodeURIComponent(region)}&deviceId=${encodeURIComponent(deviceId)}&cache=${isForCache}`;
      const flags = flagsOfRegions.get(path) ?? request(path);
      flagsOfRegions.set(path, flags);
      // By the time that the region is known the network may be back.
      flags.catch(() => flagsOfRegions.delete(path));
      return flags;
    },
  };
}
