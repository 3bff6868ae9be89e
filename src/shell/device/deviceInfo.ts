import { nativeModule } from '../bridge/nativeModule';

interface DeviceInfoModule {
  uniqueId: string;
  /** Android only: 34 is Android 14. */
  apiLevel?: number;
  isTablet?: boolean;
}

const module = nativeModule<DeviceInfoModule>('DeviceDetails');

export const DeviceInfo = {
  /** The device's own id; empty in a plain browser. */
  getUniqueId: () => module?.uniqueId ?? '',
  /** Which Android this is, as a whole number; 0 on any other platform. */
  getApiLevel: () => module?.apiLevel ?? 0,
  isTablet: () => module?.isTablet ?? false,
};
