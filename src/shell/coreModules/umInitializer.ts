import { nativeModule } from '../bridge/nativeModule';

interface UMInitializer {
  startUMs(options: object): Promise<void>;
}

/** Starts the maker's modules that the shell shares with its other apps. */
export const umInitializer = () => nativeModule<UMInitializer>('UMInitializer');
