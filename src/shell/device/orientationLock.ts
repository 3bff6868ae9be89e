import { guardedModule } from '../bridge/guardedModule';
import { safeNativeEventEmitter } from '../bridge/safeNativeEventEmitter';

/** "PORTRAIT", "LANDSCAPE-LEFT" or "LANDSCAPE-RIGHT". */
export type OrientationName = string;

interface OrientationLockModule {
  lockToPortrait(): void;
  lockToLandscape(): void;
  unlockAllOrientations(): void;
}

const shell = () => guardedModule<OrientationLockModule>('OrientationLock');

function listen(eventName: string) {
  return (listener: (orientation: OrientationName) => void) =>
    safeNativeEventEmitter(shell()).addListener(eventName, listener);
}

/** Which way the screen may turn; a browser decides that by itself. */
export const orientationLock = {
  lockToPortrait: () => shell()?.lockToPortrait(),
  lockToLandscape: () => shell()?.lockToLandscape(),
  unlockAllOrientations: () => shell()?.unlockAllOrientations(),
  /** The screen has turned. */
  addLockListener: listen('OrientationLockChanged'),
  /** The customer holds the device another way, whether or not the screen follows. */
  addDeviceListener: listen('DeviceOrientationChanged'),
};
