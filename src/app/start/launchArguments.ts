import { EnvironmentFlag } from '#/config/environment/hostTypes';
import type { AppStorage } from '#/config/storage/storageTypes';

interface LaunchArgumentsEnvironment {
  targetEnvironment?: string;
  devstackName?: string;
}

const STORAGE_KEY = 'QVRuntimeEnv';

let current: LaunchArgumentsEnvironment = {};

/** For test runs: the environment of the next start. A name that no environment has changes nothing. */
export function applyLaunchArgumentsEnvironment(
  targetEnvironment: string | undefined,
  devstackName: string | undefined,
  storage: AppStorage,
) {
  current = { targetEnvironment, devstackName };
  const target = Object.values(EnvironmentFlag).find((name) => name === targetEnvironment);
  if (!target) return;
  const stack = target === EnvironmentFlag.DEVSTACK ? { devstackName: devstackName ?? '' } : {};
  storage.setItem(STORAGE_KEY, JSON.stringify({ target, ...stack }));
}

export const getLaunchArgumentsEnvironment = (): LaunchArgumentsEnvironment => ({ ...current });
