import { nativeModule } from '../bridge/nativeModule';

interface AmplitudeUMModule {
  initialize(): Promise<void>;
  setDeviceId(id: string): Promise<void>;
  setSessionId(id: string): Promise<void>;
}

/** Lets the core modules report under the app's own device and session. */
export const amplitudeUMModule = () => nativeModule<AmplitudeUMModule>('AmplitudeUMModule');
