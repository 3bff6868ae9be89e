import { nativeModule } from './bridge/nativeModule';

// What the phone shows of the app outside of it. Only some systems have such a place.

export const LiveActivitiesPermissionStatus = {
  GRANTED: 'granted',
  DENIED: 'denied',
  UNKNOWN: 'unknown',
  ERROR: 'error',
} as const;
export type LiveActivitiesPermissionStatus =
  (typeof LiveActivitiesPermissionStatus)[keyof typeof LiveActivitiesPermissionStatus];

const reportFailure = (question: string, error: unknown) =>
  console.error('Bet Tracking', `${question}: ${error instanceof Error ? error.message : String(error)}`);

interface PermissionModule {
  checkPermission(): Promise<LiveActivitiesPermissionStatus | undefined>;
}

export async function checkLiveActivitiesPermission(): Promise<LiveActivitiesPermissionStatus> {
  try {
    const status = await nativeModule<PermissionModule>('LiveActivitiesPermission')?.checkPermission();
    return status ?? LiveActivitiesPermissionStatus.UNKNOWN;
  } catch (error) {
    reportFailure('Checking Live Activity permission', error);
    return LiveActivitiesPermissionStatus.ERROR;
  }
}

/** Whether the device shows any now; nothing when it doesn't say. */
export async function hasActiveLiveActivities(): Promise<boolean | undefined> {
  try {
    return await nativeModule<{ checkForActiveLiveActivities(): Promise<boolean> }>(
      'BetTracker',
    )?.checkForActiveLiveActivities();
  } catch (error) {
    reportFailure('Checking live activities status', error);
    return undefined;
  }
}
