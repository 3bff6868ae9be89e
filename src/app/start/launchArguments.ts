import { EnvironmentFlag } from '#/config/environment/hostTypes';
import type { LaunchProperties, RuntimeConfig } from '#/config/launch/launchTypes';
import { optionalSetting } from '#/config/settings/settings';
import type { AppStorage } from '#/config/storage/storageTypes';

type LaunchArgumentsEnvironment = Pick<LaunchProperties, 'targetEnvironment' | 'devstackName'>;

declare global {
  /** For test runs, which look at the running app from outside. */
  var getLaunchArgumentsEnvironment: (() => LaunchArgumentsEnvironment) | undefined;
}

const STORAGE_KEY = 'QVRuntimeEnv';

/** Keeps the environment for this start and the later ones. A name that no environment has changes nothing. */
export function applyLaunchArgumentsEnvironment(
  targetEnvironment: string | undefined,
  devstackName: string | undefined,
  storage: AppStorage,
) {
  globalThis.getLaunchArgumentsEnvironment = () => ({ targetEnvironment, devstackName });
  const target = Object.values(EnvironmentFlag).find((name) => name === targetEnvironment);
  if (!target) return;
  const stack = target === EnvironmentFlag.DEVSTACK ? { devstackName: devstackName ?? '' } : {};
  storage.setItem(STORAGE_KEY, JSON.stringify({ target, ...stack }));
}

export const getLaunchArgumentsEnvironment = (): LaunchArgumentsEnvironment =>
  globalThis.getLaunchArgumentsEnvironment?.() ?? {};

function readEnvironment(storage: AppStorage): Partial<RuntimeConfig> {
  try {
    const { target, devstackName } = JSON.parse(storage.getItem(STORAGE_KEY)) as Record<string, string | undefined>;
    return target ? { runtimeEnv: target, devstackName } : {};
  } catch {
    return {};
  }
}

/** A test run may start the app in another environment. A build for customers must not be led to other services. */
export function applyLaunchArguments(launch: LaunchProperties, storage: AppStorage): Partial<RuntimeConfig> {
  if (!optionalSetting('DEVELOPMENT_OVERRIDES')) return {};
  applyLaunchArgumentsEnvironment(launch.targetEnvironment, launch.devstackName, storage);
  return readEnvironment(storage);
}
