import type { BridgeAction } from './bridgeTypes';
import { describeForLog } from './describeForLog';

/** For developers: a newer shell may ask what this app doesn't know. */
export const reportUnknownEvent = (action: BridgeAction) =>
  console.info(`ERROR - dispatch from Native of unhandled type: ${action.type}`, { action: describeForLog(action) });
