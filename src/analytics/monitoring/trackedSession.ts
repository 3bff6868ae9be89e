import { monitoringBridge, monitoringLibrary, type RealUserMonitoring } from '#/shell/vendors/realUserMonitoring';

let isTracked = false;

/** Asks the shell, once, whether it monitors this session; anything but a clear yes means no. */
export async function findOutIfSessionIsTracked(): Promise<boolean> {
  try {
    isTracked = (await monitoringBridge()?.isTracking()) === true;
  } catch {
    isTracked = false;
  }
  return isTracked;
}

/** The monitoring operations; nothing while the session is not tracked. */
export function getRumApi(): RealUserMonitoring | undefined {
  return isTracked ? monitoringLibrary() : undefined;
}
