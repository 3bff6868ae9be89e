import { optionalSetting } from '#/config/settings/settings';
import { ApiKey } from '#/config/environment/hostTypes';
import { getMockServiceAddress, isMockEnvironment, MockService } from '#/config/environment/mockServer';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import type { RawExperiments } from './experimentTypes';

/** For all requests together: the app starts without experiments rather than let its customer wait longer. */
const TIME_LIMIT_IN_MS = 3000;

export interface ExperimentClient {
  /** Experiments that hold for every customer; nothing when the service does not answer. */
  getSharedAmplitudeFlags(): Promise<RawExperiments | undefined>;
  /** The customer's experiments in a region. `isForCache` tells the service that the answer will be kept. */
  fetchParsedAmplitudeExperiments(region: string, isForCache: boolean): Promise<RawExperiments>;
}

export function createExperimentClient(
  { target, getApiKey }: Pick<RuntimeEnv, 'target' | 'getApiKey'>,
  deviceId: string,
): ExperimentClient {
  const origin = isMockEnvironment(target)
    ? getMockServiceAddress(MockService.EXPERIMENTS)
    : optionalSetting('EXPERIMENTS_HOST');
  const deploymentKey = getApiKey(ApiKey.AMPLITUDE_EXPERIMENT);
  const deadline = Date.now() + TIME_LIMIT_IN_MS;

  async function request(path: string): Promise<RawExperiments> {
    // A build without the vendor's key has no experiments.
    if (!origin || !deploymentKey) return {};
    const timeLimit = new AbortController();
    const timer = setTimeout(() => timeLimit.abort(), Math.max(0, deadline - Date.now()));
    try {
      const answer = await fetch(`${origin}${path}`, {
        headers: { Authorization: `Api-Key ${deploymentKey}` },
        signal: timeLimit.signal,
      });
      if (!answer.ok) throw new Error(`The experiment service answered ${answer.status}`);
      const experiments: unknown = await answer.json();
      // Kept, it would stop every start for as long as the cache holds.
      if (typeof experiments !== 'object' || !experiments)
        throw new Error('The experiment service sent no experiments');
      return experiments as RawExperiments;
    } finally {
      clearTimeout(timer);
    }
  }

  return {
    getSharedAmplitudeFlags: () => request('/flags/shared').catch(() => undefined),
    fetchParsedAmplitudeExperiments: (region, isForCache) =>
      request(
        `/flags?region=${encodeURIComponent(region)}&deviceId=${encodeURIComponent(deviceId)}&cache=${isForCache}`,
      ),
  };
}
