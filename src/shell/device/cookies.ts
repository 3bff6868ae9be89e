import type { AppCookies } from '#/config/storage/storageTypes';
import { guardedModule } from '../bridge/guardedModule';

/** The cookies that the device's web views send. */
export const cookies: AppCookies = {
  set: (...cookie) => guardedModule<AppCookies>('CookieStore')?.set(...cookie),
};
