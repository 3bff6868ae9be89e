import { Platform } from 'react-native';
import { nativeConstants } from './nativeConstants';

export type PlatformName = 'android' | 'ios' | 'web';

/** Where the app runs. A shell that is drawn in a browser names its platform itself: the library would answer "web". */
export const platformName: PlatformName =
  nativeConstants<{ name: PlatformName }>('ShellPlatform').name ?? (Platform.OS as PlatformName);
