import { nativeModule } from './nativeModule';

interface DeviceInfoModule {
  uniqueId: string;
}

const module = nativeModule<DeviceInfoModule>('DeviceDetails');

export const DeviceInfo = {
  /** The device's own id; empty in a plain browser. */
  getUniqueId: () => module?.uniqueId ?? '',
};
