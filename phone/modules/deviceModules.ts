import type { ColorScheme } from '#/shell/device/colorSchemeManager';
import { type DeviceState, findScreenOrientation, isActive, type Orientation } from './device.ts';
import { constants, eventSource, type NativeModuleTable, type ShellContext } from './shellContext.ts';

const screenSizes = { portrait: { width: 390, height: 844 }, landscape: { width: 844, height: 390 } };
const PIXELS_IN_POINT = 2;

/** As Android tells it: in pixels. */
function measureScreen(device: DeviceState) {
  const { width, height } = screenSizes[findScreenOrientation(device)];
  const pixels = {
    width: width * PIXELS_IN_POINT,
    height: height * PIXELS_IN_POINT,
    scale: PIXELS_IN_POINT,
    fontScale: device.textScale,
    densityDpi: 160 * PIXELS_IN_POINT,
  };
  return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

const toOrientationName = (orientation: Orientation) => (orientation === 'portrait' ? 'PORTRAIT' : 'LANDSCAPE-LEFT');
const toAppState = (state: DeviceState) => (isActive(state) ? 'active' : 'background');

/** What the app learns from the device, and how it turns and shakes it. */
export function createDeviceModules({ device, emit }: ShellContext): NativeModuleTable {
  const tellNetwork = (isConnected: boolean) => emit('NetworkStatusChanged', { isConnected });
  device.changesOf((state) => state.isConnected).subscribe(tellNetwork);
  device.changesOf(toAppState).subscribe((state) => emit('appStateDidChange', { app_state: state }));
  device.changesOf((state) => state.colorScheme).subscribe((colorScheme) => emit('appearanceChanged', { colorScheme }));
  device
    .changesOf((state) => state.heldAs)
    .subscribe((heldAs) => emit('DeviceOrientationChanged', toOrientationName(heldAs)));
  device.changesOf(findScreenOrientation).subscribe((orientation) => {
    emit('didUpdateDimensions', measureScreen(device.value));
    emit('OrientationLockChanged', toOrientationName(orientation));
  });

  const lock = (orientationLock: Orientation | 'free') => () => device.change({ orientationLock });
  return {
    DeviceInfo: {
      getConstants: () => ({ Dimensions: measureScreen(device.value), isEdgeToEdge: true }),
      ...eventSource,
    },
    ShellPlatform: constants({ name: 'android' }),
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
      getConstants: () => ({ initialAppState: toAppState(device.value) }),
      getCurrentAppState: (onAnswer: (answer: { app_state: string }) => void) =>
        onAnswer({ app_state: toAppState(device.value) }),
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
