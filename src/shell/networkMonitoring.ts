import { nativeModule } from './nativeModule';
import { safeNativeEventEmitter } from './safeNativeEventEmitter';

export interface NetworkStatus {
  isConnected: boolean;
}

/** Tells each loss and return of the device's network; a plain browser tells neither. */
export const networkMonitoring = {
  addListener: (listener: (status: NetworkStatus) => void) =>
    safeNativeEventEmitter(nativeModule<object>('NetworkMonitoring')).addListener('NetworkStatusChanged', listener),
};
