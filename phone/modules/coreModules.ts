/*
 * Gives the app a table of modules whose calls mostly resolve to undefined and do nothing. Real
 * work happens in three places: the configuration sits in a closure variable shared by its setter
 * and getter, the installation id is kept in the shell's memory, and an added control emits the
 * event that shows the reality check.
 */
import type { RealityCheckBridge } from '#/shell/coreModules/realityCheckBridge';
import { eventSource, type NativeModuleTable, type ShellContext } from './shellContext.ts';
import { rememberId } from './launchProperties.ts';

const nothing = async () => undefined;

/** The maker's modules around account and wallet, and those that watch over the customer. */
export function createCoreModules({ emit, memory, addControl }: ShellContext): NativeModuleTable {
  let configuration: object | null = null;
  addControl({ label: 'Edit the reality check', run: () => emit('REALITY-CHECKS-SHOW-EDIT') });

  return {
    CoreConfig: {
      setConfig: (given: object) => void (configuration = given),
      // Resolves to null until `setConfig` has run, so a caller has to expect both.
      config: async () => configuration,
      getInstallationIdAsync: async () => rememberId(memory, 'installation'),
    },
    UMInitializer: { startUMs: nothing },
    AmplitudeUMModule: { initialize: nothing, setDeviceId: nothing, setSessionId: nothing },
    ResponsibleGaming: { initialize: nothing },
    CoreEvents: { ...eventSource, initialize: nothing },
    QVRealityCheckBridge: {
      ...eventSource,
      updateAPIUrl: nothing,
      userLoggedIn: nothing,
      updateAuthToken: nothing,
      updateStateCode: nothing,
      userLoggedOut: nothing,
    } satisfies RealityCheckBridge,
  };
}
