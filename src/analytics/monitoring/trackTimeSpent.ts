import type { MonitoringAttributes } from '#/shell/vendors/realUserMonitoring';
import { getRumApi } from './trackedSession';

/** Runs the work and records how long it took, an asynchronous one until it settles. */
export function trackTimeSpent<Result>(key: string, work: () => Result, attributes: MonitoringAttributes = {}): Result {
  const monitoring = getRumApi();
  if (!monitoring) return work();
  const stop = (given: MonitoringAttributes) => monitoring.stopResource(key, 200, 'other', -1, given);

  monitoring.startResource(key, 'GET', `https://timing.invalid/${key}`, {});
  const result = work();
  if (!(result instanceof Promise)) {
    stop(attributes);
    return result;
  }
  return result.finally(() => stop({})) as Result;
}
