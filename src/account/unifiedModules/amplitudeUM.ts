/*
 * Passes the analytics device and session ids on to the native Amplitude module, and registers the
 * two setters as a contract through which core modules can call them. Where the native module is
 * absent, the optional calls simply resolve to undefined.
 */
import { amplitudeUMModule } from '#/shell/coreModules/amplitudeUMModule';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';

const amplitudeContractKey = 'keys/core/libs/amplitude-um-contract';

/** Tells the core modules under which device and session the app's analytics run. */
export const AmplitudeUM = {
  async initialize() {
    try {
      await amplitudeUMModule()?.initialize();
      // The setters can be taken off the object because they are arrow functions that don't use
      // `this`.
      const { setSessionId, setDeviceId } = AmplitudeUM;
      CoreIoC.register(amplitudeContractKey, { setSessionId, setDeviceId });
    } catch (cause) {
      // A failure of the native call and one of the registration both end in this message, so the
      // actual reason is found in `cause`.
      throw new Error('AmplitudeUM already initialized and registered. Please only call initialize once!', { cause });
    }
  },
  setDeviceId: async (id: string) => amplitudeUMModule()?.setDeviceId(id),
  setSessionId: async (id: string) => amplitudeUMModule()?.setSessionId(id),
};
