import type { LaunchProperties } from '#/config/launch/launchTypes';
import type { ShellMemory } from './shellContext.ts';

/** An id that this phone keeps. */
export function rememberId(memory: ShellMemory, name: string): string {
  const key = `ids/${name}`;
  const id = memory.getItem(key) ?? crypto.randomUUID();
  memory.setItem(key, id);
  return id;
}

/** What the shell hands to the app at start. Without a region the region service decides. */
export function completeLaunchProperties(given: LaunchProperties, memory: ShellMemory): LaunchProperties {
  return {
    appVersion: '2.0.0',
    buildVersion: '2000',
    country: 'US',
    // The mock server that has a log-in as customers know it.
    runtimeEnv: 'VESKO_LOCAL_MOCKS',
    amplitudeFlags: '{}',
    amplitudeDeviceId: rememberId(memory, 'amplitudeDevice'),
    amplitudeSessionId: String(Date.now()),
    appsFlyerDeviceId: rememberId(memory, 'appsFlyerDevice'),
    clientId: rememberId(memory, 'client'),
    distributionMethod: 'PlayStore',
    ...given,
  };
}
