import type { BridgeAction } from './bridgeTypes';

/** For developers: a newer shell may ask what this app doesn't know. */
export const reportUnknownEvent = ({ type }: BridgeAction) =>
  console.info(`ERROR - dispatch from Native of unhandled type: ${type}`);
