import { nativeConstants } from '../bridge/nativeConstants';

interface DeviceDetails {
  uniqueId: string;
  /** Android only: 34 is Android 14. */
  apiLevel: number;
  isTablet: boolean;
}

const { uniqueId = '', apiLevel = 0, isTablet = false } = nativeConstants<DeviceDetails>('DeviceDetails');

export const DeviceInfo = {
  /** The device's own id; empty in a plain browser. */
  getUniqueId: () => uniqueId,
  /** Which Android this is, as a whole number; 0 on any other platform. */
  getApiLevel: () => apiLevel,
  isTablet: () => isTablet,
};
