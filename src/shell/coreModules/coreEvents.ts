import { guardedModule } from '../bridge/guardedModule';
import { safeNativeEventEmitter } from '../bridge/safeNativeEventEmitter';
import { CoreIoC } from './CoreIoC';

/** Something that happened inside a core module. */
export interface CoreEvent {
  name: string;
  /** The analytics vendor that it is meant for. */
  vendorTag?: string;
  /** From the shell a JSON text, from a web build's modules a record. */
  data?: unknown;
}

export type CoreEventListener = (event: CoreEvent) => void;

interface CoreEventsModule {
  initialize(): Promise<void>;
}

export const CoreEventsKey = 'keys/core/libs/core-events-contract';

/** By these the core modules tell that the customer's money may have moved. */
const walletEvents = {
  'wallet-balance-changed': true,
  'wallet-deposit-completed': true,
  'wallet-withdrawal-completed': true,
} as const;
export const getCoreEventsWallet = (): Readonly<Record<string, true>> => walletEvents;

const coreEventsModule = guardedModule<CoreEventsModule>('CoreEvents');
const emitter = safeNativeEventEmitter(coreEventsModule);

/** The one channel on which the core modules tell what happens in them. */
export const CoreEvents = {
  initialize: async () => coreEventsModule?.initialize(),
  /** Returns what ends the subscription. */
  subscribe(listener: CoreEventListener): () => void {
    const subscription = emitter.addListener<CoreEvent>('core-event', listener);
    return () => subscription.remove();
  },
};

/** The first to register stays. */
export function registerCoreEvents() {
  if (!CoreIoC.resolve(CoreEventsKey)) CoreIoC.register(CoreEventsKey, CoreEvents);
}
