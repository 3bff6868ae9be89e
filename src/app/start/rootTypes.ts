import type { RuntimeConfig } from '#/config/launch/launchTypes';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';

/** What the root hands down: the launch properties, and what was made before the region is known. */
export interface RootProperties {
  launch: RuntimeConfig;
  storage: AppStorage;
  cookies: AppCookies;
}
