import { NativeEventEmitter, type NativeModule } from 'react-native';

type Listener<Payload> = (payload: Payload) => void;

interface SafeNativeEventEmitter {
  addListener<Payload>(eventName: string, listener: Listener<Payload>): { remove(): void };
}

const silentEmitter: SafeNativeEventEmitter = { addListener: () => ({ remove: () => undefined }) };

/** The events of a shell module. A shell that lacks the module sends none: its subscriptions do nothing. */
export function safeNativeEventEmitter(module: object | undefined): SafeNativeEventEmitter {
  if (!module) return silentEmitter;
  const emitter = new NativeEventEmitter(module as NativeModule);
  return { addListener: (eventName, listener) => emitter.addListener(eventName, listener as Listener<unknown>) };
}
