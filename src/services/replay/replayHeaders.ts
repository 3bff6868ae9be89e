import { v5 as uuidFromName } from 'uuid';
import type { EnvironmentFlag } from '#/config/environment/hostTypes';
import { optionalSetting } from '#/config/settings/settings';
import type { ReplayRecord } from './debugSlice';
import { isReplayAvailable } from './isReplayAvailable';

/** Headers by which the replay proxy finds the recorded answer; on a phone there are none. */
export type ReplayHeaders = Readonly<Record<string, string>>;

/** Which page's recordings are meant. */
export const getPageHeaders = (applicationKey: string, route: string, path: string, environment: string) => ({
  'x-sbk-replay-route': route,
  'x-sbk-replay-path': path,
  'x-sbk-replay-application-key': applicationKey,
  'x-sbk-replay-environment': environment,
});

export function getReplayHeaders(
  sourceName: string,
  routeName: string | undefined,
  path: string,
  record: ReplayRecord | undefined,
  environment: EnvironmentFlag,
  recordState: string,
): ReplayHeaders | undefined {
  if (!isReplayAvailable() || !routeName) return undefined;
  return {
    ...getPageHeaders(optionalSetting('REPLAY_API_KEY'), routeName, path, environment),
    'x-sbk-record': recordState,
    ...(record?.sourceName === sourceName && {
      'x-sbk-replay': 'true',
      'x-sbk-replay-seek': String(record.timestamp),
    }),
  };
}

/** Recordings name their batches in this space, so it never changes. */
const BATCH_NAMESPACE = '6f2b1c9e-54d7-4a38-8e0b-d1a7c3f59204';

/** Tells apart the recordings of requests that differ only in their body. The same text gives the same id. */
export const getReplayBatchId = (text: string) => uuidFromName(text, BATCH_NAMESPACE);
