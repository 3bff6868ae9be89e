import { useEffect } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { orientationLock } from '#/shell/device/orientationLock';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { appStateActions, Orientation } from '../model/appStateSlice';

const isOrientationName = (name: string): name is keyof typeof Orientation => Object.hasOwn(Orientation, name);

/** Tells the store which way the device is held. */
export default function useOrientationChangeListener() {
  const isEnabled = useFeatureFlag(Flag.VORN_ENABLE_GENIUS_SPORTS_FULLSCREEN);
  const dispatch = useStoreDispatch();

  useEffect(() => {
    if (!isEnabled) return;
    const report = (name: string) => {
      // A device that lies flat has a name of its own, but no orientation.
      if (isOrientationName(name)) dispatch(appStateActions.setCurrentOrientation(Orientation[name]));
    };
    const subscriptions = [orientationLock.addLockListener(report), orientationLock.addDeviceListener(report)];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isEnabled, dispatch]);
}
