import { nativeModule } from '../bridge/nativeModule';
import { safeNativeEventEmitter } from '../bridge/safeNativeEventEmitter';

export interface NetworkStatus {
  isConnected: boolean;
}

type Listener = (status: NetworkStatus) => void;

/** Nothing outside a browser: a shell that lacks the module tells of no change. */
function listenToBrowser(listener: Listener) {
  const tell = ({ type }: Event) => listener({ isConnected: type === 'online' });
  const changes = ['online', 'offline'];
  changes.forEach((change) => globalThis.addEventListener?.(change, tell));
  return { remove: () => changes.forEach((change) => globalThis.removeEventListener?.(change, tell)) };
}

const listeners = new Set<Listener>();

/** Tells each loss and return of the network. */
export const networkMonitoring = {
  addListener(listener: Listener): { remove(): void } {
    const shell = nativeModule<object>('NetworkMonitoring');
    const changes = shell
      ? safeNativeEventEmitter(shell).addListener('NetworkStatusChanged', listener)
      : listenToBrowser(listener);
    listeners.add(listener);
    return {
      remove() {
        changes.remove();
        listeners.delete(listener);
      },
    };
  },
  /** A phone that has been in a tunnel had a network all the time, as far as it knows: who finds it back says so. */
  tellReturn: () => [...listeners].forEach((listener) => listener({ isConnected: true })),
};
