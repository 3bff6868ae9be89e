import { createStorage } from '#/config/storage/createStorage';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { cookies } from '#/shell/device/cookies';

/** All that the first pictures need: it asks for no region. */
export async function createThemeDependencies(): Promise<{ storage: AppStorage; cookies: AppCookies }> {
  return { storage: await createStorage(), cookies };
}
