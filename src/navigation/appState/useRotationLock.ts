import { useEffect } from 'react';
import { orientationLock } from '#/shell/device/orientationLock';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { Rotation } from '../model/appStateSlice';

const getRotation = ({ appState }: RootState) => appState.screenRotationOverride ?? appState.screenRotation;

/** Lets the screen turn as far as the store allows. */
export function useRotationLock() {
  const rotation = useStateSelector(getRotation);

  useEffect(() => {
    if (rotation === Rotation.PORTRAIT) orientationLock.lockToPortrait();
    if (rotation === Rotation.LANDSCAPE_ONLY) orientationLock.lockToLandscape();
    if (rotation === Rotation.FREE) orientationLock.unlockAllOrientations();
  }, [rotation]);
}
