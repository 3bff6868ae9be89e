import { createContext, useContext } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { useOutsideState } from '#/config/rendering/useOutsideState';
import { isNative, isWeb } from '#/config/platform/platformChecks';

/** The phone layout and the wide one of the web build. */
export const DisplaySize = { SMALL: 'SMALL', LARGE: 'LARGE' } as const;
export type DisplaySize = (typeof DisplaySize)[keyof typeof DisplaySize];

const LARGE_FROM_WIDTH = 1024;

/**
 * The class at this moment; a component that must follow a resized window takes the hook. An installed app keeps the
 * phone layout, on a tablet too.
 */
export const displaySize = (): DisplaySize =>
  isWeb && Dimensions.get('window').width >= LARGE_FROM_WIDTH ? DisplaySize.LARGE : DisplaySize.SMALL;

function onWindowChange(notify: () => void) {
  const subscription = Dimensions.addEventListener('change', notify);
  return () => subscription.remove();
}

/** Around a part of the window that has a layout of its own: what the hooks below say there. */
export const WindowPart = createContext<{ left?: number; width?: number; size?: DisplaySize }>({});

/** Draws its caller again only when the class changes. */
export function useDisplaySize(): DisplaySize {
  const sizeOfWindow = useOutsideState(onWindowChange, displaySize);
  return useContext(WindowPart).size ?? sizeOfWindow;
}

/** A keyboard on the screen lies over a browser's page and makes no less of it, though the part that is seen shrinks. */
const windowHeight = () => (isWeb ? document.documentElement.clientHeight : Dimensions.get('window').height);

export function useDisplayDimensions() {
  const { width } = useWindowDimensions();
  const height = useOutsideState(onWindowChange, windowHeight);
  return { width: useContext(WindowPart).width ?? width, height };
}

const LOW_BELOW_HEIGHT = 500;

/** As a turned phone is. A keyboard makes some windows low, too, but none of these wide. */
export function useIsLowDisplay(): boolean {
  const { width, height } = useDisplayDimensions();
  return height < LOW_BELOW_HEIGHT && width > height;
}

export function useSmallOrNativeDisplayOnly() {
  const size = useDisplaySize();
  return isNative || size === DisplaySize.SMALL;
}

export function useSmallWebDisplayOnly() {
  const size = useDisplaySize();
  return isWeb && size === DisplaySize.SMALL;
}
