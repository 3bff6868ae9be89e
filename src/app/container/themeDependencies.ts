import { createStorage } from '#/config/storage/createStorage';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { cookies } from '#/shell/device/cookies';

/** One for all windows of a running app: what a former one learns after its end, the next one has to know. */
let storage: Promise<AppStorage> | undefined;

/** All that the first pictures need: it asks for no region. */
export async function createThemeDependencies(): Promise<{ storage: AppStorage; cookies: AppCookies }> {
  storage ??= createStorage();
  return { storage: await storage, cookies };
}
