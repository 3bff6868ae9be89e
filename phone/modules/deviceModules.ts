import type { ColorScheme } from '#/shell/device/colorSchemeManager';
import { findScreenOrientation, type Orientation } from './device.ts';
import { eventSource, type NativeModuleTable, type ShellContext } from './shellContext.ts';

const screenSizes = { portrait: { width: 390, height: 844 }, landscape: { width: 844, height: 390 } };

function measureScreen(orientation: Orientation, fontScale: number) {
  const screen = { ...screenSizes[orientation], scale: 2, fontScale };
  return { window: screen, screen, windowPhysicalPixels: screen };
}

const toOrientationName = (orientation: Orientation) => (orientation === 'portrait' ? 'PORTRAIT' : 'LANDSCAPE-LEFT');
const toAppState = (isInForeground: boolean) => (isInForeground ? 'active' : 'background');

/** What the app learns from the device, and how it turns and shakes it. */
export function createDeviceModules({ device, emit }: ShellContext): NativeModuleTable {
  const tellNetwork = (isConnected: boolean) => emit('NetworkStatusChanged', { isConnected });
  device.changesOf((state) => state.isConnected).subscribe(tellNetwork);
  device
    .changesOf((state) => state.isInForeground)
    .subscribe((isInForeground) => emit('appStateDidChange', { app_state: toAppState(isInForeground) }));
  device.changesOf((state) => state.colorScheme).subscribe((colorScheme) => emit('appearanceChanged', { colorScheme }));
  device
    .changesOf((state) => state.heldAs)
    .subscribe((heldAs) => emit('DeviceOrientationChanged', toOrientationName(heldAs)));
  device.changesOf(findScreenOrientation).subscribe((orientation) => {
    emit('didUpdateDimensions', measureScreen(orientation, device.value.textScale));
    emit('OrientationLockChanged', toOrientationName(orientation));
  });

  const lock = (orientationLock: Orientation | 'free') => () => device.change({ orientationLock });
  return {
    ShellPlatform: { name: 'android' },
    NetworkMonitoring: {
      ...eventSource,
      // An app that starts without a network would hear of none.
      addListener: () => void setTimeout(() => device.value.isConnected || tellNetwork(false)),
    },
    ColorSchemeManager: { setColorScheme: (appColorScheme: ColorScheme) => device.change({ appColorScheme }) },
    OrientationLock: {
      ...eventSource,
      lockToPortrait: lock('portrait'),
      lockToLandscape: lock('landscape'),
      unlockAllOrientations: lock('free'),
    },
    Clipboard: { setString: () => undefined },
    // The phone draws no picture; a text that is no bet fails as it would there.
    ShareBetModule: { copyBetPreviewImage: async (betPreview: string) => void JSON.parse(betPreview) },
    // For the phone without a screen, which sees no pictures: each is twice as wide as high.
    ImageLoader: {
      getSize: async () => ({ width: 2, height: 1 }),
      prefetchImage: async () => true,
      queryCache: async () => ({}),
      abortRequest: () => undefined,
    },
    Haptics: { play: () => undefined },
    AppState: {
      getConstants: () => ({ initialAppState: toAppState(device.value.isInForeground) }),
      getCurrentAppState: (onAnswer: (answer: { app_state: string }) => void) =>
        onAnswer({ app_state: toAppState(device.value.isInForeground) }),
      ...eventSource,
    },
    Appearance: {
      getColorScheme: () => device.value.colorScheme,
      setColorScheme: () => undefined,
      ...eventSource,
    },
    // Nobody in the app took the back button: the app leaves the screen.
    DeviceEventManager: { invokeDefaultBackPressHandler: () => device.change({ isInForeground: false }) },
  };
}
