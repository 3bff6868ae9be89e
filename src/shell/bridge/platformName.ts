import { NativeModules, Platform } from 'react-native';

export type PlatformName = 'android' | 'ios' | 'web';

const shellPlatform = NativeModules.ShellPlatform as { name: PlatformName } | undefined;

/** Where the app runs. A shell that is drawn in a browser names its platform itself: the library would answer "web". */
export const platformName: PlatformName = shellPlatform?.name ?? (Platform.OS as PlatformName);
